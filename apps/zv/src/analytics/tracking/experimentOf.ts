/*
 * Collects the user's experiment groups from the app state.
 */
import {StatsigExperiment} from '@/core/config/remoteConfig'
import type {AppState} from '@/core/older/AppState'
import type {Experiment} from '../mapping/processExperimentValue'

/** Experiments run in Singapore only. */
export function experimentOf({country, data, srpFdlSlot1Variant}: AppState): Experiment | undefined {
  if (country !== 'sg') return undefined
  // A group may be undefined here; processExperimentValue leaves such entries out of its text.
  return {[StatsigExperiment.RoomRentalVariant]: data.roomRentalVariant, [StatsigExperiment.SrpFdlSlot1Variant]: srpFdlSlot1Variant}
}
