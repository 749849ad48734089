/** A post that hangs must not pile up behind the next ones. */
const POST_TIMEOUT = 10000;

/** Most events tell of a press, which gets its answer first. */
const ANSWER_MS = 250;

/** Posts the app's own product events to the service's event collector. What can't be posted is dropped, never kept. */
export class EventClientBase {
  static readonly REGION = { EU: 'EU', US: 'US' };

  /** The shopper whose events these are; "" while nobody is signed in. */
  static userID = '';

  private static address = () => '';
  private static countryCode = '';
  private static trackingId = '';
  private static session = {};

  constructor(
    private readonly environment: string,
    private readonly applicationName: string,
    private readonly region: string,
    trackingId: string,
  ) {
    if (trackingId) EventClientBase.trackingId = trackingId;
  }

  /** Where the collector is, asked before each post: every country has its own. Until it is set nothing is sent. */
  static setAddress(address: () => string): void {
    EventClientBase.address = address;
  }

  static setUserID(id: string): void {
    EventClientBase.userID = id;
  }

  /** Applies to the events that follow. */
  static setCountryCode(code: string): void {
    EventClientBase.countryCode = code;
  }

  /** Fails when the session wasn't opened, so that the caller opens another with its next event. */
  async initializeSession(
    shortTermId: string,
    longTermId: string,
    device: object,
    platform: object,
  ): Promise<void> {
    const session = { short_term_id: shortTermId, long_term_id: longTermId };
    EventClientBase.session = session;
    await post('/v1/session', { ...session, device, platform });
  }

  postEvents(events: object[]): void {
    const common = {
      application: this.applicationName,
      environment: this.environment,
      region: this.region,
      country_code: EventClientBase.countryCode,
      tracking_id: EventClientBase.trackingId,
      ...EventClientBase.session,
    };
    post(
      '/v1/event',
      events.map((event) => ({ ...common, ...event })),
    ).catch(() => {
      // Lost events are no shopper's concern, and reporting each would only add calls to a line that is down.
    });
  }

  /** The collector's address for `post` below. */
  static getAddress(): string {
    return EventClientBase.address().replace(/\/+$/, '');
  }
}

async function post(path: string, body: object): Promise<void> {
  const address = EventClientBase.getAddress();
  if (!address) throw new Error('The event collector has no address');
  await new Promise((resolve) => setTimeout(resolve, ANSWER_MS));
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), POST_TIMEOUT);
  try {
    const response = await fetch(address + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
      credentials: 'omit',
      signal: timeout.signal,
    });
    if (!response.ok) throw new Error(`The event collector answered ${response.status}`);
  } finally {
    clearTimeout(timer);
  }
}
