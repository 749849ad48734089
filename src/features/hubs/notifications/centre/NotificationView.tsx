/*
 * Draws one row of the notification list and reports it as viewed. The row asks the store whether
 * deleting is allowed and whether its own deletion is under way, and wraps the card in
 * `SwipeToDelete` only in the first case. One `remove` function then serves the swipe, the keys
 * and the accessibility action, so each of them is counted and requested the same way. A press
 * goes to the function from `useOpenNotice`, and the texts and the age come from `noticeHelpers`.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { selectCanDeleteNotices } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { deleteNotificationRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import type { UserAsk } from '@/features/stores/storeDirectory/model/types';
import { MerchantIcon } from '@/features/rewards/spends/details/MerchantIcon';
import { selectIsNoticeBeingDeleted } from '@/features/stores/storeDirectory/model/state/noticesSelectors';
import { elapsedTimeCalculator, isBrazeNotification, noticeTexts } from './noticeHelpers';
import { SwipeToDelete } from './SwipeToDelete';
import { useOpenNotice } from './useOpenNotice';

/** One notice of the list. */
export function NotificationView({
  notification,
  screenWidth,
}: {
  notification: UserAsk;
  screenWidth: number;
}) {
  const { AskID, AskType } = notification;
  const dispatch = useAppDispatch();
  const open = useOpenNotice();
  const canDelete = useAppSelector(selectCanDeleteNotices);
  const isBeingDeleted = useAppSelector((state) => selectIsNoticeBeingDeleted(state, AskID));
  // Depends on the id and the kind rather than on the notice object, so a reload that brings the
  // same notice as a new object doesn't count as a second view.
  useEffect(() => {
    GAEventCatalog.UserAsks.AskViewed(AskType, AskID);
  }, [AskID, AskType]);
  // Only asks for the deletion. The row stays mounted until the list in the store no longer holds
  // it, which lets a failed deletion bring it back.
  const remove = () => {
    GAEventCatalog.UserAsks.AskDeleted(AskType, AskID);
    dispatch(deleteNotificationRequest(AskID));
  };

  // The vertical margin is set here only without the swipe wrapper. `SwipeToDelete` has the same
  // margin of its own, because it must shrink with the row. Inside the wrapper a press opens the
  // notice only while the card rests at offset zero.
  return (
    <View style={[styles.row, !canDelete && styles.apart]}>
      {canDelete ? (
        <SwipeToDelete screenWidth={screenWidth} isBeingDeleted={isBeingDeleted} onDelete={remove}>
          {(isMoved) => (
            <NoticeCard
              notice={notification}
              onPress={() => !isMoved() && open(notification)}
              onDelete={remove}
            />
          )}
        </SwipeToDelete>
      ) : (
        <NoticeCard notice={notification} onPress={() => open(notification)} />
      )}
    </View>
  );
}

type CardProps = {
  notice: UserAsk;
  onPress: () => void;
  /** For whoever can't swipe. */ onDelete?: () => void;
};

/**
 * Whether `onDelete` is given decides if the card can delete at all: without it there is no key
 * handler, no shortcut hint and no accessibility action.
 */
function NoticeCard({ notice, onPress, onDelete }: CardProps) {
  const { header, message } = noticeTexts(notice);
  // `Date.now` is passed uncalled, so it runs once, at mount. Later renders keep that moment: a
  // card mounted at "59m" still says so until it is mounted anew.
  const [now] = useState(Date.now);
  const picture = isBrazeNotification(notice) && notice.Metadata?.image_url;
  // Other keys fall through without effect.
  const onKeyDown = ({ key }: { key: string }) => ['Delete', 'Backspace'].includes(key) && onDelete?.();
  return (
    <Pressable
      {...(onDelete && { onKeyDown, 'aria-keyshortcuts': 'Delete' })}
      role="button"
      onPress={onPress}
      accessibilityActions={onDelete && [{ name: 'delete', label: i18n.t('notificationsView.delete') }]}
      onAccessibilityAction={onDelete}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <MerchantIcon merchants={picture ? [{ logo: picture }] : []} iconSize="medium" />
      <View style={styles.texts}>
        <View style={styles.line}>
          <VorplaTextV2 dynamicType="Subhead" numberOfLines={2} style={styles.wide}>
            {header}
          </VorplaTextV2>
          {!notice.is_clicked && (
            <View role="img" accessibilityLabel={i18n.t('notificationsView.unread')} style={styles.dot} />
          )}
        </View>
        <View style={styles.line}>
          <VorplaTextV2 dynamicType="Caption1" numberOfLines={3} style={styles.wide}>
            {message}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Caption2" color="info">
            {elapsedTimeCalculator(now, notice.CreationDate)}
          </VorplaTextV2>
        </View>
      </View>
    </Pressable>
  );
}

/**
 * `wide` and `texts` take the space that is left, which keeps the dot and the age at the right
 * edge however long the text is.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: GUTTER },
  apart: { marginVertical: Spacing.SIX },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    padding: Spacing.EIGTH + Spacing.FOUR,
    borderRadius: 10,
    backgroundColor: theme.colors.card,
  },
  pressed: { backgroundColor: theme.colors.actionLightBackground },
  texts: { flex: 1, gap: Spacing.TWO },
  line: { flexDirection: 'row', gap: Spacing.EIGTH },
  wide: { flex: 1 },
  dot: {
    width: 9,
    height: 9,
    marginTop: Spacing.SIX,
    borderRadius: 5,
    backgroundColor: theme.colors.primary,
  },
});
