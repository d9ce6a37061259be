import {ServiceRefusal} from './Asker.ts'

/** One of the service's own words, or nothing where none is sent. */
export function known<Word extends string>(words: readonly Word[], sent: string | null | undefined, name: string): Word | undefined {
  if (!sent) return undefined
  if (!words.includes(sent as Word)) throw new ServiceRefusal(400, `"${name}" is "${sent}"; expected one of ${words.join(', ')}`)
  return sent as Word
}
