/*
 * Collects smaller page pieces: steps, notices, radio rows, a menu, tooltips, switches and
 * rendered HTML. Menu, Tooltips and Switches are components of their own because they use hooks,
 * which need a component to belong to. Menu and Tooltips fill the space and lay themselves out,
 * Switches and HTML go through onPage, and the first two stories bring their own ScrollView.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { PressableBadge } from '@/components/badges/PressableBadge';
import { BaseButton } from '@/components/buttons/BaseButton';
import { BadgeView } from '@/components/containers/BadgeView';
import { FocusableMenu } from '@/components/focusMenu/FocusableMenu';
import { HtmlRenderView } from '@/components/html/HtmlRenderView';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { LabeledRadioButton } from '@/components/inputs/LabeledRadioButton';
import { Pagination } from '@/components/layout/Pagination';
import { ProgressBar } from '@/components/layout/ProgressBar';
import { StepView } from '@/components/layout/StepView';
import { LinkText } from '@/components/links/LinkText';
import { SecondaryButton } from '@/components/links/SecondaryButton';
import { MerchantInitialLetterLogo } from '@/components/logos/MerchantInitialLetterLogo';
import { SuccessMessage } from '@/components/messages/SuccessMessage';
import { WarningMessage } from '@/components/messages/WarningMessage';
import { SettingSwitch } from '@/components/page/SettingSwitch';
import { theme } from '@/components/styles/theme';
import { VorplaTooltip } from '@/components/tooltip/VorplaTooltip';

import { onPage } from '../centred';
import { fillerClause } from '../fillers';
import { log } from '../log';
import type { StoryGroup } from '../storyTypes';

/**
 * Visibility is kept here and passed down with its setter, so FocusableMenu can open and close
 * itself; it starts closed. The flex-start and flex-end settings put the icon at the bottom of the
 * space, at its leading side, leaving the free room above it.
 */
function Menu() {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <View style={{ flex: 1, padding: 24, alignItems: 'flex-start', justifyContent: 'flex-end' }}>
      <FocusableMenu
        isVisible={isVisible}
        setIsVisible={setIsVisible}
        onPress={log('Pressed')}
        menuData={[
          { text: 'Shop now', icon: { icon: 'shopping-bag' }, onPress: log('Shop now') },
          { text: 'View offers', icon: { icon: 'local-offer' } },
          { text: 'Save to favorites', icon: { icon: 'favorite-border' } },
        ]}
      >
        <View role="img" aria-label="The Corner Shop">
          <VorplaIcon icon="storefront" variant="standard" color="secondary" />
        </View>
      </FocusableMenu>
    </View>
  );
}

/**
 * The refs are null during the first render and are filled when React attaches the views. The
 * tooltips therefore get the ref objects; passing above.current would hand them null. The targets
 * sit at opposite sides, so a tooltip is tried near either edge. The first leaves position to the
 * component's default, and the second asks for the bottom.
 */
function Tooltips() {
  const above = useRef<View>(null);
  const below = useRef<View>(null);
  return (
    <View style={{ flex: 1, justifyContent: 'center', padding: 24, gap: 24 }}>
      <View ref={above} style={{ alignSelf: 'flex-start' }}>
        <BaseButton text="Left" />
      </View>
      <View ref={below} style={{ alignSelf: 'flex-end' }}>
        <BaseButton text="Right" />
      </View>
      <VorplaTooltip targetRef={above} content="Your orders are here now." duration={null} />
      <VorplaTooltip
        targetRef={below}
        position="bottom"
        content="Pay early, and earn points."
        duration={null}
      />
    </View>
  );
}

/**
 * Mixes ordinary markup with a script, an onerror handler and a javascript: link. The script and
 * the handler would each set a different document title if they ran, so the title tells which one
 * did. Without these pieces the story would no longer show how the renderer treats them.
 */
const html = `<h2>Terms</h2><p>Read <b>all</b> of it, or <a href="https://shop.example/terms">the short form</a>.</p>
<ul><li>One</li><li>Two</li></ul><script>document.title = 'script ran'</script>
<img src="x" onerror="document.title = 'handler ran'"><a href="javascript:alert(1)">Bad link</a>`;

/**
 * Only the first switch follows the state: it starts on, and onChange stores the new value. The
 * second is disabled with isOn fixed at false, so it stays off whatever the first does.
 */
function Switches() {
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <SettingSwitch
        icon="notifications-none"
        title="Reminders"
        subtitle="Two days before a payment"
        isOn={isOn}
        onChange={setIsOn}
      />
      <SettingSwitch title="Text messages" isOn={false} disabled onChange={setIsOn} />
    </>
  );
}

export const pagePartStories: StoryGroup = {
  title: 'View Components - Page Parts',
  stories: [
    {
      name: 'Steps, progress, pages',
      render: () => (
        <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
          <StepView step={1} title="Choose a store" description={fillerClause} />
          <StepView step={2} title="Pay a quarter today" description={fillerClause} />
          <ProgressBar
            fill={0.4}
            fillColor={theme.colors.action}
            backgroundColor={theme.colors.actionTransparent}
            accessibilityLabel="Profile"
          />
          <Pagination numberOfDots={4} currentIndex={1} />
          <LinkText iconName="help-outline" text="How paying in four works" />
        </ScrollView>
      ),
    },
    {
      name: 'Notices, labels, bank row',
      // The radio rows are still pictures: isChecked is fixed and neither row is given a handler,
      // so the choice is not kept in any state. Between them they show a row with and without the
      // check and the banner.
      render: () => (
        <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
          <SuccessMessage icon="check">{fillerClause}</SuccessMessage>
          <WarningMessage icon="alert">{fillerClause}</WarningMessage>
          <SecondaryButton>Enter the name on the account.</SecondaryButton>
          <LabeledRadioButton
            isChecked
            title="Everyday checking"
            subtitle="•••• 2048"
            bannerView={<BadgeView text="Default" color={theme.colors.actionBackground} />}
          />
          <LabeledRadioButton title="Savings" subtitle="•••• 4096" />
          <PressableBadge
            badgeContent="icon"
            icon="local-offer"
            accessibilityLabel="Offers"
            onPress={log('Offers')}
          >
            <MerchantInitialLetterLogo logoSize={56} storeName="The Corner Shop" />
          </PressableBadge>
        </ScrollView>
      ),
    },
    { name: 'Menu', render: () => <Menu /> },
    { name: 'Tooltips', render: () => <Tooltips /> },
    { name: 'Switches', render: () => onPage(() => <Switches />) },
    { name: 'HTML', render: () => onPage(() => <HtmlRenderView content={html} />) },
  ],
};
