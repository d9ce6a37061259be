import {makeAutoObservable} from 'mobx'
import {parseJson} from '@/core/storage/parseJson'
import {Members} from '@/core/store/Members'
import {asyncStorage} from '@/platform/async-storage'

const WELCOME = '@storage:isWelcomeShown'
const ONBOARDING = '@storage:onBoarding:version'

/** Of the introduction that new slides were last added to; 1 was the first. */
export const CURRENT_VERSION = 2

/** What the app has introduced on this device. */
export class FirstSteps {
  /** The welcome page has been there, and is closed. */
  isWelcomed = parseJson(asyncStorage.getItemNow(WELCOME)) === true
  /** Of the introduction that somebody has read last; 0 before the first. */
  version = Number(parseJson(asyncStorage.getItemNow(ONBOARDING))) || 0

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true})
  }

  /** There is nothing new to read. */
  get isIntroduced() {
    return this.version === CURRENT_VERSION
  }

  /** Whoever starts the app anew while the page is open doesn't get it again. */
  showWelcome() {
    keep(WELCOME, true)
  }

  closeWelcome() {
    this.isWelcomed = true
  }

  /** Also on a device that has no room to remember it. */
  passOnboarding() {
    this.version = CURRENT_VERSION
    keep(ONBOARDING, CURRENT_VERSION)
  }
}

const keep = (key: string, value: unknown) => void asyncStorage.setItem(key, JSON.stringify(value)).catch(() => {})

export const welcomeMembers = new Members().with({firstSteps: () => new FirstSteps()})
