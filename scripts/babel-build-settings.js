// Replaces `BUILD_SETTINGS.KEY` with the value of that build setting. A bundle then only contains
// the settings it uses, and unknown keys fail the build.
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
