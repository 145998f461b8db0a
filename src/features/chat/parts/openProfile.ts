/** Opens the profile card of somebody in a chat. */
export type OpenProfile = (of: { profileId: number }) => void;
