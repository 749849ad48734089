import { showAlert } from './dialogs';
import { isDemo, record } from './standIn';

type HelpRequest = { name: string; email: string; locale: string; articleID?: string; groupIds?: number[] };
type ShowHelp = (request: HelpRequest, done: (shown: boolean) => void) => void;

function callPartner(call: string): void {
  record('support', call);
  if (!isDemo()) throw new Error('No support chat');
}

/** Chat with the support team. `initialize` and `login` fail where there is none. */
export const messaging = {
  async initialize(_options: { channelKey: string }): Promise<void> {
    callPartner('initialize');
  },
  async login(_token: string): Promise<void> {
    callPartner('login');
  },
  /** The next shopper must not read the last one's chat. */
  logout(): void {
    record('support', 'logout');
  },
  updatePushNotificationToken(_token: string): void {
    record('support', 'updatePushNotificationToken');
  },
  openMessagingView(): void {
    record('support', 'openMessagingView');
    if (!isDemo()) return;
    showAlert(
      'The demo has no support team',
      'Once you’re signed in and your profile is complete, Vorpla Assist answers you right away: press the speech bubbles at the top of the Shop tab.',
    );
  },
};

/** "Not shown": the help page opens instead. */
const showNothing =
  (call: string): ShowHelp =>
  (_request, done) => {
    record('support', call);
    setTimeout(() => done(false), 0);
  };

/** The partner's own help centre. */
export const helpCenter = {
  showHelpCenter: showNothing('showHelpCenter'),
  showArticleInHelpCenter: showNothing('showArticleInHelpCenter'),
  showGroupsInHelpCenter: showNothing('showGroupsInHelpCenter'),
  setNotificationToken(_token: string): void {
    record('support', 'setNotificationToken');
  },
};
