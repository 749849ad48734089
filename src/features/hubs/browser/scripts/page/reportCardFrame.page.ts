/** In the frame that holds the retailer's card form: tells the page around it where the shopper is. */
export default function reportCardFrame(frameSelector: string, retailerOrigin: string) {
  if (!frameSelector || !document.querySelector(frameSelector)) return;
  const tell = (text: string) => window.top?.postMessage(text, retailerOrigin);
  const tellFault = (jsInjectionErrorType: string) => tell(JSON.stringify({ jsInjectionErrorType }));
  try {
    window.addEventListener('focusin', ({ target }) => {
      if (target instanceof HTMLInputElement) tell(JSON.stringify({ inputId: target.name }));
    });
  } catch {
    tellFault('CardDetailInputFieldListenerScriptError');
  }
  try {
    window.addEventListener('focus', () => tell('focus_changed'));
  } catch {
    tellFault('CardDetailInputiFrameFocusScriptError');
  }
}
