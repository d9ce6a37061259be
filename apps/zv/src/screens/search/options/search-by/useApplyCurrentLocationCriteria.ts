/*
 * Turns the user's position into a place to search, with the permission request in front.
 * applyLocation wraps its work in guardLocationPermission, which either runs it or shows an alert
 * that explains the refusal. The caller supplies the function that finds the position and gets the
 * outcome through a callback.
 */
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import type {Result} from '@/core/older/network/OlderResult'
import {openSettings, PermissionType, requestPermission} from '@/platform/permissions'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useLocale} from '@zv/base/hooks/useLocale'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import type {CurrentLocation} from '@zv/listings/maps/MapsRemoteRepository'

/** Searches around the user, who is asked first. */
export function useApplyCurrentLocationCriteria() {
  const {t} = useLocale()
  const {goToSettings, noThanks} = useAutomationTest().searchOptions
  const alert = useAlertDialog()

  function showLocationPermissionAlert() {
    // The dialog is dismissed first, so it isn't still open when the user comes back from the
    // settings.
    const openAndDismiss = () => {
      alert.dismiss()
      void openSettings?.()
    }
    // Shared by the button that declines and by the lone OK button shown where openSettings is
    // absent, so both carry the same automation id.
    const close = {id: noThanks, onPress: alert.dismiss}
    alert.show({
      title: t('location_permission_alert_title'),
      message: t('location_permission_alert_description'),
      buttonList: openSettings
        ? [
            {title: t('no_thanks'), ...close},
            {title: t('go_to_settings'), id: goToSettings, onPress: openAndDismiss},
          ]
        : [{title: t('ok'), ...close}],
    })
  }

  // Waits for onGranted, so the promise settles after the guarded work is done. After a refusal it
  // settles without having called onGranted.
  async function guardLocationPermission(onGranted: () => void | Promise<void>) {
    if (await requestPermission(PermissionType.Location)) await onGranted()
    else showLocationPermissionAlert()
  }

  /** Hands over the place where the user is, or nothing when it can't be found or lies outside the market. */
  const applyLocation = (
    getCurrentLocation: () => Promise<Result<CurrentLocation>>,
    onAnswer: (place?: AutoSuggestionItem, isOutside?: boolean) => void,
  ) =>
    guardLocationPermission(async () => {
      // onAnswer gets one of three answers: nothing at all after a failure, no place but true when
      // outside, or the place alone.
      const result = await getCurrentLocation()
      if (!result.isSuccessful) return onAnswer()
      const {address, latitude, longitude, isOutside} = result.data
      if (isOutside) return onAnswer(undefined, true)
      onAnswer(AutoSuggestionItem.fromLocation(address, latitude, longitude, false, true))
    })

  return {guardLocationPermission, applyLocation}
}
