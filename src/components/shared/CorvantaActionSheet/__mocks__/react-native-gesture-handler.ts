/** The package's own preparation for tests, which have no phone to feel gestures on. */
require('react-native-gesture-handler/jestSetup');

module.exports = jest.requireActual('react-native-gesture-handler');
