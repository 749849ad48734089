/*
 * Shows an introduction to the bot until the shopper has gone on from it, and the chat's home from
 * then on. A mark in the phone's storage decides which. It is read on mount and written when the
 * button is pressed. Closing the introduction writes nothing, so it appears again the next time.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text } from 'react-native-svg';
import { captureException } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import { storedText } from '@/core/storage/storedText';
import { pictureAccessibility } from '@/components/icons/pictureAccessibility';
import { VorplaOrangeV } from '@/components/logos/VorplaOrangeV';
import { closeAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { FontFamily } from '@/components/styles/typography';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useStackNavigation } from '@/navigation/routes/hooks';
import { ChatHomeView } from './ChatHomeView';

const [getWelcomeShown, setWelcomeShown] = storedText('chatbot_welcome_shown', 'phone');

/** From the right edge to the left. */
const NAME_COLOURS = ['#FF6C34', '#FEA500', '#D39BD3', '#8333D4', '#29D3A2', '#29D3A2'];

/** Introduces the bot once on each phone; after that the chat's home stands in its place. */
export function ChatbotWelcomeView() {
  const navigation = useStackNavigation<'ChatWelcome'>();
  // Undefined until the mark has been read, which is a state of its own beside true and false.
  const [isNew, setNew] = useState<boolean>();
  // `catch` stands before `then`, so a failed read is reported and still leads to a decision: the
  // introduction is shown.
  useEffect(() => {
    void getWelcomeShown()
      .catch(captureException)
      .then((shown) => setNew(shown !== 'yes'));
  }, []);
  // A failed write is reported but doesn't keep the shopper here; the introduction may then come
  // up again.
  const begin = async () => {
    await setWelcomeShown('yes').catch(captureException);
    // Replacing takes the introduction out of the stack, so going back from the home doesn't
    // return to it. The check covers a shopper who closed the screen during the write.
    if (navigation.isFocused()) navigation.replace('ChatHome');
  };

  // Draws nothing while the mark is being read, so the introduction doesn't flash up for those who
  // have seen it.
  if (isNew === undefined) return null;
  if (!isNew) return <ChatHomeView />;
  return (
    <Page
      fsClass="fs-unmask"
      header={{ actionRight: closeAction(navigation.goBack) }}
      foot={<PageButton title={i18n.t('supportChat.welcomeView.actionButtonText')} onPress={begin} />}
      contentStyle={styles.content}
    >
      <VorplaTextV2 dynamicType="Title2" role="heading" style={styles.centred}>
        {i18n.t('supportChat.welcomeView.title')}
      </VorplaTextV2>
      <View style={styles.name}>
        <VorplaOrangeV width={36} height={44} />
        <BotName name={i18n.t('supportChat.welcomeView.subTitle')} />
      </View>
      <VorplaTextV2 dynamicType="Body" color="info" style={styles.centred}>
        {i18n.t('supportChat.welcomeView.description')}
      </VorplaTextV2>
    </Page>
  );
}

/**
 * Drawn as SVG because the letters are filled with a gradient. It runs from x 1 to x 0, so the
 * first colour is at the right. Six colours give offsets 0, 0.2, 0.4, 0.6, 0.8 and 1, and as the
 * last two are equal, the leftmost fifth is plain.
 */
function BotName({ name }: { name: string }) {
  return (
    <Svg width={170} height={66} {...pictureAccessibility(name)}>
      <Defs>
        <LinearGradient id="botName" x1="1" y1="0.5" x2="0" y2="0.5">
          {NAME_COLOURS.map((colour, place) => (
            <Stop key={place} offset={place / (NAME_COLOURS.length - 1)} stopColor={colour} />
          ))}
        </LinearGradient>
      </Defs>
      <Text x={0} y={52} fontSize={53} fontFamily={FontFamily.ComfortaaRegular} fill="url(#botName)">
        {name}
      </Text>
    </Svg>
  );
}

const styles = StyleSheet.create({
  content: { justifyContent: 'center', paddingHorizontal: Spacing.THIRTYTWO },
  centred: { textAlign: 'center' },
  name: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.EIGTH },
});
