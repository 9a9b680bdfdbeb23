/** Addresses and identity that the connector starts with. A missing section is reported, the others still work. */
export interface ConnectorConfig {
  tolva?: { baseUrl: string };
  corvane?: { baseUrl: string; serviceId: string; applicationId: string };
  adSkipping?: { baseUrl: string };
  extras?: {
    /** Time-out of every request that names none, in ms; 0 or unset leaves the built-in one. */
    maxTimeOut?: number;
    /** Waits between attempts, in ms. Only tests shorten them. */
    retryDelay?: number;
    tokenRetryDelay?: number;
  };
}
