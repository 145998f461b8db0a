const { CodeGenerator } = require('expo/config-plugins');

/**
 * Writes each `lines` into a generated source file: below the line that its `anchor` finds, or above it
 * where `isAbove`.
 */
const insertLines = (tag, insertions) => (config) => {
  config.modResults.contents = insertions.reduce(
    (src, { anchor, lines, isAbove }, index) =>
      CodeGenerator.mergeContents({
        src,
        newSrc: lines,
        tag: `${tag}-${index}`,
        anchor,
        offset: isAbove ? 0 : 1,
        comment: '//',
      }).contents,
    config.modResults.contents,
  );
  return config;
};

module.exports = insertLines;
