/** A file on this device, ready to be sent. */
export type UploadFile = { uri: string; name: string; type: string };
