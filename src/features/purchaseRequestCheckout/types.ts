/** A checkout as the back end keeps it. Amounts are whole cents. */
export type CheckoutObject = {
  uuid: string;
  checkout_url: string;
  /** The kind of purchase. */
  namespace: string;
  classification?: { requires_ob?: boolean };
  merchant_id: number;
  merchant_name: string;
  total_user_currency_amount_in_cents: number;
  express_shipping_pricing?: { price_in_cents: number };
  express_tax_pricing?: { total_price_in_cents: number };
  paying_account_uuid: string;
  down_payment_account_uuid: string;
  scheduled_payment_account_uuid: string;
};

/** Why a checkout was turned down. */
export type Decline = { type: 'unprocessable' | 'lender' | 'product'; reason: string };
