import type { IconName } from '@/components/icons/MaterialIcon';
import { SettingSwitch } from '@/components/page/SettingSwitch';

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
export function SettingsOption({ subTitle, value, onPress, ...row }: Props) {
  return <SettingSwitch {...row} subtitle={subTitle} isOn={value} onChange={() => onPress()} />;
}
