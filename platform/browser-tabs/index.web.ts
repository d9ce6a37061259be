import {buildConfig} from '@/platform/build-config'
import type {Tabs} from './types'

/** What a tab has stored may reach the others later than its lock does. By then they have it. */
const SPREADING_MS = 1000

/** Where this tab has its turn: the last of its work there. */
const turns = new Map<string, Promise<unknown>>()

const spread = () => new Promise(done => setTimeout(done, SPREADING_MS))

// Pages from an address without encryption have no locks.
const locks = () => globalThis.navigator?.locks as LockManager | undefined
const lockOf = (name: string) => `${buildConfig.BUILD_PROFILE}/${name}`

/** Begins once no other tab has it, and ends when there has been nothing to do for a while. */
function takeTurn(name: string) {
  const manager = locks()
  if (!manager) return Promise.resolve()
  return new Promise<void>(begin => {
    const turn = async () => {
      begin()
      let last
      do {
        last = turns.get(name)
        await last
        await spread()
      } while (last !== turns.get(name))
      turns.delete(name)
    }
    manager.request(lockOf(name), turn).catch(begin)
  })
}

export const tabs: Tabs = {
  oneAtATime(name, work) {
    const done = (turns.get(name) ?? takeTurn(name)).then(work)
    turns.set(
      name,
      done.catch(() => {}),
    )
    return done
  },
  holdOff(name, until) {
    const held = async () => {
      if (await until) await spread()
    }
    locks()
      ?.request(lockOf(name), {mode: 'shared'}, held)
      .catch(() => {})
  },
  startAfresh: () => globalThis.location.reload(),
}
