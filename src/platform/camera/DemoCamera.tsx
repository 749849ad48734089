/*
 * Fills the camera's place with the same props and handle, showing noCamera in a box. In a demo,
 * takePhoto gives a sample receipt, and a button reports a test card to the owner if it listens
 * for text. Otherwise there is no button and taking a photo fails.
 */
import { useImperativeHandle } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { CameraPreviewProps } from '../camera';
import { isDemo } from '../standIn';
import type { ScannedText } from './textRecognition';

/**
 * Copies the nested shape of scanned text, with one line to a block and one element to a word:
 * "12/30" stays whole, the longer text gives four.
 */
const block = (text: string): NonNullable<ScannedText['blocks']>[number] => ({
  blockText: text,
  lines: [{ lineText: text, elements: text.split(' ').map((elementText) => ({ elementText })) }],
});

const testCard = (): ScannedText => ({ blocks: [block('4242 4242 4242 4242'), block('12/30')] });

/** In place of the preview where there is no camera. Outside production, flows that need one can still be finished. */
export function DemoCamera({ ref, onTextScanned, noCamera, style }: CameraPreviewProps) {
  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      // Imported on demand, so the sample is loaded when a photo is first asked for.
      if (isDemo()) return { path: (await import('./sampleReceipt')).sampleReceipt };
      throw new Error('No camera');
    },
    focus: () => undefined,
  }));
  return (
    <View style={[styles.box, style]}>
      {noCamera}
      {isDemo() && onTextScanned && (
        <Pressable
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          role="button"
          onPress={() => onTextScanned(testCard())}
        >
          <Text style={styles.label}>Use a test card</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  button: {
    minHeight: 44,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.6 },
  label: { fontSize: 15, fontWeight: '600', color: '#1B1B1F' },
});
