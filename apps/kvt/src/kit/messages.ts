import {makeAutoObservable, observableRef} from 'mobx'

interface Message {
  title: string
  text: string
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

  close() {
    this.shown = undefined
  }
}

export const messages = new Messages()
