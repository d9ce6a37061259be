import {FEATURE_CONSTANT_DEFAULT, type RoomRentalVariant, type SrpFdlSlot1Variant, StatsigExperiment} from '@/core/config/remoteConfig'
import {captureException} from '@/core/report/captureException'
import {buildConfig} from '@/platform/build-config'
import {experiments} from '@/platform/remote-config/experiments'
import type {AppStore} from '@zv/base/store/AppStore'
import {readFeatureData} from './featureData'
import './SplashViewModel'

/** Gives the screens the remote switches that the device received last. */
export async function loadFeatures({splashViewModel, developerOptionsModel}: AppStore) {
  splashViewModel.startFeatureLoading()
  try {
    splashViewModel.setFeatureData(await readFeatureData())
    if (developerOptionsModel.registered) splashViewModel.setExperiments(developerOptionsModel)
    else if (splashViewModel.isStatsigEnabled) splashViewModel.setExperiments(assignedGroups())
    splashViewModel.endFeatureLoading()
  } catch (error) {
    captureException(error)
    splashViewModel.endFeatureLoading(error)
  }
}

function assignedGroups() {
  const {RoomRentalVariant: rooms, SrpFdlSlot1Variant: slot} = StatsigExperiment
  const defaults = FEATURE_CONSTANT_DEFAULT[buildConfig.COUNTRY]
  return {
    roomRentalVariant: (experiments.getExperiment(rooms).groupName as RoomRentalVariant) ?? defaults[rooms],
    srpFdlSlot1Variant: (experiments.getExperiment(slot).groupName as SrpFdlSlot1Variant) ?? defaults[slot],
  }
}
