import {makeAutoObservable, observableRef} from 'mobx'
import {failureTexts} from '@/core/result-views/failureTexts'

export interface Message {
  title: string
  text: string
  /** Nobody has to do anything about it. */
  isSuccess?: boolean
}

/** What has to be read whichever page is open by now. The last one counts; the app's root shows it. */
class Messages {
  shown?: Message = undefined

  constructor() {
    makeAutoObservable(this, {shown: observableRef}, {autoBind: true})
  }

  show(title: string, text: string) {
    this.shown = {title, text}
  }

  succeed(title: string, text: string) {
    this.shown = {title, text, isSuccess: true}
  }

  close() {
    this.shown = undefined
  }
}

export const messages = new Messages()

/** For what somebody has opened and whose code doesn't come. */
export function sayOffline() {
  const {title, connection} = failureTexts()
  messages.show(title, connection)
}
