const Sequencer = require('@jest/test-sequencer').default;

const isLong = ({ path }) => path.includes('/routes/every');

/** The files that open every screen take longest. Begun last, as their size has it, they would run on alone. */
module.exports = class extends Sequencer {
  sort(tests) {
    const sorted = super.sort(tests);
    return [...sorted.filter(isLong), ...sorted.filter((test) => !isLong(test))];
  }
};
