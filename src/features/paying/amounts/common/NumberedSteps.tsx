/*
 * Lists texts as steps counted from 1, with the position as key, so equal texts may occur twice
 * and an empty list leaves an empty view.
 */
import { View } from 'react-native';
import { StepView } from '@/components/layout/StepView';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

export function NumberedSteps({ steps }: { steps: readonly string[] }) {
  return (
    <View>
      {steps.map((step, index) => (
        <StepView
          key={index}
          step={index + 1}
          customContent={
            <VorplaTextV2 dynamicType="Body" color="info">
              {step}
            </VorplaTextV2>
          }
        />
      ))}
    </View>
  );
}
