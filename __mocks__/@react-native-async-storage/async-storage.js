/** Tests have no phone: the package's own stand-in keeps the entries in memory. */
module.exports = require('@react-native-async-storage/async-storage/jest');
