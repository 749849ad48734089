const { configure } = require('@testing-library/react-native');

// Tests wait for a real back end, on machines that do other work as well.
configure({ asyncUtilTimeout: 15_000 });
