import { Mascot } from '@/ui/illustrations/Mascot';

/** The body of popups by which the system itself speaks up. */
export const SystemAlertBodyComponent = () => <Mascot mood="surprised" tone="grey" size={60} />;
