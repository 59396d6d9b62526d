// The native half exists on phones only; tests read what it is given.
module.exports = { WebView: require('react-native').View };
