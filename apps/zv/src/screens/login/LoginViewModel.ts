import {makeAutoObservable} from 'mobx'
import {buildConfig} from '@/platform/build-config'
import type {Consent} from '@zv/base/account/Consent'

/** What a new user has ticked is still ticked when they come back for another address. */
export class LoginViewModel {
  selectedConsents: readonly Consent[] = []
  readonly isVerifyEmailTnCAvailable = buildConfig.COUNTRY === 'th'

  constructor() {
    makeAutoObservable(this, {isVerifyEmailTnCAvailable: false}, {autoBind: true})
  }

  toggleConsent(consent: Consent) {
    const isSelected = this.selectedConsents.includes(consent)
    this.selectedConsents = isSelected ? this.selectedConsents.filter(other => other !== consent) : [...this.selectedConsents, consent]
  }

  clearModel() {
    this.selectedConsents = []
  }
}
