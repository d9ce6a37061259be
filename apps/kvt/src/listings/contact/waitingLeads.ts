import type {Subscription} from 'rxjs'
import {failureKindOf} from '@/core/loading/failureKindOf'
import {reconnected} from '@/core/network/reconnected'
import {captureException} from '@/core/report/captureException'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import {type LeadRequest, sendRequest} from './leadRequest'

const KEY = '@storage:waitingLeads'

const waiting = () => (parseJson(asyncStorage.getItemNow(KEY)) ?? []) as LeadRequest[]

const keep = (leads: LeadRequest[]) => (leads.length ? asyncStorage.setItem(KEY, JSON.stringify(leads)) : asyncStorage.removeItem(KEY))

let following: Subscription | undefined
const followConnection = () => (following ??= reconnected.subscribe(() => void sendWaitingLeads()))

let leaving: Promise<void> | undefined

/** Of a contact that has happened already: without a connection the service hears of it once there is one again, also after a restart. */
export async function sendOrKeep(request: LeadRequest): Promise<void> {
  try {
    await sendRequest(request)
  } catch (error) {
    if (failureKindOf(error) !== 'offline') throw error
    await keep([...waiting(), request])
    followConnection()
  }
}

/** One after the other, and each once. What the service refuses is given up; whoever signs out takes theirs along. */
export const sendWaitingLeads = () => (leaving ??= leave().finally(() => (leaving = undefined)))

async function leave() {
  for (let [lead] = waiting(); lead; [lead] = waiting()) {
    try {
      await sendRequest(lead)
    } catch (error) {
      if (failureKindOf(error) === 'offline') return void followConnection()
      captureException(error)
    }
    const [first, ...others] = waiting()
    // Somebody else's, if its user has left meanwhile.
    if (JSON.stringify(first) === JSON.stringify(lead)) await keep(others)
  }
}
