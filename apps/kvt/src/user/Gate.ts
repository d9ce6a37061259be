import type {Source, Target} from '@kvt/analytics/vocabulary'

/** What somebody presses that only works for people whose address is known. */
export type LeadType = 'call' | 'sms' | 'whatsApp' | 'whatsApp2' | 'enquiry' | 'reportListing'

export interface Purpose {
  /** Absent where people sign in of their own accord. */
  triggerPoint?: LeadType
  /** Whoever is contacted is an agent, and no developer. */
  isListerAgent?: boolean
  /** Where it was pressed, as events name it. */
  source: Source
  /** The form that asks for an address there, unless it is the one for enquiries. */
  form?: Source
  target?: Target
  /** Where a guest says they can be reached. */
  email?: string
  /** It goes on by itself, without a word in between. */
  autoRedirection?: boolean
}

/** How somebody signed in. */
export type SignInMethod = 'otp' | 'password' | 'apple' | 'google' | 'facebook'

/**
 * The way to the pages where people sign in, and back. Who asks waits for one answer, which comes when those pages have closed, however they
 * closed: how somebody signed in, or nothing.
 */
export class Gate {
  purpose: Purpose = {source: 'meLogin'}
  private method?: SignInMethod
  private lastPress?: object
  private isEntered = false
  private answer?: (method?: SignInMethod) => void
  private closePages?: () => void

  /** Of several presses the last one counts. What comes back tells whether it still is. */
  press() {
    const press = (this.lastPress = {})
    return () => press === this.lastPress
  }

  open(purpose: Purpose): Promise<SignInMethod | undefined> {
    this.leave()
    this.close()
    this.isEntered = false
    this.purpose = purpose
    return new Promise(resolve => (this.answer = resolve))
  }

  /** Somebody is signed in; what they wanted goes on once the pages have closed. */
  pass(method: SignInMethod) {
    this.method = method
  }

  /** Of the pages, as they open. What they get back ends their own visit, and none that began while they were leaving the screen. */
  enter(closePages?: () => void) {
    const {answer} = this
    this.closePages = closePages
    this.isEntered = true
    return () => {
      if (answer === this.answer) this.close()
    }
  }

  /** Closes the pages that somebody waits for: what they show and ask for counts in this visit alone. */
  leave() {
    if (this.answer && this.isEntered) this.closePages?.()
  }

  /** Somebody is back where they pressed. Where the pages never came, nobody else would say so. */
  readonly turnBack = () => {
    if (!this.isEntered) this.close()
  }

  close() {
    this.answer?.(this.method)
    this.answer = undefined
    this.method = undefined
    this.purpose = {source: 'meLogin'}
  }
}
