import { sendOnce } from '@/core/http/sendOnce';
import { http } from '@/core/http/status';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { noteShopper } from '@/core/store/queryClient';
import { showError, showSuccess } from '@/core/utils/alertHelper';
import { statusOf } from '@/core/utils/errors';
import { explainFailure } from '@/core/utils/failureAdvice';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { useStackNavigation } from '@/navigation/routes/hooks';
import { NavigationService } from '@/navigation/routes/service';
import { isMemberBy } from '../model/membershipRules';
import type { JoinVorplaUpBody, VorplaUpStatus } from '../model/types';
import { getVorplaUpStatusRequest, getVorplaUpStatusSuccess } from '../model/vorplaUpActions';
import { type applyVorplaUp, getVorplaUpStatus } from '../model/vorplaUpApi';
import { selectVorplaUp } from '../model/vorplaUpSelectors';

type Join = {
  send: (body: JoinVorplaUpBody) => ReturnType<typeof applyVorplaUp>;
  body: Omit<JoinVorplaUpBody, 'middle_name'>;
  /** Says what was refused. What to do about it is added. */
  failedText: TextKey;
  onSend: () => void;
  /** Nothing more has to be verified. A 204 brings no record. */
  onJoined: (record?: VorplaUpStatus) => void;
};

/** What an attempt can change. Where its answer is lost, a change here shows that it arrived. */
const standingOf = (record: VorplaUpStatus | null) => {
  const { need_to_verify, failed_daily_limit, failed_life_limit } = record?.verification_status ?? {};
  return [isMemberBy(record), need_to_verify, failed_daily_limit, failed_life_limit].map(Boolean).join();
};

/** Joins by SSN or by address. Not by `useChange`: its cache would keep the number after the screen has gone. */
export function useJoin() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { isBusy, run } = useOneAtATime();
  const middle_name = useAppSelector((state) => state.vorplaUpSlice.middleNameCA);
  const before = useAppSelector(selectVorplaUp);

  async function lookUp() {
    const now = await getVorplaUpStatus();
    return !!before && standingOf(now) !== standingOf(before) && now;
  }

  function goOn(record: VorplaUpStatus | undefined, onJoined: Join['onJoined']) {
    dispatch(record ? getVorplaUpStatusSuccess(record) : getVorplaUpStatusRequest());
    dispatch(getProfile());
    const needsMore = record?.verification_status?.need_to_verify;
    if (needsMore) {
      navigation.navigate('StoreDirectory', { scrollUp: true, showVerificationModal: true });
      return;
    }
    if (!record || needsMore === false) showSuccess('welcomeToVorplaUp.welcomeToVorplaUp');
    onJoined(record);
    // The forms go: a member has no reason to return to them.
    if (navigation.isFocused()) navigation.reset({ routes: [{ name: 'WelcomeToVorplaUp' }] });
    else NavigationService.navigate({ routeName: 'WelcomeToVorplaUp' });
  }

  const join = ({ send, body, failedText, onSend, onJoined }: Join) =>
    run(async () => {
      const isStillHere = noteShopper();
      onSend();
      const sent = await sendOnce({ send: () => send({ ...body, middle_name }), lookUp });
      if (!isStillHere()) return;
      if (sent.kind === 'done') goOn('found' in sent ? sent.found : sent.answer, onJoined);
      else if (statusOf(sent.error) === http.StatusUnmetCondition)
        showError(i18n.t('confirmIdentity.userNotAllowed'));
      else showError(explainFailure(sent, { refused: failedText, unconfirmed: 'joinVorplaUp.unconfirmed' }));
    });

  return { isJoining: isBusy, join };
}
