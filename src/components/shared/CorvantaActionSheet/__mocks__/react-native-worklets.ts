/** Tests have no phone to move things on: the package's own stand-in does it in place. */
module.exports = require('react-native-worklets/src/mock');
