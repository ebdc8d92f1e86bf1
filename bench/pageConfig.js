const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

/** The bundler's settings for a page that the application is compared with. */
module.exports = (folder) => {
  const project = join(__dirname, '..');
  const config = getDefaultConfig(folder);
  config.watchFolders = [project];
  config.resolver.nodeModulesPaths = [join(project, 'node_modules')];
  config.transformer.getTransformOptions = require('../metro.config').transformer.getTransformOptions;
  return config;
};
