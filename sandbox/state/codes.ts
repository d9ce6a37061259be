import {randomBytes, randomInt} from 'node:crypto'
import {Refusal} from '../http/answers.ts'
import type {World} from './World.ts'

const MINUTE = 60_000
const CODES_IN_TEN_MINUTES = 5
const TRIES = 5

/** Sends a one-time code, and gives the id that it is checked under. */
export function sendCode({users, deliver}: World, recipient: string, length = 6): string {
  const recent = users.all('code', recipient).filter(({sentAt}) => sentAt > Date.now() - 10 * MINUTE)
  if (recent.length >= CODES_IN_TEN_MINUTES) throw new Refusal(429, 'Too many codes were sent there')
  const code = String(randomInt(10 ** length)).padStart(length, '0')
  const otpId = randomBytes(8).toString('hex')
  users.add('code', recipient, {recipient, code, otpId, sentAt: Date.now(), wrongTries: 0})
  deliver(recipient, 'Your one-time code', code)
  return otpId
}

type Judgement = 'SUCCESS' | 'FAILURE' | 'EXPIRED'

/** How the services judge a code. Whoever keeps guessing is refused. */
export function judgeCode({users, switches}: World, otpId: string, typed: string): Judgement {
  const sent = users.all('code').find(code => code.otpId === otpId)
  if (!sent) return 'FAILURE'
  if (sent.wrongTries >= TRIES) throw new Refusal(429, 'Too many wrong codes were tried')
  if (switches.settings.expiredCodes || sent.sentAt < Date.now() - 5 * MINUTE) return 'EXPIRED'
  if (sent.code === typed) return 'SUCCESS'
  users.change(sent, {wrongTries: sent.wrongTries + 1})
  return 'FAILURE'
}

/** How the services judge a code that is to prove that the address is the caller's. It does so once. */
export function redeemCode(world: World, otpId: string, typed: string, recipient?: string): Judgement {
  const sent = world.users.all('code', recipient).find(code => code.otpId === otpId)
  if (!sent) return 'FAILURE'
  const judgement = judgeCode(world, otpId, typed)
  if (judgement === 'SUCCESS') world.users.remove(sent.id)
  return judgement
}
