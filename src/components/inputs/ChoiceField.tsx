/*
 * Shows the chosen label in a `PressField` and opens the choices in a `Sheet`. The one state kept
 * here is whether the sheet is open; the value belongs to the parent. A press on a row hands its
 * value to `onChoose` and closes the sheet, and the new label appears once the parent passes that
 * value back.
 */
import { useState } from 'react';
import { FlatList, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { markChosen } from '@/platform/chosen';

import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { dismissKeyboard } from '@/platform/keyboard';

import { PressField } from './PressField';

/**
 * `value` is also the list key, so it must be unique within `choices`; rows that shared one would
 * all be ticked.
 */
type Choice = { label: string; value: string };

type ChoiceFieldProps = {
  label: string;
  choices: Choice[];
  value: string;
  onChoose: (value: string) => void;
  errorMessage?: string;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * Used for both the rows' minimum height and the offsets told to the list, so row 10 is expected
 * at 520. A row that grows taller shifts those after it away from their expected places.
 */
const ROW = 52;

/** A field whose value comes from a list, which opens as a sheet. */
export function ChoiceField({
  label,
  choices,
  value,
  onChoose,
  errorMessage,
  containerStyle,
  testID,
}: ChoiceFieldProps) {
  const { colors } = useAppTheme();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // It is -1 when no choice has the value. The lookup then finds nothing and the field stays
  // empty, and the list starts at the top.
  const chosen = choices.findIndex((choice) => choice.value === value);
  return (
    <>
      <PressField
        label={label}
        // A label of two lines is told by its first.
        value={choices[chosen]?.label.split('\n')[0].trim() ?? ''}
        icon="arrow-drop-down"
        errorMessage={errorMessage}
        containerStyle={containerStyle}
        testID={testID}
        onPress={() => {
          // The keyboard of another field may still be open and would take room from the sheet.
          dismissKeyboard();
          setIsOpen(true);
        }}
      />
      <Sheet isVisible={isOpen} title={label} onClose={close} isFlush>
        <FlatList
          accessibilityRole="menu"
          data={choices}
          keyExtractor={(choice) => choice.value}
          getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
          initialScrollIndex={chosen > 4 ? chosen - 2 : 0}
          initialNumToRender={14}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <Pressable
              accessibilityRole="menuitem"
              {...markChosen('menuitem', item.value === value)}
              style={({ pressed }) => [styles.row, pressed && { backgroundColor: colors.actionTransparent }]}
              onPress={() => {
                // Runs for the row already chosen, too, so `onChoose` may get the current value
                // again.
                onChoose(item.value);
                close();
              }}
            >
              <VorplaTextV2 dynamicType="Callout" style={styles.label}>
                {item.label}
              </VorplaTextV2>
              {item.value === value ? <MaterialIcon name="check" size={22} color={colors.action} /> : null}
            </Pressable>
          )}
        />
      </Sheet>
    </>
  );
}

/**
 * A list starting at `chosen - 2` keeps two rows in view above the chosen one: index 5 starts at
 * 3, while index 4 or less starts at 0.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: Spacing.SIXTEEN },
  row: {
    minHeight: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacing.FOUR,
    paddingHorizontal: Spacing.TWENTYFOUR,
  },
  label: { flex: 1 },
});
