// Only one branch ends up in a bundle: the condition is known when it is built.
if (process.env.EXPO_PUBLIC_ENTRY === 'catalogue') {
  require('./src/catalogue/entry').registerCatalogue();
} else {
  const { registerRootComponent } = require('expo');
  const { createElement } = require('react');
  const { Text } = require('react-native');

  registerRootComponent(() => createElement(Text, null, 'hello'));
}

export {};
