// The native half exists on phones only; tests read what it is given.
const { View } = require('react-native');

module.exports = { __esModule: true, default: View, Marker: View };
