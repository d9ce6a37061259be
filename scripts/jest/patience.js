// A busy machine takes longer until a screen shows what a test looks for.
const {configure, getConfig} = require('@testing-library/react')
// React's own copy: another one knows nothing of its work.
const scheduler = require.resolve('scheduler', {paths: [require.resolve('react-dom')]})
const {unstable_LowPriority: LATER, unstable_scheduleCallback: schedule} = require(scheduler)

const {asyncWrapper} = getConfig()
/** What a screen does after it has shown something, a busy machine does late: a button that has just come would miss its press. */
const waitForEffects = () => new Promise(resolve => schedule(LATER, resolve))

configure({
  asyncUtilTimeout: 30_000,
  asyncWrapper: look =>
    asyncWrapper(async () => {
      const found = await look()
      await waitForEffects()
      return found
    }),
})
