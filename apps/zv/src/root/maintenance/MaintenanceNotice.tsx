/*
 * Draws the full-screen notice that lies over the app during maintenance, and takes over the
 * hardware back button while it is mounted. In developer builds it also offers a way out to the
 * developer options.
 */
import {useEffect} from 'react'
import {BackHandler, StyleSheet} from 'react-native'
import {maintenanceScreen} from '@/core/automation/tables/account'
import {isDeveloperBuild} from '@/core/developer/isDeveloperBuild'
import {onHardwareBack} from '@/core/navigation/history/hardwareBack'
import {Button} from '@/design-system/button/Button'
import {useLocale} from '@zv/base/hooks/useLocale'
import {EmptyPage} from '@zv/kit/display/empty-state/EmptyPage'
import {ServerErrorImage} from '@zv/kit/images/images'
import {openDeveloperOptions} from '../developer/openDeveloperOptions'

export function MaintenanceNotice({onLeave}: {onLeave: () => void}) {
  const {t} = useLocale()
  // Pages that nobody sees would answer it.
  useEffect(
    () =>
      onHardwareBack(() => {
        // With nothing to go back to, a press leaves the app. The true reports the press as dealt
        // with, so that the covered pages don't get it.
        BackHandler.exitApp()
        return true
      }),
    [],
  )
  // The notice is taken away first, since the options open in the app that it covers.
  function leave() {
    onLeave()
    openDeveloperOptions()
  }
  return (
    <EmptyPage
      id={maintenanceScreen.container}
      imageSource={ServerErrorImage}
      title={t('site_maintenance_title')}
      body={t('site_maintenance_description')}
      style={StyleSheet.absoluteFill}
    >
      {isDeveloperBuild && (
        <Button type="tertiary" onPress={leave}>
          <Button.Text>{t('developer_options')}</Button.Text>
        </Button>
      )}
    </EmptyPage>
  )
}
