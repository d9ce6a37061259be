import {makeAutoObservable, reaction} from 'mobx'
import type {Environment} from '@/core/config/Environment'
import {RoomRentalVariant, SrpFdlSlot1Variant} from '@/core/config/remoteConfig'
import {persist} from '@/core/older/persist'
import {buildConfig} from '@/platform/build-config'

/** What the developer options screen sets. */
export interface DeveloperOptions {
  environment: Environment
  mockNetwork: boolean
  showsClustersBounds: boolean
  featureGroup: string
  roomRentalVariant: RoomRentalVariant
  srpFdlSlot1Variant: SrpFdlSlot1Variant
}

function initialData(): DeveloperOptions & {registered: boolean} {
  const isInternal = buildConfig.FLAVOR === 'internal'
  return {
    environment: isInternal ? 'Staging' : 'Production',
    registered: isInternal,
    mockNetwork: false,
    showsClustersBounds: false,
    featureGroup: '',
    roomRentalVariant: RoomRentalVariant.Control,
    srpFdlSlot1Variant: SrpFdlSlot1Variant.Control,
  }
}

/** Settings for the people who build the app. They outlive a restart, which applies them. */
export class DeveloperOptionsModel {
  data = initialData()
  readonly defaultEnvironment = this.data.environment
  /** Ends the watch that returns to the defaults when the options are switched off. */
  readonly unregisteredHandler: () => void
  private readonly persisted = persist<DeveloperOptionsModel>(this, 'developer-options', ['data'])

  constructor() {
    makeAutoObservable<this, 'persisted'>(this, {
      defaultEnvironment: false,
      unregisteredHandler: false,
      persisted: false,
      hydrateStore: false,
    })
    this.unregisteredHandler = reaction(
      () => this.registered,
      registered => {
        if (!registered) this.resetSelection()
      },
    )
  }

  hydrateStore() {
    return this.persisted.hydrateStore()
  }

  get environment() {
    return this.data.environment
  }
  get registered() {
    return this.data.registered
  }
  get mockNetwork() {
    return this.data.mockNetwork
  }
  get showsClustersBounds() {
    return this.data.showsClustersBounds
  }
  get featureGroup() {
    return this.data.featureGroup
  }
  get roomRentalVariant() {
    return this.data.roomRentalVariant
  }
  get srpFdlSlot1Variant() {
    return this.data.srpFdlSlot1Variant
  }

  select(options: DeveloperOptions) {
    Object.assign(this.data, options)
  }

  resetSelection() {
    this.data.environment = this.defaultEnvironment
    this.data.mockNetwork = false
  }
}
