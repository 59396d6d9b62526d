/** The package's own replacement for tests. */
module.exports = require('react-native-worklets/src/mock');
