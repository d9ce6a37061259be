import {filter, type Observable, take} from 'rxjs'
import {login} from '@/core/account/login'
import {enquirySubject} from '@/core/change-streams/changeStreams'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {askAgain} from '@/core/network/askAgain'
import {captureException} from '@/core/report/captureException'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import {tabs} from '@/platform/browser-tabs'
import {connectivity} from '@/platform/connectivity'

const ENTRY = '@storage:waitingLeads'

interface WaitingLead {
  service: string
  /** Who got in touch. */
  user?: string
  lead: object
}

/** Earlier versions kept Kelmora's alone, just as they are sent. */
const lifted = (entry: WaitingLead | object): WaitingLead =>
  'service' in entry ? entry : {service: 'kelmora', user: login.owner(), lead: entry}

function waiting(): WaitingLead[] {
  const kept = parseJson(asyncStorage.getItemNow(ENTRY))
  return Array.isArray(kept) ? kept.filter(entry => typeof entry === 'object' && entry).map(lifted) : []
}

/** Other tabs of the browser have leads here, too. */
const change = (by: (leads: WaitingLead[]) => WaitingLead[]) =>
  tabs.oneAtATime('leads', async () => {
    const leads = by(waiting())
    await (leads.length ? asyncStorage.setItem(ENTRY, JSON.stringify(leads)) : asyncStorage.removeItem(ENTRY))
  })

/** A service that is told of who has got in touch with whom. It can't tell a repeated lead from a second contact. */
export class LeadService<Lead extends object> {
  private isWaiting = false
  private tries = 0

  /** What waits for it on the device is kept under its name. */
  constructor(
    private readonly name: string,
    private readonly send: (lead: Lead) => Promise<unknown>,
    /** Who looks after it, for reports. */
    private readonly tags?: Record<string, string>,
  ) {}

  /** Of a contact that has happened already. What the service surely hasn't taken it hears of later, also in a later run. */
  async tell(lead: Lead): Promise<void> {
    const contact = {service: this.name, user: login.owner(), lead}
    await change(leads => [...leads, contact])
    await this.tellWaiting()
  }

  /** One after the other, for as long as the service takes them. */
  async tellWaiting(): Promise<void> {
    while (waiting().some(this.isMine)) {
      if (!login.tokens() && login.owner()) return this.goOnAfter(login.observe().pipe(filter(Boolean)))
      if ((await connectivity.fetch()).isConnected === false) return this.tellLater()
      const contact = await this.takeNext()
      // Whoever signs out takes theirs along, but not every way to sign in begins with that.
      if (!contact || contact.user !== login.owner()) continue
      try {
        await this.send(contact.lead as Lead)
        this.tries = 0
        enquirySubject.next()
      } catch (error) {
        if (outcomeOf(error) === 'untaken') {
          // Nothing of somebody who has signed out meanwhile comes back to the device.
          await change(leads => (contact.user === login.owner() ? [contact, ...leads] : leads))
          return this.tellLater()
        }
        captureException(error, {extras: {service: this.name, umstId: contact.user}, tags: this.tags})
      }
    }
  }

  /** It is off the device before it leaves, whatever comes of it: better a contact too few than one that nobody made. */
  private async takeNext() {
    let next: WaitingLead | undefined
    await change(leads => {
      next = leads.find(this.isMine)
      return leads.filter(lead => lead !== next)
    })
    return next
  }

  private readonly isMine = ({service}: WaitingLead) => service === this.name

  private tellLater() {
    this.goOnAfter(askAgain(++this.tries))
  }

  private goOnAfter(occasion: Observable<unknown>) {
    if (this.isWaiting) return
    this.isWaiting = true
    occasion.pipe(take(1)).subscribe(() => {
      this.isWaiting = false
      void this.tellWaiting()
    })
  }
}
