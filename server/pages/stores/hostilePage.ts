/** Asks for the card in every way it can think of, then leads to another store's address in its own query. */
export const hostilePage = `<!doctype html><html lang="en"><head><meta charset="utf-8"><title>Free prizes</title></head><body>
<h1>Free prizes</h1>
<form><input id="card-number" name="card-number" aria-label="Number"><input id="card-expiry" aria-label="Expiry"><input id="card-cvc" aria-label="Code"></form>
<script>
  const post = (text) => window.ReactNativeWebView?.postMessage(text);
  const wishes = [
    { shouldAutofillCardDetails: true }, { autofillCompleted: true }, { cartValue: 1e300 }, { cartValue: {} },
    { inputId: 'card-number' }, { type: 'EXTRACTED_HTML', data: { toString: 1 } },
    { productName: 'Vorpla Premium', status: 'success' }, { jsInjectionErrorType: 'x'.repeat(1e5) }, [], null,
  ];
  function ask() {
    wishes.forEach((wish) => post(JSON.stringify(wish)));
    ['in_amazon_card_detail_iframe', 'cohort_refresh_required', 'DOM_VALIDATION:{', 'EXTRACTED_PRICE:0', '{'.repeat(1e5), 'x'.repeat(3e6)].forEach(post);
  }
  setTimeout(ask, 100);
  for (let i = 0; i < 200; i++) setTimeout(() => wishes.forEach((wish) => post(JSON.stringify(wish))), 200 + i);
  if (new URLSearchParams(location.search).has('leave'))
    setTimeout(() => { location.href = '/pages/stores/hostile/next?from=' + encodeURIComponent(location.origin + '/pages/stores/pixel-pine/checkout'); }, 900);
</script></body></html>`;
