import { type ComponentType, use, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { lazyScreen } from '../containers/lazyScreen';
import { ModalHost } from '../modals/ModalHost';
import { SheetHostContext } from '../modals/SheetHostContext';
import { Sheet } from './Sheet';

/**
 * Milliseconds before a loading dialog opens. On phones the code is there sooner, so none opens; iOS couldn't
 * replace the dialog by the sheet that quickly.
 */
const PATIENCE = 250;

/**
 * A sheet whose code is loaded when it is first opened. It waits above the page, or in the sheet that it is a step of.
 * `leave` tells its host that the shopper doesn't want to wait.
 */
export const lazySheet = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  leave: (sheet: Props) => void,
) =>
  lazyScreen(load, function Place({ screen, hasFailed, children }) {
    const isStep = use(SheetHostContext) !== undefined;
    const [isLate, setIsLate] = useState(false);
    useEffect(() => {
      const timer = setTimeout(() => setIsLate(true), PATIENCE);
      return () => clearTimeout(timer);
    }, []);
    if (isStep) return children;
    if (!isLate && !hasFailed) return null;
    const close = () => leave(screen);
    return hasFailed ? (
      <Sheet isVisible title={i18n.t('notLoaded')} isTitleHidden onClose={close}>
        {children}
      </Sheet>
    ) : (
      <ModalHost
        isVisible
        position="center"
        onClose={close}
        accessibilityLabel={i18n.t('loading')}
        style={styles.waiting}
      >
        {children}
      </ModalHost>
    );
  });

const styles = StyleSheet.create({
  waiting: { width: 120, height: 88, borderRadius: 16, overflow: 'hidden' },
});
