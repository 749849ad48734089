/*
 * Walks new shoppers through sign-up in a browser: the long form that a bank fills in, its French
 * Canadian counterpart, and the short sign-up that leaves a profile to be completed later. The
 * helpers each deal with one form, and tests chain them in the order in which the app shows its
 * forms: number, code, personal details, email code, PIN, billing address, home address. Several
 * helpers wait for a sign that a form has settled before they return, so that the next step
 * doesn't type too early. The phone numbers differ from test to test, so no test here signs up a
 * number that another has used.
 */
import type { Page } from '@playwright/test';
import { CODE, expect, sendNumber, shoppers, signOut, startSigningIn, test, typeCode } from './fixtures';
import { site } from './inAppBrowser';

/**
 * It has to be a PIN that the app accepts, unlike the 1234 that the first test sees refused, and
 * that test signs in with it again at its end.
 */
const NEW_PIN = '9753';

/**
 * Takes whatever date the picker opens on and just confirms it. The button's name is passed in
 * because it changes with the language, 'Confirm' or 'Confirmer'. A year of four digits in the
 * label shows that the date has reached the field, so the caller can go on.
 */
async function chooseDateOfBirth(page: Page, confirm: string): Promise<void> {
  await page.getByTestId('dob').click();
  await page.getByRole('button', { name: confirm, exact: true }).click();
  await expect(page.getByTestId('dob')).toHaveAttribute('aria-label', /\d{4}/);
}

/**
 * Presses no button: the callers expect the next screen as soon as the second field holds the same
 * PIN as the first.
 */
async function createPin(page: Page): Promise<void> {
  await page.getByTestId('pinInput').fill(NEW_PIN);
  await page.getByTestId('confirmPinInput').fill(NEW_PIN);
}

/**
 * Types the first seven characters, '12 Main' of '12 Main Street, Austin, TX, US', and picks the
 * full line from the suggestions. The city is filled in by that choice, so waiting for it shows
 * that the whole address has arrived. The billing and the home form share these test ids, so the
 * filter keeps to the one that is showing.
 */
async function chooseAddress(page: Page, suggestion: string, city: string): Promise<void> {
  await page.getByTestId('street').filter({ visible: true }).fill(suggestion.slice(0, 7));
  await page.getByText(suggestion).click();
  await expect(page.getByTestId('city').filter({ visible: true })).toHaveValue(city);
}

/**
 * The exact name keeps 'Continue' from also matching 'Continue with a Canadian number'. A click on
 * several matches is an error in Playwright, so the last visible one is taken, which is the later
 * one in the document.
 */
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();

/** To the form, which the bank has filled in but for the number that nobody else may know. */
async function startSigningUp(page: Page, number: string): Promise<void> {
  await startSigningIn(page, number);
  await typeCode(page, CODE);
  await page.getByText('Use my account at Harborview Bank').click();
  // This name comes with the bank's data. Waiting for it means that callers type into a form that
  // is already filled in, not one that is about to be.
  await expect(page.getByTestId('firstName')).toHaveValue('Jordan');
}

test('a new shopper in the US signs up, and can come back', async ({ page }) => {
  const number = '4155550177';
  await startSigningUp(page, number);
  // Pressed too early on purpose: with the agreements not accepted the form has to stay and say
  // why, and the same form is then completed and sent.
  await page.getByTestId('signupButtonTitle').click();
  await expect(page.getByText('Please accept the agreements to continue.')).toBeVisible();
  await page.getByTestId('ssn').fill('219099999');
  await page.getByTestId('tos').click();
  await page.getByTestId('signupButtonTitle').click();

  await expect(page).toHaveURL(/\/sign-in\/email-code$/);
  // A detour: Back from the change of address returns to the code form, which must still take the
  // code.
  await page.getByRole('button', { name: 'Change the email address' }).click();
  await press(page, 'Back');
  await typeCode(page, CODE);
  // A PIN that is refused leaves the fields usable: createPin then fills both, and fill replaces
  // what a field held.
  await page.getByTestId('pinInput').fill('1234');
  await expect(page.getByText('For added security, we do not allow that PIN.').first()).toBeVisible();
  await createPin(page);

  await page.getByTestId('fullName').fill('Jordan Avery');
  await chooseAddress(page, '12 Main Street, Austin, TX, US', 'Austin');
  await press(page, 'Add address');

  await expect(page).toHaveURL(/\/home-address$/);
  // The billing address is offered as the home address too, so Continue is enough and no address
  // is chosen a second time.
  await expect(page.getByTestId('city').filter({ visible: true })).toHaveValue('Austin');
  await press(page, 'Continue');
  await expect(page.getByTestId('ordersTab')).toBeVisible();

  // Coming back asks for the PIN in a single field. Getting to the tabs with it proves that the
  // PIN chosen during sign-up was kept.
  await signOut(page);
  await startSigningIn(page, number);
  await typeCode(page, CODE);
  await page.getByTestId('pinInput').fill(NEW_PIN);
  await expect(page.getByTestId('ordersTab')).toBeVisible();
});

test('a new shopper can go back to any form, and on again', async ({ page }) => {
  await startSigningUp(page, '4155550179');
  await page.getByTestId('ssn').fill('219099999');
  await page.getByTestId('tos').click();
  await page.getByTestId('signupButtonTitle').click();
  await typeCode(page, CODE);
  await expect(page).toHaveURL(/\/sign-in\/pin$/);
  // Back from the PIN goes past the email code to the personal details. Sending those again asks
  // for a new code before the PIN form returns.
  await press(page, 'Back');
  await page.getByTestId('lastName').fill('Averill');
  await page.getByTestId('signupButtonTitle').click();
  await typeCode(page, CODE);
  await createPin(page);

  // Runs once before and once after the reload, because a reload at the home address leads back to
  // the billing address, where the fields have to be given again.
  const giveBillingAddress = async () => {
    await page.getByTestId('fullName').fill('Jordan Averill');
    await page.getByTestId('phone').fill('4155550179');
    await chooseAddress(page, '12 Main Street, Austin, TX, US', 'Austin');
    await press(page, 'Add address');
    await expect(page).toHaveURL(/\/home-address$/);
  };
  await giveBillingAddress();
  await page.reload();
  await giveBillingAddress();
  await chooseAddress(page, '12 Main Street, Austin, TX, US', 'Austin');
  await press(page, 'Continue');
  await page.getByTestId('accountTab').click();
  await page.getByText('Personal information').click();
  // 'Averill' was typed after going back, so finding it here shows that the details sent the
  // second time are the ones that count.
  await expect(page.getByText('Jordan Averill').first()).toBeVisible();
});

test('a line that is lost at any step of a sign-up costs nothing that was typed', async ({
  page,
  context,
}) => {
  /** Does it once without a line and once with. */
  const doTwice = async (send: () => Promise<void>) => {
    // The message has to be seen before the line returns. Otherwise the first attempt might still
    // get through, and the second would test nothing.
    await context.setOffline(true);
    await send();
    await expect(
      page
        .getByText(/Check your connection/)
        .filter({ visible: true })
        .first(),
    ).toBeVisible();
    await context.setOffline(false);
    // Where a button does the sending, it alone is pressed again. The step can succeed only if the
    // form has kept its values through the failure.
    await send();
  };
  await startSigningUp(page, '4155550178');
  await page.getByTestId('ssn').fill('219099999');
  await page.getByTestId('tos').click();
  await doTwice(() => page.getByTestId('signupButtonTitle').click());
  await expect(page).toHaveURL(/\/sign-in\/email-code$/);
  await doTwice(() => typeCode(page, CODE));
  await expect(page).toHaveURL(/\/sign-in\/pin$/);
  await doTwice(() => createPin(page));
  await expect(page).toHaveURL(/\/billing-address$/);
  await page.getByTestId('fullName').fill('Jordan Avery');
  await chooseAddress(page, '12 Main Street, Austin, TX, US', 'Austin');
  await doTwice(() => press(page, 'Add address'));
  await expect(page).toHaveURL(/\/home-address$/);
  await chooseAddress(page, '12 Main Street, Austin, TX, US', 'Austin');
  await doTwice(() => press(page, 'Continue'));
  await expect(page.getByTestId('ordersTab')).toBeVisible();
});

// Each row pairs a number with a part of the message that refuses it. A string given to getByText
// matches within a longer text, so the rest of the message is left open.
for (const [number, explanation] of [
  ['2125550195', 'Vorpla isn’t available in your country yet.'],
  ['2125550196', 'Go back and sign in with it, or use another number.'],
  ['2125550197', 'You may have an existing account.'],
]) {
  test(`${number} can’t sign up: ${explanation}`, async ({ page }) => {
    await startSigningUp(page, number);
    await page.getByTestId('ssn').fill('219099999');
    await page.getByTestId('tos').click();
    // The double click sends twice in quick succession. The explanation must still show, and the
    // form must keep what the bank filled in.
    await page.getByTestId('signupButtonTitle').dblclick();
    await expect(page.getByText(explanation).first()).toBeVisible();
    await expect(page.getByTestId('firstName')).toHaveValue('Jordan');
    await press(page, 'Back');
    // A refusal is no dead end: Back has to leave the sign-up form.
    await expect(page).not.toHaveURL(/\/sign-up$/);
  });
}

test('a new number from Canada is signed up there, by an app that began in the States', async ({ page }) => {
  await page.goto('/sign-in');
  await sendNumber(page, '5145550177');
  // 514 is a Canadian area code, and the app offers to go on in that country. The list of
  // provinces then shows that the Canadian form came, and 'Quebec' without its accent that the
  // language stayed English.
  await press(page, 'Continue with a Canadian number');
  await typeCode(page, CODE);
  await page.getByTestId('province').click();
  await expect(page.getByText('Quebec')).toBeVisible();
});

test.describe('in Canada, in French', () => {
  // Sets the browser's own language for both tests in this group, which is how the app gets to
  // know it without a choice on screen.
  test.use({ locale: 'fr-CA' });
  test('a new shopper signs up without a word of English, and a first amount gets its card', async ({
    page,
  }) => {
    // Triples the time limit, as this one test covers sign-up, a card, a payment and a
    // cancellation.
    test.slow();
    await page.goto('/');
    await page.getByText('Commencer').click();
    await sendNumber(page, '4165550177');
    await typeCode(page, CODE);
    // The accent is there to be refused. The message must appear before the plain spelling
    // replaces it.
    await page.getByTestId('firstName').fill('Émilie');
    await page.getByTestId('lastName').fill('Tremblay');
    await page.getByTestId('email').fill('emilie@example.com');
    await expect(page.getByText('Entrez votre nom sans accents ni chiffres').first()).toBeVisible();
    await page.getByTestId('firstName').fill('Emilie');
    await chooseDateOfBirth(page, 'Confirmer');
    await page.getByTestId('province').click();
    await page.getByText('Québec').click();
    await page.getByTestId('tos').click();
    await page.getByTestId('signupButtonTitle').click();
    await expect(page).toHaveURL(/\/sign-in\/email-code$/);
    await typeCode(page, CODE);
    await createPin(page);

    await page.getByTestId('fullName').fill('Emilie Tremblay');
    await chooseAddress(page, '12 Main Street, Vancouver, BC, CA', 'Vancouver');
    await press(page, 'Ajouter l’adresse');
    await expect(page).toHaveURL(/\/home-address$/);
    await chooseAddress(page, '12 Main Street, Vancouver, BC, CA', 'Vancouver');
    await press(page, 'Continuer');
    await expect(page.getByTestId('ordersTab')).toContainText('Commandes');

    await page.getByTestId('carousel-featured').getByRole('button').first().click();
    await page.getByTestId('pay-with-button').click();
    await page.getByTestId('cardNumber').fill('4242424242424242');
    await page.getByTestId('expiry').fill('1230');
    await page.getByTestId('cvc').fill('123');
    await page.getByTestId('saveCard').click();
    await press(page, 'Terminé');
    // The first press of this button led to the form for a card. With a card saved, the same
    // button now leads to the amount.
    await page.getByTestId('pay-with-button').click();
    await page.getByTestId('currency-input').fill('64');
    await press(page, 'Continuer');
    await site(page).last().locator('#pay').click();
    await expect(page.getByText('64,00 $ à dépenser avec cette carte')).toBeVisible();

    await page.goto('/virtual-card');
    // The last four digits are left open, and the amount is written the French way, so the 64
    // typed above is looked for as '64,00'.
    await page.getByRole('button', { name: /4000 0012 3456 \d{4}.*64,00/ }).click();
    await press(page, 'Annuler la carte');
    await press(page, 'Oui, annuler la carte');
    await expect(page.getByText('300,00 $')).toBeVisible();
  });

  test('the first start asks the country’s own back end and texts only', async ({ page }) => {
    const languages = new Set<string>();
    // Listens before the page is opened, so that the very first requests are counted. An address
    // with '?locale=fr-CA' adds 'fr-CA', and the set keeps each language once.
    page.on('request', (request) => {
      const locale = /[?&]locale=([\w-]+)/.exec(request.url())?.[1];
      if (locale) languages.add(locale);
    });
    // Runs before the page's own scripts. The document is observed because the body may not exist
    // yet, and the whole text is noted at each batch of changes, so that words which show for a
    // moment and are then replaced are caught as well.
    await page.addInitScript(() => {
      const seen: string[] = [];
      Object.assign(window, { seen });
      new MutationObserver(() => seen.push(document.body?.innerText ?? '')).observe(document, {
        childList: true,
        subtree: true,
        characterData: true,
      });
    });
    await page.goto('/');
    await expect(page.getByText('Commencer')).toBeVisible();
    const drawn = await page.evaluate(() => (window as unknown as { seen: string[] }).seen.join('\n'));
    expect(drawn).toContain('Magasinez aujourd’hui.');
    // The word boundaries let 'US' count only as a word of its own, not as part of a longer one.
    expect(drawn).not.toMatch(/Get started|Shop today|\bUS\b/);
    // Comparing with an empty list, instead of counting, makes a failure name the languages that
    // were asked for.
    expect([...languages].filter((locale) => !/^fr/.test(locale))).toEqual([]);
  });
});

test.describe('the short sign-up', () => {
  test('a number, an email address, and the shopper is in', async ({ page }) => {
    await startSigningIn(page, '4155550199');
    await typeCode(page, CODE);
    await page.getByLabel('Email address').fill('taken@example.com');
    await press(page, 'Continue');
    // An address that is taken keeps the shopper on the form, where another can be typed and sent.
    await expect(page.getByText('This email belongs to another account.').first()).toBeVisible();
    await page.getByLabel('Email address').fill('sam@example.com');
    await press(page, 'Continue');
    await expect(page).toHaveURL(/\/sign-in\/email-code$/);
    await typeCode(page, CODE);
    await expect(page.getByTestId('ordersTab')).toBeVisible();
  });

  test('a guest signs up and completes the account without leaving the tab', async ({ page }) => {
    await page.goto('/');
    await page.getByTestId('continue-as-guest-button').click();
    await page.getByTestId('accountTab').click();
    await press(page, 'Get started');
    const sheet = page.getByTestId('modal-host').first();
    // Looks within the sheet, since the tab behind it can have a 'Continue' of its own. The press
    // on the page further down is that other button, and it opens the sheet again.
    const goOn = () => sheet.getByRole('button', { name: 'Continue', exact: true }).click();
    await goOn();
    await sendNumber(page, '4155550170');
    await typeCode(page, CODE);
    await sheet.getByLabel('Email address').fill('sam@example.com');
    await goOn();
    await typeCode(page, CODE);
    // The sheet closes after the second code: the shopper is signed up, but the profile is still
    // to be completed.
    await expect(sheet).toHaveCount(0);

    await press(page, 'Continue');
    await goOn();
    await page.getByTestId('firstName').fill('Sam');
    await page.getByTestId('lastName').fill('Lake');
    await chooseDateOfBirth(page, 'Confirm');
    await chooseAddress(page, '12 Main Street, Austin, TX, US', 'Austin');
    await goOn();
    await createPin(page);
    await expect(page.getByText('Payment methods')).toBeVisible();
    // The address is still that of the tab, so all the steps took place over it.
    await expect(page).toHaveURL(/\/account$/);
  });

  test('the account is completed where the shopper is', async ({ page }) => {
    await startSigningIn(page, shoppers.finn);
    await typeCode(page, CODE);
    await page.getByTestId('accountTab').click();
    await press(page, 'Continue');
    // The words are there twice while the step is open, and not at all once the PIN is made:
    // completing the profile also removes the call to do so.
    await expect(page.getByText('Complete your profile')).toHaveCount(2);
    await press(page, 'Continue');
    await createPin(page);
    await expect(page.getByText('Payment methods')).toBeVisible();
    await expect(page.getByText('Complete your profile')).toHaveCount(0);
  });
});
