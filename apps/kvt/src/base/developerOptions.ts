import {action, makeObservable, observableRef} from 'mobx'
import {isDeveloperBuild} from '@/core/developer/isDeveloperBuild'
import {debugMMKV} from '@/core/storage/key-value/DebugApiEnvironmentRecord'
import {parseJson} from '@/core/storage/parseJson'
import {requestLog} from '@/platform/request-log'
import {type AppConfiguration, tryConfiguration} from './appConfiguration'
import {BuildNumberChecker} from './BuildNumberChecker'

const KEY = 'KELMORA_OPTIONS'

const initial = {
  /** Somebody has pressed the version often enough. */
  registered: false,
  /** Milliseconds that every request to the data service is held back. */
  delay: 0,
  fetchLoggerEnabled: false,
  bypassedUpdate: true,
  /** Where the market's settings are to be others. */
  configuration: {} as Partial<AppConfiguration>,
}

/** Settings for the people who make the app. They stay on the device, whoever signs in or out. */
class DeveloperOptions {
  data = initial

  constructor() {
    makeObservable(this, {data: observableRef, change: action})
  }

  /** Before the first request. Other builds have no options. */
  start() {
    if (!isDeveloperBuild) return
    requestLog.install()
    this.change(parseJson(debugMMKV.getString(KEY)) ?? {})
  }

  /** Effective at once. */
  change(choice: Partial<typeof initial>) {
    this.data = {...this.data, ...choice}
    debugMMKV.set(KEY, JSON.stringify(this.data))
    requestLog.isOn = this.data.fetchLoggerEnabled
    BuildNumberChecker.skipped = this.data.bypassedUpdate
    tryConfiguration(this.data.configuration)
  }

  reset({registered}: {registered: boolean}) {
    this.change({...initial, registered})
  }
}

export const developerOptions = new DeveloperOptions()
