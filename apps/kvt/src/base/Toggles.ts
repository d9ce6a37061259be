import {makeObservable, observableRef, runInAction} from 'mobx'
import {once} from '@/core/async/once'
import {receivedOr} from '@/core/config/readRemoteValue'
import {Members} from '@/core/store/Members'
import {useStore} from '@/core/store/useStore'
import {graphql} from './graphql'

const TOGGLES = 'query { remoteToggle { featureFlag { transactionData } } }'

interface FeatureFlag {
  /** The service has past sales. */
  transactionData: boolean
  lsotEnabled?: boolean
  /** Since when a township is also looked for by its words. */
  searchTownshipWithFreeTextDateTime?: string
  v5PlatformSearchEnabled?: boolean
  roomFilterEnabled?: boolean
}

/** Switches of the data service and of remote configuration. Each is off until it is known to be on. */
export class Toggles {
  featureFlag: FeatureFlag = {transactionData: false}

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
    const [lsotEnabled, searchTownshipWithFreeTextDateTime, v5PlatformSearchEnabled, roomFilterEnabled] = await Promise.all([
      receivedOr('lsotEnabled', true),
      receivedOr('searchTownshipWithFreeTextDateTime', ''),
      receivedOr('v5PlatformSearchEnabled', true),
      receivedOr('roomFilterEnabled', false),
    ])
    this.add({lsotEnabled, searchTownshipWithFreeTextDateTime, v5PlatformSearchEnabled, roomFilterEnabled})
  }

  private add(flags: Partial<FeatureFlag>) {
    runInAction(() => (this.featureFlag = {...this.featureFlag, ...flags}))
  }
}

export const toggleMembers = new Members().with({toggles: () => new Toggles()})

/** Whoever reads them is an `observer`. */
export const useToggles = () => useStore(toggleMembers).toggles.featureFlag
