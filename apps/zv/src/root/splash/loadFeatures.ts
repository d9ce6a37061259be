/*
 * Reads the remote switches, hands them to the splash view model for the app state, and then
 * settles the experiment variants. Registered developer options take precedence over the groups
 * that the experiment service assigned, and those count only where experiments are enabled.
 * Loading ends on success and on failure alike, so the waiting screens are released either way.
 */
import {readRemoteSwitches} from '@/core/config/readRemoteValue'
import {RoomRentalVariant, SrpFdlSlot1Variant, StatsigExperiment} from '@/core/config/remoteConfig'
import {captureException} from '@/core/report/captureException'
import {experiments} from '@/platform/remote-config/experiments'
import type {AppStore} from '@zv/base/store/AppStore'
import {splashMembers} from './SplashViewModel'

/** Gives the screens the remote switches that the device received last. */
export async function loadFeatures(store: AppStore) {
  const {splashViewModel, developerOptionsModel} = splashMembers.of(store)
  splashViewModel.startFeatureLoading()
  try {
    splashViewModel.setFeatureData(await readRemoteSwitches())
    if (developerOptionsModel.registered) splashViewModel.setExperiments(developerOptionsModel)
    else if (splashViewModel.isStatsigEnabled) splashViewModel.setExperiments(assignedGroups())
    splashViewModel.endFeatureLoading()
  } catch (error) {
    captureException(error)
    splashViewModel.endFeatureLoading(error)
  }
}

function assignedGroups() {
  // A missing group name falls back to Control below.
  const groupIn = (name: keyof typeof StatsigExperiment) => experiments.getExperiment(StatsigExperiment[name]).groupName
  return {
    roomRentalVariant: (groupIn('RoomRentalVariant') as RoomRentalVariant) ?? RoomRentalVariant.Control,
    srpFdlSlot1Variant: (groupIn('SrpFdlSlot1Variant') as SrpFdlSlot1Variant) ?? SrpFdlSlot1Variant.Control,
  }
}
