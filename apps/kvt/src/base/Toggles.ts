import {makeObservable, observableRef, runInAction} from 'mobx'
import {once} from '@/core/async/once'
import {receivedOr} from '@/core/config/readRemoteValue'
import {Members} from '@/core/store/Members'
import {useStore} from '@/core/store/useStore'
import {graphql} from './graphql'

const TOGGLES = 'query { remoteToggle { featureFlag { transactionData } } }'

/** Those of remote configuration, by key, as they stand until it tells another value. */
export const remoteToggles = {
  /** Places go by the newer ids. */
  lsotEnabled: true,
  /** Until when a township is also looked for by its words. */
  searchTownshipWithFreeTextDateTime: '',
  roomFilterEnabled: false,
}
type RemoteToggles = typeof remoteToggles

/** For those who can wait for it. */
export const readToggle = <Key extends keyof RemoteToggles>(key: Key) => receivedOr<RemoteToggles[Key]>(key, remoteToggles[key])

interface FeatureFlag extends RemoteToggles {
  /** The service has past sales. */
  transactionData: boolean
}

/** Switches of the data service and of remote configuration. Past sales are off until the service says that it has them. */
export class Toggles {
  featureFlag: FeatureFlag = {...remoteToggles, transactionData: false}

  constructor() {
    makeObservable(this, {featureFlag: observableRef})
    void this.readConfiguration()
    void this.askService().catch(() => {})
  }

  /** Whoever needs to know waits for it. After a failure, as at a start without a connection, the next one has it asked again. */
  readonly askService = once(async () => {
    const {remoteToggle} = await graphql<{remoteToggle: {featureFlag: {transactionData: boolean}}}>(TOGGLES)
    this.add({transactionData: remoteToggle.featureFlag.transactionData})
  })

  private async readConfiguration() {
    const keys = Object.keys(remoteToggles) as (keyof RemoteToggles)[]
    this.add(Object.fromEntries(await Promise.all(keys.map(async key => [key, await readToggle(key)]))))
  }

  private add(flags: Partial<FeatureFlag>) {
    runInAction(() => (this.featureFlag = {...this.featureFlag, ...flags}))
  }
}

export const toggleMembers = new Members().with({toggles: () => new Toggles()})

/** Whoever reads them is an `observer`. */
export const useToggles = () => useStore(toggleMembers).toggles.featureFlag
