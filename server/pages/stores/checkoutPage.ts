/*
 * Renders a demo shop's checkout as HTML strings and holds the browser script that runs on it.
 * `checkoutBody` puts the items, the bill, the coupon field and the order form together, and the
 * value of `formOf(store)` decides which contact, coupon and payment fields appear. Parts that are
 * to come up later wait in `<template>` elements, which the script clones into empty boxes by id,
 * so ids in the markup and the script have to change together. `billRows` and `codeNote` fill
 * `#bill` and `#coupon-message` at first; after a coupon press the script replaces the contents of
 * both with the `bill` and `note` of a JSON answer, or reloads the page in the 'reloading' form.
 */
import { asksForEither, fieldId, formOf, type ShopForm } from '../../data/shopForms';
import type { ListedStore } from '../../data/stores';
import { newUuid } from '../../ids';
import type { Bill, ShopItem } from '../../shopCart';
import { escapeHtml } from '../html';
import { address, price, say } from './shopFrame';
import type { ShopText } from './shopTexts';

/**
 * The name goes through `fieldId` before it reaches the page, and the label is a key of the shop's
 * texts. The last two entries are written into attributes without escaping, so they have to be
 * plain literals.
 */
type Field = [name: string, label: ShopText, autocomplete: string, mode?: string];

/**
 * The same id serves as `id`, `name` and the label's `for`: the label finds its field by it, and
 * `FormData` sends the value under it. Without a mode the `inputmode` attribute is left out.
 */
function input(store: ListedStore, [name, label, autocomplete, mode]: Field): string {
  const id = fieldId(formOf(store), name);
  return (
    `<label for="${id}">${say(store, label)}</label>` +
    `<input id="${id}" name="${id}" autocomplete="${autocomplete}"${mode ? ` inputmode="${mode}"` : ''}>`
  );
}

const two = (...columns: string[]) =>
  `<div class="two">${columns.map((one) => `<div>${one}</div>`).join('')}</div>`;

function list(store: ListedStore, [name, label, autocomplete]: Field, values: string[]): string {
  const id = fieldId(formOf(store), name);
  // The empty value comes first, so a fresh list starts with nothing chosen and shows a dash; left
  // like that, it posts an empty string. Values are not escaped here, which suits the digits
  // passed in by `cardFields`.
  const options = ['', ...values]
    .map((value) => `<option value="${value}">${value || '–'}</option>`)
    .join('');
  return (
    `<label for="${id}">${say(store, label)}</label>` +
    `<select id="${id}" name="${id}" autocomplete="${autocomplete}">${options}</select>`
  );
}

const months = Array.from({ length: 12 }, (_, i) => String(i + 1).padStart(2, '0'));
/**
 * A function, unlike `months`, so that the year is read when a page is drawn and a server running
 * past New Year moves on. In 2030 the list goes from 2030 to 2039.
 */
const years = () => Array.from({ length: 10 }, (_, i) => String(new Date().getFullYear() + i));

function cardFields(store: ListedStore): string {
  const hasLists = formOf(store) === 'lists';
  // Built once since both layouts use it, in different places: with lists, month and year share a
  // row and this field follows at full width; otherwise it stands beside the single expiry field.
  const cvc = input(store, ['card-cvc', 'cvc', 'cc-csc', 'numeric']);
  return (
    input(store, ['card-number', 'cardNumber', 'cc-number', 'numeric']) +
    input(store, ['card-name', 'cardName', 'cc-name']) +
    (hasLists
      ? two(
          list(store, ['card-month', 'month', 'cc-exp-month'], months),
          list(store, ['card-year', 'year', 'cc-exp-year'], years()),
        ) + cvc
      : two(input(store, ['card-expiry', 'expiry', 'cc-exp', 'numeric']), cvc))
  );
}

/** A choice of two; the card's fields come up once it is made. */
function cardBehindChoice(store: ListedStore, form: ShopForm): string {
  // Both radios share the name `way`, so choosing one clears the other and the order carries
  // `cash` or `card`. Their ids vary with the form, which is why the script tests them with
  // `endsWith`.
  const option = (id: string, label: ShopText, value: string) =>
    `<label class="option"><input type="radio" name="way" id="${fieldId(form, id)}" value="${value}">${say(store, label)}</label>`;
  // Inputs inside a template belong to no form, so card fields are not posted until the script has
  // cloned them into `#late-fields`. Choosing to pay at the door empties that box, which takes
  // them out of the order again.
  return (
    option('pay-at-door', 'atDoor', 'cash') +
    option('pay-by-card', 'byCard', 'card') +
    `<div id="late-fields"></div><template id="card-fields">${cardFields(store)}</template>`
  );
}

function payment(store: ListedStore): string {
  const form = formOf(store);
  // 'late' shows the choice at once, and 'wallet' hides the same choice behind two more presses.
  // Any other form gets the card's fields straight away, with 'lists' handled inside `cardFields`.
  if (form === 'late') return cardBehindChoice(store, form);
  if (form !== 'wallet') return cardFields(store);
  // The steps build on one another: the change button puts `no-cards` into `#saved-cards`, the add
  // button there replaces it with `new-card`, and that brings the `#late-fields` box and the
  // `card-fields` template which the choice needs. The script compares with `ap-change` and
  // `ap-add-card` in full, so `fieldId` must yield just these for this form. `type="button"` keeps
  // the presses from submitting the order form around them.
  return (
    `<div class="row"><span>${say(store, 'noPayment')}</span>` +
    `<button class="button light" type="button" id="${fieldId(form, 'change')}">${say(store, 'change')}</button></div>` +
    `<div id="saved-cards"></div><template id="no-cards"><button class="button light" type="button" id="${fieldId(form, 'add-card')}">${say(store, 'addCard')}</button></template>` +
    `<template id="new-card">${cardBehindChoice(store, form)}</template>`
  );
}

export function billRows(store: ListedStore, { subtotal, delivery, discount, total, code }: Bill): string {
  // The label is escaped by `say`, but `value` and `more` go in as markup, so whatever comes from
  // outside has to be escaped by the caller, as the coupon code is below.
  const row = (label: ShopText, value: string, more = '') =>
    `<div class="row"><span>${say(store, label)}${more}</span><span>${value}</span></div>`;
  // The discount arrives as a positive number of cents and is negated for display: 500 shows as
  // minus five dollars. At 0 its row is left out, code and all.
  return (
    row('subtotal', price(store, subtotal)) +
    row('delivery', price(store, delivery)) +
    (discount > 0 ? row('discount', price(store, -discount), ` (${escapeHtml(code)})`) : '') +
    `<div class="row total"><span>${say(store, 'total')}</span><span data-total>${price(store, total)}</span></div>`
  );
}

export function codeNote(store: ListedStore, { code, problem }: Bill): string {
  // A problem wins over a code: when the bill has both, the buyer reads the problem and gets no
  // remove button.
  if (problem) return say(store, problem);
  const remove = `<button class="button light" type="button" id="remove-coupon">${say(store, 'remove')}</button>`;
  // An empty code comes back as it is, so the note is blank when no coupon is in use. Otherwise
  // the remove button leads the script to ask for the bill again with an empty code.
  return code && `${say(store, 'applied')} <b>${escapeHtml(code)}</b> ${remove}`;
}

function codeField(store: ListedStore, bill: Bill): string {
  // With lists, the field sits in a template until the `have-a-code` button is pressed. The flag
  // is used twice below, to open the template and to close it, and the two have to agree. The
  // message box stays outside, since the script writes to it whether or not the field is unfolded.
  const isFolded = formOf(store) === 'lists';
  return (
    (isFolded
      ? `<button class="button light" type="button" id="have-a-code">${say(store, 'haveCode')}</button><div id="code-box"></div><template id="code-field">`
      : '') +
    `<div class="code"><label for="coupon-code">${say(store, 'code')}<input id="coupon-code" autocomplete="off"></label>` +
    `<button class="button light" type="button" id="apply-coupon">${say(store, 'apply')}</button></div>` +
    (isFolded ? '</template>' : '') +
    `<div id="coupon-message" class="note" role="status">${codeNote(store, bill)}</div>`
  );
}

export function checkoutBody(store: ListedStore, items: ShopItem[], bill: Bill, refusal?: ShopText): string {
  // Some forms ask for an email or a phone in one field, offered to the browser as a user name;
  // the rest ask for both in separate fields.
  const contact = asksForEither(formOf(store))
    ? input(store, ['contact', 'either', 'username'])
    : input(store, ['email', 'email', 'email', 'email']) + input(store, ['phone', 'phone', 'tel', 'tel']);
  // After posting an order, the script looks for `.problem` in the page that comes back and takes
  // a match as a refusal. The `not-sent` text has that class too, and is not found only because a
  // template's contents lie outside the document's tree. The purchase id is made once per drawn
  // page, so pressing again after a refusal posts to the same id. `novalidate` turns off the
  // browser's own checks, so incomplete forms are sent as well.
  return (
    `<h1>${say(store, 'checkout')}</h1>` +
    `<div id="refusal" role="alert">${refusal ? `<p class="problem">${say(store, refusal)}</p>` : ''}</div>` +
    `<template id="not-sent"><p class="problem">${say(store, 'notSent')}</p></template>` +
    items
      .map(
        ({ title, cents }) =>
          `<div class="row"><span>${escapeHtml(title)}</span><span>${price(store, cents)}</span></div>`,
      )
      .join('') +
    `<div id="bill">${billRows(store, bill)}</div>${codeField(store, bill)}` +
    `<form id="checkout-form" method="post" action="${address(store, `/orders?purchase=${newUuid()}`)}" novalidate>` +
    `<h2>${say(store, 'contact')}</h2>${contact}` +
    two(
      input(store, ['first-name', 'firstName', 'given-name']),
      input(store, ['last-name', 'lastName', 'family-name']),
    ) +
    `<h2>${say(store, 'address')}</h2>` +
    input(store, ['street', 'street', 'address-line1']) +
    input(store, ['city', 'city', 'address-level2']) +
    two(
      input(store, ['region', 'region', 'address-level1']),
      input(store, ['postal-code', 'postalCode', 'postal-code']),
    ) +
    `<h2>${say(store, 'payment')}</h2>${payment(store)}` +
    `<button class="button" id="place-order" type="submit">${say(store, 'placeOrder')}</button></form>`
  );
}

/** What the checkouts do in the browser. Presses are caught at the top, since parts of the page come and go. */
export const checkoutScript = `
const form = document.body.dataset.form;
const show = (into, template, wait) => setTimeout(() =>
  document.getElementById(into).replaceChildren(document.getElementById(template).content.cloneNode(true)), wait);

async function useCode(code) {
  const address = new URL(location.href);
  address.searchParams.set('code', code);
  address.searchParams.delete('refused');
  if (form === 'reloading') { location.assign(address); return; }
  address.pathname += '/bill';
  const answer = await (await fetch(address)).json();
  document.getElementById('bill').innerHTML = answer.bill;
  document.getElementById('coupon-message').innerHTML = answer.note;
}

document.addEventListener('click', ({ target }) => {
  const { id = '' } = target.closest('button, input') ?? {};
  if (id === 'have-a-code') show('code-box', 'code-field', 0);
  if (id === 'apply-coupon') useCode(document.getElementById('coupon-code').value);
  if (id === 'remove-coupon') useCode('');
  if (id.endsWith('pay-by-card')) show('late-fields', 'card-fields', 600);
  if (id.endsWith('pay-at-door')) document.getElementById('late-fields').replaceChildren();
  if (id === 'ap-change') show('saved-cards', 'no-cards', 150);
  if (id === 'ap-add-card') {
    show('saved-cards', 'new-card', 200);
    window.postMessage(JSON.stringify({ event: { name: 'apx:secureWidget:ready' } }), location.origin);
  }
});

// A refused order leaves the page as it is, with all that was typed.
document.addEventListener('submit', async (event) => {
  event.preventDefault();
  const order = event.target;
  const button = document.getElementById('place-order');
  const said = document.getElementById('refusal');
  button.disabled = true;
  said.replaceChildren();
  let problem = document.getElementById('not-sent').content.cloneNode(true);
  try {
    const answer = await fetch(order.action, { method: 'POST', body: new URLSearchParams(new FormData(order)) });
    if (answer.ok) {
      const next = new DOMParser().parseFromString(await answer.text(), 'text/html');
      problem = next.querySelector('.problem');
      if (!problem) location.assign(answer.url);
    }
  } catch {}
  if (!problem) return; // The thanks are on their way.
  button.disabled = false;
  said.replaceChildren(problem);
  said.scrollIntoView({ block: 'center' });
});

// As some frameworks do: what is typed counts, and whatever else gets into a field is taken out again.
if (form === 'controlled') for (const field of document.querySelectorAll('form input')) {
  const native = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value');
  let seen = '', typed = '';
  Object.defineProperty(field, 'value', {
    get() { return native.get.call(this); },
    set(value) { seen = String(value); native.set.call(this, value); },
  });
  field.addEventListener('input', () => {
    const now = native.get.call(field);
    if (now !== seen) typed = seen = now;
    native.set.call(field, typed);
  });
  field.addEventListener('blur', () => native.set.call(field, typed));
  field.form.addEventListener('submit', () => native.set.call(field, typed));
}`;
