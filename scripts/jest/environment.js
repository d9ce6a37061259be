const {TestEnvironment} = require('jest-environment-node')

/** With few cores one process runs all files, and fails when what one of them has put off comes after its end. */
module.exports = class EndingEnvironment extends TestEnvironment {
  constructor(config, context) {
    super(config, context)
    this.timers = []
    for (const name of ['setTimeout', 'setInterval'])
      this.global[name] = (...parameters) => {
        const timer = globalThis[name](...parameters)
        this.timers.push(timer)
        return timer
      }
  }

  async teardown() {
    this.timers.forEach(clearTimeout)
    await super.teardown()
  }
}
