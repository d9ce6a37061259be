import {tabs} from '@/platform/browser-tabs'

/** What hangs for so long went out on a line that was dead, if a service has been heard since. */
const HANGS_MS = 5000
const SINCE_MS = 1000
/** So long at the most others wait for an answer: tabs of the browser, and a renewal that was refused. */
const LONGEST_MS = 10_000

interface Question {
  askedAt: number
  answer: Promise<unknown>
  giveUp: () => void
}

interface Following {
  /** Whether the login is another one by now. */
  hasRenewed: () => boolean
  /** Of a change nobody knows whether it was made. */
  canBeRepeated: boolean
}

/** The line has died under a question, which can be asked again. */
export class LostAnswerError extends Error {
  override readonly name = 'LostAnswerError'
}

const pause = (milliseconds: number) => new Promise<void>(resolve => setTimeout(resolve, milliseconds))
const open = new Set<Question>()
/** With those that were given up. */
const answers = new Set<Promise<unknown>>()
let heardAt = 0

const isLost = ({askedAt}: Question) => Date.now() - askedAt >= HANGS_MS && heardAt - askedAt >= SINCE_MS

/** Answers on their way that may bring a new login: until they are here, the refresh token may be spent. */
export const renewingAnswers = {
  follow<Answer>(answer: Promise<Answer>, {hasRenewed, canBeRepeated}: Following): Promise<Answer> {
    return new Promise((resolve, reject) => {
      const askedAt = Date.now()
      let release!: (hasRenewed: boolean) => void
      tabs.holdOff('login', new Promise(done => (release = done)))
      const patience = setTimeout(() => release(false), LONGEST_MS)
      const question = {askedAt, answer, giveUp: () => close(new LostAnswerError())}
      function close(loss?: LostAnswerError) {
        open.delete(question)
        clearTimeout(patience)
        release(hasRenewed())
        if (loss && canBeRepeated) reject(loss)
      }
      open.add(question)
      answers.add(answer)
      answer
        .then(renewingAnswers.hear)
        .catch(() => {})
        .finally(() => {
          answers.delete(answer)
          close()
        })
      answer.then(resolve, reject)
    })
  },

  /** A service has answered: there is a line. */
  hear() {
    heardAt = Date.now()
  },

  /** Once those that are open now are here, or lost. */
  async settled() {
    const awaited = [...open]
    for (;;) {
      for (const question of awaited) if (open.has(question) && isLost(question)) question.giveUp()
      if (!awaited.some(question => open.has(question))) return
      await Promise.race([Promise.allSettled(awaited.map(({answer}) => answer)), pause(250)])
    }
  },

  /** Once even those that were given up have come, or nobody can wait any longer. */
  ended: () => Promise.race([Promise.allSettled(answers), pause(LONGEST_MS)]),
}
