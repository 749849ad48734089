import type { ComponentProps } from 'react';
import { useNavigation } from '@react-navigation/native';
import type { HeaderAction } from '@/components/modals/HeaderBar';
import { closeAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The programme's screens have no header of the stack: these are their ways out. */
export function useWaysOut() {
  const navigation = useNavigation();
  const toShop = () => navigation.navigate('StoreDirectory', { scrollUp: true });
  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : toShop());
  const back: HeaderAction = { type: 'icon', icon: 'arrow-back', iconSize: 26, onPress: goBack };
  const close: HeaderAction = closeAction(toShop);
  return { toShop, goBack, back, close };
}

type Props = ComponentProps<typeof Page> & { title: string; description?: string };

/** One step of joining: back to the one before, or out to the shop. */
export function StepPage({ title, description, children, ...page }: Props) {
  const { back, close } = useWaysOut();
  return (
    <Page header={{ actionLeft: back, actionRight: close, divider: true }} {...page}>
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header">
        {title}
      </VorplaTextV2>
      {description ? (
        <VorplaTextV2 dynamicType="Body" color="info">
          {description}
        </VorplaTextV2>
      ) : null}
      {children}
    </Page>
  );
}
