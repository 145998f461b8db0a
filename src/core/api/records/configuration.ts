export interface MaintenanceStatus {
  inMaintenance: boolean;
  /** The time window as the maintenance screen shows it. */
  description?: string;
}

/** Answer of the web front end; not wrapped in `data`. */
export interface SupportVersion {
  version: string;
  title: string;
  description: string;
  primaryButtonLabel: string;
}

/** Answer of the web front end; not wrapped in `data`. */
export interface WebVersion {
  version: string;
}

/** Answer of the geo lookup; not wrapped in `data`. */
export interface GeoLookup {
  location: { country: string; countryName: string };
}

export interface OtaPolicy {
  skip: boolean;
  recheckAfterMs?: number;
  timeoutMs?: number;
}
