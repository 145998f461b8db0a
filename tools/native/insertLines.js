const { CodeGenerator } = require('expo/config-plugins');

/** Writes each `lines` below the line that its `anchor` finds in a generated source file. */
const insertLines = (tag, insertions) => (config) => {
  config.modResults.contents = insertions.reduce(
    (src, { anchor, lines }, index) =>
      CodeGenerator.mergeContents({
        src,
        newSrc: lines,
        tag: `${tag}-${index}`,
        anchor,
        offset: 1,
        comment: '//',
      }).contents,
    config.modResults.contents,
  );
  return config;
};

module.exports = insertLines;
