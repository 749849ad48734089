import type { IconName } from '@/components/icons/MaterialIcon';
import { Row } from '@/components/page/Row';
import { ToggleSwitch } from '@/components/toggle/ToggleSwitch';

type Props = {
  icon?: IconName;
  title: string;
  subTitle?: string;
  /** The switch never moves by itself: it shows `value`. */
  onPress: () => void;
  value: boolean;
  disabled?: boolean;
};

/** A line of the card's settings with its switch. */
export function SettingsOption({ icon, title, subTitle, value, disabled, onPress }: Props) {
  return (
    <Row
      icon={icon}
      title={title}
      subtitle={subTitle}
      right={
        <ToggleSwitch
          accessibilityLabel={title}
          initialValue={value}
          value={value}
          disabled={disabled}
          onPress={onPress}
        />
      }
    />
  );
}
