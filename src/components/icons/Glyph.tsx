import { type ComponentType, lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import { captureException } from '@/platform/crashReporting';
import { onConnectionChange } from '@/platform/network';

import { MaterialIcon } from './MaterialIcon';

type IconSet = ComponentType<{ name: string; size?: number; color?: string }>;

const waitForLine = () =>
  new Promise<void>((resolve) => {
    const remove = onConnectionChange(({ isConnected }) => {
      if (!isConnected) return;
      remove();
      resolve();
    });
  });

/** The icons of a set that can't be fetched stay blank until the line is back; they mustn't take the screen along. */
async function load(fetchSet: () => Promise<{ default: unknown }>): Promise<{ default: IconSet }> {
  try {
    return { default: (await fetchSet()).default as IconSet };
  } catch (error) {
    captureException(error);
    await waitForLine();
    return load(fetchSet);
  }
}

/** The tables of these sets are large and seldom needed: each comes with its first icon. */
const families = {
  Feather: lazy(() => load(() => import('@expo/vector-icons/Feather'))),
  FontAwesome: lazy(() => load(() => import('@expo/vector-icons/FontAwesome'))),
  FontAwesome5: lazy(() => load(() => import('@expo/vector-icons/FontAwesome5'))),
  FontAwesome6: lazy(() => load(() => import('@expo/vector-icons/FontAwesome6'))),
  MaterialCommunityIcons: lazy(() => load(() => import('@expo/vector-icons/MaterialCommunityIcons'))),
  Ionicons: lazy(() => load(() => import('@expo/vector-icons/Ionicons'))),
  AntDesign: lazy(() => load(() => import('@expo/vector-icons/AntDesign'))),
  Octicons: lazy(() => load(() => import('@expo/vector-icons/Octicons'))),
};

export type IconFamily = 'MaterialIcons' | Exclude<keyof typeof families, 'Octicons'>;

type GlyphProps = { family: IconFamily | 'Octicons'; name: string; size: number; color?: string };

/** A glyph of any icon set, in a box of its size. An unknown set means Material Icons. */
export function Glyph({ family, name, size, color }: GlyphProps) {
  const Icon = family === 'MaterialIcons' ? undefined : families[family];
  if (!Icon) return <MaterialIcon name={name} size={size} color={color} style={styles.centred} />;
  return (
    <View aria-hidden style={[styles.box, styles.centred, { minWidth: size, height: size }]}>
      <Suspense fallback={null}>
        <Icon name={name} size={size} color={color} />
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  centred: { alignSelf: 'center' },
});
