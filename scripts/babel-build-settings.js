// Writes the value of a build setting in place of `BUILD_SETTINGS.KEY`, so that a bundle holds only
// the settings it reads, and a key without an entry fails the build by name.
module.exports = function buildSettings({ types }, { settings }) {
  return {
    name: 'build-settings',
    visitor: {
      MemberExpression(path) {
        if (!path.get('object').isIdentifier({ name: 'BUILD_SETTINGS' })) return;
        if (path.node.computed) {
          throw path.buildCodeFrameError('Name a build setting as BUILD_SETTINGS.KEY');
        }
        const key = path.node.property.name;
        if (!Object.hasOwn(settings, key)) {
          throw path.buildCodeFrameError(`.env.example has no setting ${key}`);
        }
        path.replaceWith(types.stringLiteral(settings[key]));
      },
    },
  };
};
