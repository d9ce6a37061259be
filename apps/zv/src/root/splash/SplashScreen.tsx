/*
 * Does the chores of an app start from one component, which draws nothing but a campaign's picture
 * while there is one. Its effects run in the order written: the first screen is reported as up,
 * and what waits for afterFirstScreen (further data, experiments, metrics) follows. The checks for
 * a campaign and for an outdated app don't wait. Blocked requests reach it as cloudFlareRayId in
 * the store's splashViewModel.
 */
import {observer} from 'mobx-react-lite'
import {lazy, Suspense, useEffect, useRef, useState} from 'react'
import {MOST_LISTED} from '@/core/api/marketplace-bff/shortlistLimit'
import {shortlistedListings} from '@/core/change-streams/changeStreams'
import {installationId} from '@/core/config/installationId'
import {readRemoteValue} from '@/core/config/readRemoteValue'
import {remoteValues} from '@/core/config/remoteConfig'
import {afterFirstScreen, firstScreenIsUp} from '@/core/first-screen/firstScreen'
import {captureException} from '@/core/report/captureException'
import type {StoreWith} from '@/core/store/Members'
import {appInfo} from '@/platform/app-info'
import {buildConfig} from '@/platform/build-config'
import {AppMetricsModule} from '@/platform/metrics'
import {experiments} from '@/platform/remote-config/experiments'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useStore} from '@zv/base/hooks/useStore'
import {isOutdated} from './isOutdated'
import {openBotProtectionPage} from './openBotProtectionPage'
import {splashMembers} from './SplashViewModel'

/**
 * lazy wants a default export and CampaignSplash is a named one. Its code is fetched when it is
 * first rendered, so a start without a campaign goes without it.
 */
const CampaignSplash = lazy(async () => ({default: (await import('./CampaignSplash')).CampaignSplash}))

/** Requests that are blocked so soon after one another are one block to people. */
const BLOCK_MS = 10 * 60_000

/** What a start has to say to the user, over the first screen; and what it still has to do once that screen is up. */
export const SplashScreen = observer(() => {
  const store = useStore(splashMembers)
  const dialog = useAlertDialog()
  const [hasCampaign, setHasCampaign] = useState(false)
  // Read while rendering, so that observer notices a new id and the effect below runs again.
  const {cloudFlareRayId} = store.splashViewModel

  // With -Infinity the first block is never taken for a known one.
  const blockedAt = useRef(-Infinity)
  useEffect(() => {
    if (!cloudFlareRayId) return
    // Each new block restarts the ten minutes: of blocks at minutes 0, 8 and 16 the first alone
    // opens the page, and one at 27 opens it again.
    const isKnown = Date.now() - blockedAt.current < BLOCK_MS
    blockedAt.current = Date.now()
    // Whoever has read it goes on with what isn't blocked.
    if (!isKnown) openBotProtectionPage(cloudFlareRayId)
  }, [cloudFlareRayId])

  const {trackAppLoad} = useAnalytics()

  useEffect(() => {
    // Stands before firstScreenIsUp because that call releases the waiting work, the sending of
    // metrics included.
    void AppMetricsModule.addMetric('jsSplashDismiss', Math.round(performance.now() - AppMetricsModule.began))
    firstScreenIsUp()
  }, [])

  useEffect(() => {
    // Each job fails on its own: the error is reported and the others go on.
    const guarded = (work: Promise<unknown>) => void work.catch(error => captureException(error))
    guarded(hasCampaignNow().then(setHasCampaign))
    guarded(isTooOld().then(async tooOld => tooOld && (await import('./askForUpdate')).askForUpdate(dialog)))
    guarded(afterFirstScreen().then(() => prepareFurtherScreens(store)))
    if (store.splashViewModel.isStatsigEnabled) guarded(afterFirstScreen().then(joinExperiments))
  }, [store, dialog])

  useEffect(() => {
    void afterFirstScreen().then(() => {
      if (store.splashViewModel.wasMetricsSubmitted) return
      store.splashViewModel.submitMetrics()
      trackAppLoad({metrics: Object.fromEntries(AppMetricsModule.recorded.map(({name, milliseconds}) => [name, milliseconds]))})
    })
  }, [store, trackAppLoad])

  if (!hasCampaign) return null
  return (
    <Suspense>
      <CampaignSplash />
    </Suspense>
  )
})

async function hasCampaignNow() {
  // If either date is missing or empty the answer is false, and the code that compares them isn't
  // loaded.
  const [startDate, endDate] = [await readRemoteValue(remoteValues.splashStart), await readRemoteValue(remoteValues.splashEnd)]
  return Boolean(startDate && endDate) && (await import('./isSplashScreenConfigured')).isSplashScreenConfigured({startDate, endDate})
}

async function isTooOld() {
  const {minAppVersion, minBuildNumber} = remoteValues
  return isOutdated(appInfo, {version: await readRemoteValue(minAppVersion), buildNumber: await readRemoteValue(minBuildNumber)})
}

async function prepareFurtherScreens(store: StoreWith<typeof splashMembers>) {
  store.splashViewModel.updateVeravAriduState()
  // Subscribed before the awaits below, so that a failed load of reference data doesn't cost the
  // further hearts.
  shortlistedListings.subscribe(({size}) => {
    if (size >= MOST_LISTED) void fetchFurtherHearts(store)
  })
  const {referenceDataMembers} = await import('@zv/base/store/referenceDataMembers')
  await referenceDataMembers.of(store).referenceDataService.loadReferenceData()
}

/** The repository does so once it is there. A page that a link has opened doesn't need it otherwise. */
async function fetchFurtherHearts(store: StoreWith<typeof splashMembers>) {
  const {markMembers} = await import('@zv/actions/marks/markMembers')
  // Reading shortListRepository is the purpose here; the caller drops the value.
  return markMembers.of(store).shortListRepository
}

/** Groups hold for a whole run: these are for the next one. */
function joinExperiments() {
  // userID is the installation's id and not an account's, so a login doesn't change it.
  return experiments.fetchAndActivate({userID: installationId(), country: buildConfig.COUNTRY.toUpperCase(), platform: 'android'})
}
