import type { ReactNode } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { Column } from '@/components/layout/Column';
import { CenteredText } from '@/components/text/CenteredText';

type Props = {
  description: string;
  primaryActionTitle?: string;
  primaryButtonOnPress?: () => void;
  secondaryActionTitle?: string;
  secondaryButtonOnPress?: () => void;
  hideHeadingText?: boolean;
  removeBorder?: boolean;
  /** Below the description. */
  children?: ReactNode;
};

/** Why the card isn't there, and what the shopper can do about it. */
export function ActionCard(props: Props) {
  const { primaryActionTitle, primaryButtonOnPress, secondaryActionTitle, secondaryButtonOnPress } = props;
  const content = (
    <Column gap={Spacing.EIGTH + Spacing.FOUR}>
      {!props.hideHeadingText && (
        <CenteredText type="Headline" accessibilityRole="header" color="error">
          {i18n.t('actionRequire')}
        </CenteredText>
      )}
      <CenteredText color="info">{props.description}</CenteredText>
      {props.children}
      {primaryActionTitle && primaryButtonOnPress ? (
        <PageButton title={primaryActionTitle} onPress={primaryButtonOnPress} />
      ) : null}
      {secondaryActionTitle && secondaryButtonOnPress ? (
        <PageButton kind="secondary" title={secondaryActionTitle} onPress={secondaryButtonOnPress} />
      ) : null}
    </Column>
  );
  return props.removeBorder ? content : <Card shadow="none">{content}</Card>;
}
