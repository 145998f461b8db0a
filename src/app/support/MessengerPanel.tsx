/** On phones the support service draws its messenger itself. */
export const MessengerPanel = () => null;
