/*
 * Requests the agreement's HTML on mount and renders it from the store, calling `onReady` once
 * there is text. Text that is already stored stays on show while a new request runs. Without text,
 * the loading flag decides between the loading page and a retry notice.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { HtmlRenderView } from '@/components/html/HtmlRenderView';
import { AnimatedKeyboardScrollView } from '@/components/layout/AnimatedKeyboardScrollView';
import { Page } from '@/components/page/Page';
import { Spacing } from '@/components/styles/spacing';
import { NotLoaded } from '@/components/containers/NotLoaded';
import { getPadAgreementHtmlData } from '../model/paymentMethodActions';
import { selectIsGenericLoading, selectPadAgreementHtml } from '../model/paymentMethodSelectors';

/** The agreement as the back end words it. */
export function AgreementText({ onReady }: { onReady: () => void }) {
  const dispatch = useAppDispatch();
  const html = useAppSelector(selectPadAgreementHtml);
  const isLoading = useAppSelector(selectIsGenericLoading);
  const load = () => dispatch(getPadAgreementHtmlData());

  // The effect event lets an effect with no dependencies call the current `load` and still run
  // only on mount.
  const open = useEffectEvent(load);
  // Before anything is drawn: else the page would begin with its error.
  useLayoutEffect(() => {
    open();
  }, []);
  const tellReady = useEffectEvent(onReady);
  // Runs again if the text changes, so `onReady` must bear being called more than once.
  useEffect(() => {
    if (html) tellReady();
  }, [html]);

  if (isLoading && !html) return <Page isLoading />;
  if (!html) return <NotLoaded onRetry={load} />;
  return (
    <AnimatedKeyboardScrollView scrollContentContainerStyle={styles.content}>
      <HtmlRenderView content={html} />
    </AnimatedKeyboardScrollView>
  );
}

const styles = StyleSheet.create({ content: { padding: Spacing.SIXTEEN } });
