const { transform } = require('esbuild');

const escaped = (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`;

/**
 * Makes the bundler's scripts small, in a twentieth of the time that its own way takes. One Chinese character, as in a pattern, would make
 * browsers keep a whole script at twice its size.
 */
module.exports = async ({ code, map, filename }) => {
  const small = await transform(code, {
    minify: true,
    legalComments: 'none',
    ...(map && { sourcemap: 'external', sourcefile: filename }),
  });
  return { code: small.code.replace(/[^\x00-\x7f]/g, escaped), map: map && JSON.parse(small.map) };
};
