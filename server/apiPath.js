/** First segments of the addresses that the back end answers itself. Plain script, for the bundler's settings read it too. */
const prefixes = [
  'v\\d',
  'ad-feed',
  'api',
  'card',
  'cms',
  'community',
  'event-service',
  'geo',
  'maps',
  'method-gateway',
  'pages',
  'partners',
  'product-directory',
  'rewards',
  'store-directory',
  'subscription',
  'supportbot-proxy',
  'vorpla-balance',
  'vorpla-card',
  // Reminders link to the app below the dashboard's address.
  'customer(?!/reschedule/)',
];

exports.apiPath = new RegExp(`^/(${prefixes.join('|')})([/?]|$)`);
