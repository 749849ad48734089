// Only one branch ends up in a bundle: the condition is known when it is built.
if (process.env.EXPO_PUBLIC_ENTRY === 'catalogue') {
  require('./src/catalogue/entry').registerCatalogue();
} else if (process.env.EXPO_PUBLIC_ENTRY === 'bare') {
  require('./scripts/bench/bareApp').registerBareApp();
} else if (process.env.EXPO_PUBLIC_ENTRY === 'events') {
  require('./scripts/bench/eventCost').measureEventCost();
} else {
  require('./src/navigation/entry').registerApp();
}

export {};
