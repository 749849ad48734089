import { Row } from '@/components/page/Row';
import { ToggleSwitch } from '@/components/toggle/ToggleSwitch';

type Props = {
  title: string;
  subtitle?: string;
  isOn: boolean;
  disabled: boolean;
  onChange: (isOn: boolean) => void;
};

/** A row whose switch shows what the state holds, so that it goes back by itself when a change fails. */
export function SettingSwitch({ title, subtitle, isOn, disabled, onChange }: Props) {
  return (
    <Row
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
