/*
 * Picks one of two intro pages by the vorplaUpV2 toggle, read anew on each render.
 */
import { ConfigMap } from '@/core/config/configMap';
import { VorplaUpIntroSecondVersion } from './VorplaUpIntroSecondVersion';
import { VorplaUpIntroView } from './VorplaUpIntroView';

export function VorplaUpIntro() {
  return ConfigMap.getCurrent().toggles.vorplaUpV2 ? <VorplaUpIntroSecondVersion /> : <VorplaUpIntroView />;
}
