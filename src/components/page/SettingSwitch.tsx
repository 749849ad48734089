import type { IconName } from '../icons/MaterialIcon';
import { ToggleSwitch } from '../toggle/ToggleSwitch';
import { Row } from './Row';

type Props = {
  icon?: IconName;
  title: string;
  subtitle?: string;
  isOn: boolean;
  disabled?: boolean;
  onChange: (isOn: boolean) => void;
};

/** A row whose switch shows what the state holds, so that it goes back by itself when a change fails. */
export function SettingSwitch({ icon, title, subtitle, isOn, disabled, onChange }: Props) {
  return (
    <Row
      icon={icon}
      title={title}
      subtitle={subtitle}
      right={
        <ToggleSwitch
          accessibilityLabel={title}
          initialValue={isOn}
          value={isOn}
          disabled={disabled}
          onPress={() => onChange(!isOn)}
        />
      }
    />
  );
}
