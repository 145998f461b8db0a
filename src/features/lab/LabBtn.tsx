import { Drawing } from '@/ui/illustrations/Drawing';

const flask =
  '<circle cx="24" cy="24" r="24" fill="#773BEB"/>' +
  '<path d="M20 11h8M21.5 11v9.5L14.6 32a3 3 0 0 0 2.6 4.5h13.6a3 3 0 0 0 2.6-4.5l-6.9-11.5V11" fill="#FCFCFC" stroke="#FCFCFC" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>' +
  '<path d="M18.6 28.5h10.8l3 5a1.6 1.6 0 0 1-1.4 2.4H17a1.6 1.6 0 0 1-1.4-2.4z" fill="#E3B04D"/>' +
  '<circle cx="21.5" cy="32" r="1.3" fill="#FCFCFC"/><circle cx="26" cy="30.8" r="1" fill="#FCFCFC"/>';

/** The picture on the way into the lab. */
export const LabBtn = ({ size }: { size: number }) => (
  <Drawing content={flask} grid={[48, 48]} width={size} />
);
