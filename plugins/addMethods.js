const { CodeGenerator } = require('expo/config-plugins');

/** Writes methods into a class of the Android project, where `tag` marks them. */
module.exports = (native, className, tag, newSrc) => {
  const { modResults } = native;
  const place = { tag, comment: '//', anchor: new RegExp(`^class ${className}\\b`), offset: 1 };
  modResults.contents = CodeGenerator.mergeContents({ src: modResults.contents, newSrc, ...place }).contents;
  return native;
};
