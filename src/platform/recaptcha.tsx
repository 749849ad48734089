/*
 * Shows a reCAPTCHA in a web view and hands its token to the caller. The parent opens it through
 * the ref; the page inside posts its outcome as JSON, which `onMessage` reads and `verify` passes
 * on. Each token starts a timer that ends in `onExpire`. With no site key, a demo asks in a sheet
 * instead and gives a fixed token by the same path.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Modal, Pressable, StyleSheet, View } from 'react-native';
import { captureException, captureMessage } from './crashReporting';
import { platformTexts } from './platformTexts';
import { isDemo, record, showDemoSheet } from './standIn';
import { WebView } from './webView';

export type RecaptchaHandle = { open(): void };

type RecaptchaChallengeProps = {
  ref?: Ref<RecaptchaHandle>;
  /** The site that the key was made for. */
  siteUrl: string;
  siteKey: string;
  size: 'normal' | 'compact';
  onVerify: (token: string) => void;
  /** The last token isn't accepted any more. */
  onExpire: () => void;
};

/** Tokens are good for two minutes. */
const TOKEN_LIFE = 120000;

/** Text that can't end the script it stands in. */
const quote = (text: string) => JSON.stringify(text).replace(/</g, '\\u003c');

/**
 * Builds the page that the web view loads. `show` has to be defined before Google's script, which
 * calls it by name once loaded. The page reports success and errors only; the age of a token is
 * watched by the component. Both values go through `quote`, as they land inside a script.
 */
const makePage = (siteKey: string, size: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>body { display: flex; justify-content: center; margin: 24px 0 }</style>
<div id="challenge"></div>
<script>
  function send(kind, token) { window.ReactNativeWebView.postMessage(JSON.stringify({ kind: kind, token: token })); }
  function show() {
    grecaptcha.render('challenge', {
      sitekey: ${quote(siteKey)},
      size: ${quote(size)},
      callback: function (token) { send('verified', token); },
      'error-callback': function () { send('failed'); }
    });
  }
</script>
<script src="https://www.google.com/recaptcha/api.js?onload=show&render=explicit" async defer></script>`;

/** Proves that a person is at the phone. Invisible until it is opened. */
export function RecaptchaChallenge({
  ref,
  siteUrl,
  siteKey,
  size,
  onVerify,
  onExpire,
}: RecaptchaChallengeProps) {
  const [isOpen, setIsOpen] = useState(false);
  // A ref, because the timer must outlast renders without causing one.
  const expiry = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, `onExpire` could be called after the component is gone.
  useEffect(() => () => clearTimeout(expiry.current), []);

  // The earlier timer has to go first. If a second token came 90 seconds after the first, the old
  // timer would otherwise declare the new one expired after 30 seconds.
  function verify(token: string) {
    setIsOpen(false);
    clearTimeout(expiry.current);
    expiry.current = setTimeout(onExpire, TOKEN_LIFE);
    onVerify(token);
  }

  async function openDemo() {
    const choices = [{ label: 'I’m not a robot', answer: true }];
    // Null, when the sheet was left, verifies nothing.
    if (await showDemoSheet({ title: 'Security check', choices })) verify('demo-captcha-token');
  }

  // Has no dependency list, so the handle is renewed with each render and `open` sees the current
  // `siteKey`.
  useImperativeHandle(ref, () => ({
    open: () => {
      record('recaptcha', 'open');
      // Without a key nothing opens outside the demo; the gap is only reported.
      if (siteKey) setIsOpen(true);
      else if (isDemo()) openDemo().catch(captureException);
      else captureMessage('The security check has no site key');
    },
  }));

  // Text that isn't JSON is reported and leaves the challenge open. A message of another kind, or
  // a success without a token, is ignored.
  function onMessage(text: string) {
    try {
      const { kind, token } = JSON.parse(text) as { kind?: string; token?: string };
      if (kind === 'verified' && token) verify(token);
      // Closes without telling the parent, which may open it again.
      if (kind === 'failed') setIsOpen(false);
    } catch (error) {
      captureException(error);
    }
  }

  return (
    <Modal
      visible={isOpen}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => setIsOpen(false)}
    >
      <View style={styles.stage}>
        <View style={styles.card}>
          <Pressable
            style={styles.close}
            role="button"
            aria-label={platformTexts().ok}
            onPress={() => setIsOpen(false)}
          >
            <MaterialIcons name="close" size={24} color="#1B1B1F" />
          </Pressable>
          {isOpen && (
            <WebView
              source={{ html: makePage(siteKey, size), baseUrl: siteUrl }}
              originWhitelist={['*']}
              onMessage={onMessage}
              renderLoading={() => <ActivityIndicator style={styles.loading} color="#8333D4" />}
            />
          )}
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: 'rgba(0, 0, 0, 0.42)' },
  card: { height: 560, maxHeight: '100%', borderRadius: 20, overflow: 'hidden', backgroundColor: '#FFFFFF' },
  close: { alignSelf: 'flex-end', width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  loading: { flex: 1 },
});
