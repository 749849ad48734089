import { ConfigMap } from '@/core/config/configMap';
import {
  LONGEST_BREAK_MS,
  setAppBackgroundTimeForSessionSpecific,
  setShortTermSessionIDCookie,
} from '@/core/store/appStateSlice';
import { getActiveRouteName, getCurrentState } from '@/navigation/routes/service';
import { uuidv4 } from '@/platform/crypto';
import { getLocales } from '@/platform/device';
import { showAlert } from '@/platform/dialogs';
import { EventClientBase } from '@/platform/eventClient';
import { storedText } from '@/core/storage/storedText';
import { EventDebuggerService } from './EventDebuggerService';
import { MOBILE_APP_NAME } from './constants';
import { readDeviceRecord, readPlatformRecord } from './deviceRecords';
import type { Fields } from './fields';

type EventRecord = Fields & { name: string };

/** What the client reads of the app's state. All of it may still be on its way. */
export interface EventState {
  appStateSlice?: { shortTermSessionId?: string | null; appBackgroundTimeSessionSpecific?: number | null };
  splashSlice?: { currentFocusedTab?: string | null };
  menu?: { isEventAlertsEnabled?: boolean; isEventAlertsV2Enabled?: boolean };
}

interface EventStore {
  getState(): EventState;
  dispatch(action: { type: string; payload: unknown }): unknown;
}

const LongTermSessionIDKey = 'vpl_wpe_sid_lt';
export const ShortTermSessionIDCookie = 'vpl_wpe_sid';

let store: EventStore | undefined;

export function injectStoreForEvents(stateStore: EventStore) {
  store = stateStore;
}

/** The ids of the events belong to the installation and the visit, whoever is signed in. */
function entryOf(key: string) {
  const [get, set, remove] = storedText(key, 'phone');
  return { get, set, remove };
}
const expiryOf = (key: string) => entryOf(`${key}_exp`);

/**
 * Posts the app's own events to the service. Every client of the process shares one session: its ids, the
 * flags that say whether it is open, and the opening that may be under way.
 */
export class MobileProductEvent extends EventClientBase {
  static longTermSessionID = '';
  static shortTermSessionID = '';
  static isSessionInitialized = false;
  static isSessionInitializing = false;

  private static opening: Promise<void> | undefined;
  /** The session that the service hasn't confirmed: its opening is under way or has failed. */
  private static unconfirmedID: string | undefined;
  /** Read once a session: browsers need longer to tell it than to log an event. */
  private static locale: string | undefined;

  constructor(environment: string, userId = '') {
    const region = ConfigMap.isUserCA() ? EventClientBase.REGION.US : ConfigMap.getCurrent().meta.region;
    super(environment.toLowerCase(), MOBILE_APP_NAME, region, userId);
    this.startSession();
  }

  /** Opens the session, or waits for the opening that is already under way. */
  initSession(): Promise<void> {
    MobileProductEvent.isSessionInitializing = true;
    MobileProductEvent.opening ??= this.openSession().finally(() => {
      MobileProductEvent.opening = undefined;
      MobileProductEvent.isSessionInitializing = false;
    });
    return MobileProductEvent.opening;
  }

  private startSession() {
    this.initSession().catch(() => {
      // The next event opens another one, and nobody can help that the phone is offline.
    });
  }

  private async openSession() {
    let longTermId = await this.getFromStorage(LongTermSessionIDKey);
    if (!longTermId) {
      await this.removeFromStorage(ShortTermSessionIDCookie);
      longTermId = uuidv4();
      await this.setInStorage(LongTermSessionIDKey, longTermId);
    }
    MobileProductEvent.longTermSessionID = longTermId;

    const currentId = this.getShortTermSessionIdFromRedux(true);
    MobileProductEvent.shortTermSessionID = currentId || uuidv4();
    if (!currentId || currentId === MobileProductEvent.unconfirmedID) {
      MobileProductEvent.locale = undefined;
      const shortTermId = MobileProductEvent.shortTermSessionID;
      MobileProductEvent.unconfirmedID = shortTermId;
      store?.dispatch(setShortTermSessionIDCookie(shortTermId));
      const [device, platform] = await Promise.all([this.getDevice(), this.getPlatform()]);
      await this.initializeSession(shortTermId, longTermId, device, platform);
      MobileProductEvent.unconfirmedID = undefined;
    }
    MobileProductEvent.isSessionInitialized = true;
  }

  /** The short-term id, or "" after the app stayed away for more than half an hour. */
  getShortTermSessionIdFromRedux(clearBackgroundTime: boolean): string {
    const { shortTermSessionId, appBackgroundTimeSessionSpecific: awaySince } =
      store?.getState().appStateSlice ?? {};
    const isExpired = Boolean(awaySince) && Date.now() - Number(awaySince) > LONGEST_BREAK_MS;
    if (clearBackgroundTime) store?.dispatch(setAppBackgroundTimeForSessionSpecific(null));
    return isExpired ? '' : (shortTermSessionId ?? '');
  }

  async getFromStorage(key: string): Promise<string | null> {
    const expiry = await expiryOf(key).get();
    return expiry && Number(expiry) <= Date.now() ? '' : entryOf(key).get();
  }

  async setInStorage(key: string, value: string, expiry?: Date) {
    if (expiry) await expiryOf(key).set(String(expiry.getTime()));
    await entryOf(key).set(value);
  }

  async removeFromStorage(key: string) {
    await expiryOf(key).remove();
    await entryOf(key).remove();
  }

  getDevice() {
    return readDeviceRecord();
  }

  getPlatform() {
    return readPlatformRecord();
  }

  postEvent(event: EventRecord, silent = false) {
    if (!silent) this.show(event, 'Event Alert', () => `name: ${event.name} `);
    this.send([event]);
  }

  postMobileEvents(events: EventRecord[]) {
    this.show(events, 'Events Alert', () => `names: ${JSON.stringify(events.map((event) => event.name))} `);
    this.send(events);
  }

  /** For developers who switched event alerts on. */
  private show(posted: EventRecord | EventRecord[], title: string, names: () => string) {
    const menu = store?.getState().menu;
    if (menu?.isEventAlertsEnabled) showAlert(title, `${names()}\n\nAll data: ${JSON.stringify(posted)}`);
    if (menu?.isEventAlertsV2Enabled) {
      EventDebuggerService.setEnabled(true);
      if (Array.isArray(posted)) EventDebuggerService.addEventBatch(posted);
      else EventDebuggerService.addEvent(posted);
    }
  }

  private send(events: EventRecord[]) {
    const shared = {
      current_page: getActiveRouteName(getCurrentState()),
      current_tab: store?.getState().splashSlice?.currentFocusedTab,
      user_id: MobileProductEvent.userID,
      locale: (MobileProductEvent.locale ??= getLocales()[0]?.languageTag ?? ''),
    };
    const records = events.map((event) => ({ ...event, id: uuidv4(), created_at: new Date(), ...shared }));

    if (!this.getShortTermSessionIdFromRedux(false)) MobileProductEvent.isSessionInitialized = false;
    if (!MobileProductEvent.isSessionInitialized && !MobileProductEvent.isSessionInitializing)
      this.startSession();
    this.postEvents(records);
  }
}
