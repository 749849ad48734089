/** Types the code as a shopper would, so that a page whose framework controls the field takes it too. */
export default function applyCoupon() {
  const field = document.querySelector<HTMLInputElement>('{{couponInputSelector}}');
  if (!field) return;
  field.focus();
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, '{{code}}');
  field.dispatchEvent(new Event('input', { bubbles: true }));
  field.dispatchEvent(new Event('change', { bubbles: true }));
  field.blur();
  document.querySelector<HTMLElement>('{{submitButtonSelector}}')?.click();
}
