const Sequencer = require('@jest/test-sequencer').default;

/** These start the whole app. Their files are small, and on a machine that has not run them yet jest would begin with the large ones. */
const LONGEST = /launch\.phone|whileServiceRefuses/;

const isLongest = ({ path }) => LONGEST.test(path);

module.exports = class LongestFirst extends Sequencer {
  sort(tests) {
    return super.sort(tests).sort((one, other) => isLongest(other) - isLongest(one));
  }
};
