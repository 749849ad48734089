/*
 * Runs the scripts that the app puts into web pages in a real browser, and checks both what they
 * do to the page and what they tell the app. A test first calls listen, which stands in for the
 * app's end of the bridge and collects the messages, and then loads a page. Scripts are run as
 * text through run, and the outcome is read from the fields and from the collected messages. The
 * pages are the test server's stores, or small ones written in place with setContent.
 */
import type { Page } from '@playwright/test';
import {
  clickRadioButtonScript,
  getAmazonIframeListenerScript,
  injectCardDetailsScript,
  injectListenerOnParentForIframe,
  injectUserCompleteDetailScript,
  injectUserEmailScript,
  inputFieldListenerScript,
} from '../src/features/hubs/browser/scripts/autofillScripts';
import { callInPage } from '../src/features/hubs/browser/scripts/callInPage';
import { injectArgumentsIntoScript } from '../src/features/hubs/browser/scripts/fillTemplate';
import checkElements from '../src/features/hubs/browser/scripts/page/checkElements.page';
import extractMarkup from '../src/features/hubs/browser/scripts/page/extractMarkup.page';
import reportCartTotal from '../src/features/hubs/browser/scripts/page/reportCartTotal.page';
import watchPayModal from '../src/features/hubs/browser/scripts/page/watchPayModal.page';
import { autofillConfigOf, fieldId, formOf } from '../server/data/shopForms';
import { stores } from '../server/data/stores';
import { expect, test } from './fixtures';

/** What the app's scripts do in pages, seen in a browser. */

const card = { cardNumber: '4000001234565520', expiry: '09/29', cvv: '000' };
/**
 * The names hold characters that break careless quoting: double quotes, a backslash, and "$&",
 * which a string replacement would turn into the matched text.
 */
const profile = { email: 'ben@example.com', first_name: 'Ben "Benny"', last_name: '$& \\O’Neil' };

/** As a web view has it. */
async function listen(page: Page): Promise<string[]> {
  // The same array keeps growing after it is handed out, across navigations too. Messages come in
  // asynchronously, so most tests poll it.
  const heard: string[] = [];
  await page.exposeFunction('tellTest', (text: string) => void heard.push(text));
  // Runs in each new document before the page's own scripts. It has no effect on a document that
  // is already loaded, so listen has to come before the first goto.
  await page.addInitScript(() => {
    const { tellTest } = window as unknown as { tellTest(text: string): void };
    Object.assign(window, { ReactNativeWebView: { postMessage: (text: string) => tellTest(text) } });
  });
  return heard;
}

/** In the page's own scope, as a web view runs it. */
const run = (page: Page, script: string) => page.evaluate(script);

/**
 * Puts an item in the cart and goes to the checkout by the page's own buttons. The selectors and
 * the field ids come from the same store data, so a test needs no ids of its own.
 */
async function openCheckout(page: Page, slug: string) {
  const store = stores.find((one) => one.slug === slug)!;
  await page.goto(`/pages/stores/${slug}`);
  await page.locator('.item').first().click();
  await page.locator('#add-to-cart').click();
  await page.locator('#go-to-checkout').click();
  // The path is that of the store, not of the checkout page, and the scripts have to accept any
  // page below it.
  const site = { origin: new URL(page.url()).origin, path: `/pages/stores/${slug}` };
  const field = (name: string) => page.locator(`#${fieldId(formOf(store), name)}`);
  return { config: autofillConfigOf(store), site, field };
}

for (const slug of [
  'northfold-outfitters',
  'pixel-pine',
  'wren-willow',
  'kettle-creek-home',
  'juniper-skin',
  'amazon',
])
  test(`the shopper’s details and card are filled in at ${slug}`, async ({ page }) => {
    const heard = await listen(page);
    const { config, site, field } = await openCheckout(page, slug);
    await run(page, injectUserCompleteDetailScript(site, config.contact!, profile, '+16465550158'));
    await expect(field('first-name')).toHaveValue(profile.first_name);
    await expect(field('last-name')).toHaveValue(profile.last_name);

    // Some stores show the card's fields once the card is chosen. They have to be visible before
    // the script below fills them in.
    if (config.card!.radioButtonSelector) {
      await run(page, clickRadioButtonScript(config.card!));
      await expect(field('card-number')).toBeVisible();
    }
    await run(page, injectCardDetailsScript(site, config.card!, card, profile));
    await expect(field('card-cvc')).toHaveValue('000');
    await expect(field('card-number')).toHaveValue(card.cardNumber);
    await expect.poll(() => heard).toContain('{"autofillCompleted":true}');
    const said = heard.join();
    // Nothing that was filled in may appear in a message. The names are searched by their plain
    // parts, because JSON escapes quotes and backslashes and the full name would not be found even
    // if it were there. The security code has its quotes so that zeros in a longer number don't
    // count.
    for (const filled of [card.cardNumber, '09/29', '"000"', profile.email, 'Benny', 'Neil'])
      expect(said).not.toContain(filled);
  });

const isEmpty = { origin: 'http://localhost', path: '' };

test('nothing is filled in once the page has moved on', async ({ page }) => {
  await listen(page);
  const { config, site, field } = await openCheckout(page, 'northfold-outfitters');
  // The selectors are right each time and the place is wrong, so it is the place alone that must
  // hold the script back.
  for (const other of [
    { ...site, path: '/pages/stores/amazon' },
    { ...site, origin: 'https://shop.example' },
    isEmpty,
  ])
    await run(page, injectCardDetailsScript(other, config.card!, card, profile));
  // That nothing happens can't be polled for: the fields are empty at the start anyway. The wait
  // gives a late filling time to show itself.
  await page.waitForTimeout(900);
  await expect(field('card-number')).toHaveValue('');
  await expect(field('card-cvc')).toHaveValue('');
});

test('a late field is waited for, and a missing one stops nothing', async ({ page }) => {
  const heard = await listen(page);
  const { site } = await openCheckout(page, 'northfold-outfitters');
  // Replaces the content but keeps the address, so the script still takes this for the store's
  // page.
  await page.setContent('<input id="expiry"><select id="month"><option>01</option></select>');
  // Four cases in one run: a field that never comes, one whose class no longer fits although its
  // id does, a select, and a field that is added later.
  const selectors = {
    cardNumberFieldSelector: '#none',
    expiryFieldSelector: 'input[id="expiry"].renamed',
    expiryMonthFieldSelector: '#month',
    cvvFieldSelector: '#cvv',
  };
  await run(page, injectCardDetailsScript(site, selectors, card, profile));
  // Lets the script look for the last field in vain before it is added.
  await page.waitForTimeout(250);
  await page.evaluate(() => document.body.insertAdjacentHTML('beforeend', '<input id="cvv">'));
  await expect(page.locator('#cvv')).toHaveValue('000');
  await expect(page.locator('#expiry')).toHaveValue('09/29');
  // The card's month is 09, which this select doesn't offer. The choice has to stay as it was and
  // not become empty.
  await expect(page.locator('#month')).toHaveValue('01');
  expect(heard).toContain('{"jsInjectionErrorType":"cardNumberFieldNotFound"}');
  await expect.poll(() => heard).toContain('{"autofillCompleted":true}');
});

test('whatever a selector or a value holds is only text', async ({ page }) => {
  const heard = await listen(page);
  const { site } = await openCheckout(page, 'northfold-outfitters');
  await page.setContent(
    '<input id="email"><input id="code"><button id="go" onclick="document.title = code.value">Go</button>',
  );
  // Gathers what could end a string or be expanded: both quotes, a backslash, a line break, a
  // closing script tag, the replacement patterns "$&" and "$`", a template expression, a
  // placeholder in double braces and the line separator U+2028.
  const evil = `"'\\\n</script>$&$\`\${document.title='broken'}{{code}}\u2028`;
  await run(page, injectUserEmailScript(site, '#email', { ...profile, email: evil }));
  // A one-line input drops line breaks from its value. Everything else has to arrive unchanged.
  const typed = evil.replace('\n', '');
  await expect(page.locator('#email')).toHaveValue(typed);
  // The same text as a selector is invalid. The script has to report that, as an error thrown out
  // of it would fail the call.
  await run(page, injectUserEmailScript(site, evil, profile));
  expect(heard).toContain('{"jsInjectionErrorType":"emailInjectionScriptError"}');

  const { scripts } = await (
    await page.request.get(
      '/store-directory/v1/autofill-scripts?names=extract-text,coupon-apply,perform-click',
    )
  ).json();
  // The code holds the placeholder of its own name, so a value that was put in must not be
  // searched for placeholders again.
  const given = { couponInputSelector: '#code', submitButtonSelector: '#go', code: evil };
  await run(page, injectArgumentsIntoScript(scripts['coupon-apply'], given));
  await expect(page.locator('#code')).toHaveValue(typed);
  // The button copies the code into the title, so a changed title is fine. It is exactly "broken"
  // if the expression inside the code was run.
  expect(await page.evaluate(() => document.title)).not.toBe('broken');
  await run(page, injectArgumentsIntoScript(scripts['extract-text'], { selector: '#go', key: 'PRICE' }));
  await expect.poll(() => heard).toContain('EXTRACTED_PRICE:Go');
});

test('the app hears which field the shopper is in, and of frames that can’t tell it themselves', async ({
  page,
}) => {
  const heard = await listen(page);
  const { field } = await openCheckout(page, 'northfold-outfitters');
  await run(page, inputFieldListenerScript());
  await field('email').focus();
  await expect.poll(() => heard.at(-1)).toBe('{"inputId":"email","inputName":"email"}');
  await page.locator('h1').click();
  // Leaving the field is told as well, with empty names, so the app knows that no field is active.
  await expect.poll(() => heard.at(-1)).toBe('{"inputId":"","inputName":""}');

  await run(page, injectListenerOnParentForIframe());
  await page.evaluate(() => {
    const frame = document.body.appendChild(document.createElement('iframe'));
    frame.srcdoc = '<input name="cc" id="x"><p class="card">Card</p>';
    // Waits for the frame's own content, as the script and the input below need it.
    return new Promise((resolve) => frame.addEventListener('load', resolve));
  });
  const frame = page.frames()[1];
  await frame.evaluate(getAmazonIframeListenerScript('.card', new URL(page.url()).origin));
  await frame.locator('input').focus();
  // The input is named "cc" and has the id "x": in a frame the name is what counts.
  await expect.poll(() => heard).toContain('{"inputId":"cc"}');
  await frame.evaluate(() => {
    const tell = (data: unknown) => window.parent.postMessage(data, '*');
    // Sent in this order on purpose: broken JSON, JSON without a known field, an object instead of
    // text, a field with something extra, and the event that the checks below expect to hear last.
    [
      '{',
      '{"message":"x"}',
      { inputId: 'no text' },
      '{"inputId":"cvc","cartValue":"$450.00"}',
      '{"event":{"name":"apx:secureWidget:ready"}}',
    ].forEach(tell);
  });
  await expect.poll(() => heard.at(-1)).toBe('in_amazon_card_detail_iframe');
  // The cart value that came along is left out: the parent passes on the field and nothing else
  // from the frame.
  expect(heard.at(-2)).toBe('{"inputId":"cvc"}');
  expect(heard.join()).not.toContain('"message"');
});

test('the app hears what the cart costs, and whether codes can be tried', async ({ page }) => {
  const heard = await listen(page);
  await openCheckout(page, 'erable-cie');
  await run(page, callInPage(reportCartTotal, '[data-total]'));
  // The space before the dollar sign may be a non-breaking one, which "\s" matches too.
  expect(JSON.parse(heard[0]).cartValue).toMatch(/^50,95\s\$$/);
  // Changes the text without running the script again, so the second message shows that it goes on
  // watching.
  await page.evaluate(() => (document.querySelector('[data-total]')!.textContent = '45,00 $'));
  await expect.poll(() => heard.at(-1)).toBe('{"cartValue":"45,00 $"}');

  await run(
    page,
    callInPage(checkElements, { couponInput: '#coupon-code', priceElement: '#none', broken: '#' }),
  );
  // "#none" is a valid selector without a match, so it is missing and false. "#" isn't valid, so
  // it is listed with "Error" after its name and has no entry in the details. The message is
  // compared as text, so the order of the keys counts.
  const result = {
    valid: false,
    missing: ['priceElement', 'brokenError'],
    details: { couponInput: true, priceElement: false },
  };
  expect(heard.at(-1)).toBe(`DOM_VALIDATION:${JSON.stringify(result)}`);
});

test('parts of a page are copied without what is of no use in them', async ({ page }) => {
  const heard = await listen(page);
  await page.goto('/pages/stores/amazon');
  await page.setContent(
    '<div id="cart" class="x" onclick="y" data-a="1"><script>1</script><p> <b></b></p><img src="z" alt="Boot">2 boots</div>',
  );
  // From the markup above, the script goes by its tag, the paragraph because nothing but space is
  // in it, and class, onclick and src because they aren't listed. The star keeps "data-a".
  const cleanUp = { keepAttributes: ['id', 'data-*', 'alt'], removeTags: ['SCRIPT'] };
  await run(
    page,
    callInPage(
      extractMarkup,
      [
        ['cart', '#cart'],
        ['"key', '#none'],
        ['bad', '#'],
      ],
      cleanUp,
    ),
  );
  const { type, data, errors } = JSON.parse(heard[0]);
  expect(type).toBe('EXTRACTED_HTML');
  expect(data).toEqual({
    cart: '<div id="cart" data-a="1"><img alt="Boot">2 boots</div>',
    '"key': null,
    bad: null,
  });
  // In the order of the request. One bad selector doesn't stop the others, and both failures give
  // null in the data.
  expect(errors.map((one: { errorType: string }) => one.errorType)).toEqual([
    'ELEMENT_NOT_FOUND',
    'SELECTOR_ERROR',
  ]);
  // The cleaning is done on a copy: the page keeps its class.
  await expect(page.locator('#cart')).toHaveClass('x');
});

test('the store platform’s pay modal is noticed, or gone around', async ({ page }) => {
  const heard = await listen(page);
  const words = { exists: 'exists', blocked: 'blocked', shown: 'shown' };
  // Answers each checkout address with the same page and a modal that isn't shown yet, so it is
  // there again after the script has changed the address.
  await page.route('**/checkouts/**', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: '<div id="shopify-pay-modal" class="sp-modal-backdrop"></div>',
    }),
  );
  await page.goto('/checkouts/1?a=b');
  // With false the script just watches: it tells that the modal exists, and then that it is shown
  // once the class changes.
  await run(page, callInPage(watchPayModal, words, false));
  await page.evaluate(() => {
    document.getElementById('shopify-pay-modal')!.className = 'sp-modal-backdrop sp-modal-backdrop--visible';
  });
  await expect.poll(() => heard).toEqual(['exists', 'shown']);
  await run(page, callInPage(watchPayModal, words, true));
  await expect(page).toHaveURL(/\/checkouts\/1\?shop_pay_checkout_as_guest=true$/);
  // The page is at the guest address by now, so this run has to leave it there. Going around the
  // modal again would load the page over and over.
  await run(page, callInPage(watchPayModal, words, true));
  expect(heard.filter((word) => word === 'blocked')).toHaveLength(1);
});
