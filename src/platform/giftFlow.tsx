/*
 * Shows three sample gifts as a radio group in the demo, and a single line of text everywhere
 * else. A press on a gift is recorded, marks that gift as chosen and tells the parent, while the
 * link below hands its address to the parent instead of opening it. The choice lives in the
 * component's state alone, so it is gone after unmounting.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { platformTexts } from './platformTexts';
import { isDemo, record } from './standIn';

type Props = { onLink: (url: string) => void; onGiftSelected: () => void };

/**
 * The name serves as list key and as the stored choice, so two gifts must not share one.
 */
const gifts = [
  { name: '$30 toward a meal kit', ground: '#FDEBD3' },
  { name: '$25 toward fresh flowers', ground: '#FBE3EC' },
  { name: 'Two months of audiobooks', ground: '#E0EEFB' },
];

function DemoGifts({ onLink, onGiftSelected }: Props) {
  const [chosen, setChosen] = useState<string>();
  // The parent learns that a gift was chosen, not which one, and hears it again when the same gift
  // is pressed twice.
  const choose = (name: string) => {
    record('giftFlow', 'giftSelected', { name });
    setChosen(name);
    onGiftSelected();
  };
  return (
    <View style={styles.body}>
      <Text role="heading" style={styles.title}>
        Choose your gift
      </Text>
      <View role="radiogroup" aria-label="Gifts" style={styles.gifts}>
        {gifts.map(({ name, ground }) => (
          <Pressable
            key={name}
            role="radio"
            aria-checked={name === chosen}
            onPress={() => choose(name)}
            style={[styles.gift, { backgroundColor: ground, borderColor: name === chosen ? INK : ground }]}
          >
            <Text style={styles.text}>{name}</Text>
          </Pressable>
        ))}
      </View>
      <Pressable role="link" onPress={() => onLink('https://gifts.example/redeem')} style={styles.link}>
        <Text style={[styles.text, styles.underlined]}>{chosen ? 'Redeem your gift' : 'How gifts work'}</Text>
      </Pressable>
    </View>
  );
}

/** The gift partner's own pages. */
export function GiftFlowView(props: Props) {
  if (isDemo()) return <DemoGifts {...props} />;
  return <Text style={[styles.body, styles.text]}>{platformTexts().noGifts}</Text>;
}

/**
 * Must stay above `styles`, which reads it while the module loads. The component further up can
 * use it because it renders later.
 */
const INK = '#1F1F1F';

const styles = StyleSheet.create({
  body: { padding: 16, gap: 16 },
  title: { color: INK, fontSize: 24, fontWeight: '700', textAlign: 'center' },
  text: { color: INK, fontSize: 17, textAlign: 'center' },
  gifts: { gap: 12 },
  gift: { padding: 28, borderRadius: 12, borderWidth: 2 },
  link: { padding: 12 },
  underlined: { textDecorationLine: 'underline' },
});
