import {type ComponentProps, useEffect, useState, type ReactNode} from 'react'
import {Platform, StyleSheet, View} from 'react-native'
import {DeeplinkAppStore} from '@/core/app-store/DeeplinkAppStore'
import {isDeveloperBuild} from '@/core/developer/isDeveloperBuild'
import {failureKindOf} from '@/core/loading/failureKindOf'
import type {Probing} from '@/core/maintenance/checkMaintenanceSchedule'
import {useMaintenance} from '@/core/maintenance/useMaintenance'
import {TimeoutError} from '@/core/network/errors'
import {Button} from '@/design-system/button/Button'
import {HandymanWrenchOutline} from '@/design-system/icons/HandymanWrenchOutline'
import {SparkleStarsOutline} from '@/design-system/icons/SparkleStarsOutline'
import {useVandra} from '@/design-system/theme/useVandra'
import {BuildNumberChecker} from '@kvt/base/BuildNumberChecker'
import {textsFrom} from '@kvt/base/texts'
import {EmptyView} from '@kvt/kit/EmptyView'
import {searchListings} from '@kvt/listings/searchListings'
import {newSearch} from '@kvt/search/Search'

const t = textsFrom({
  force_update_title: 'Time for a new Kelmora',
  force_update_description: 'This version no longer works with our services. The new one is waiting in the store.',
  force_update_description_browser: 'This version no longer works with our services. Load the page again to get the new one.',
  update: 'Update',
  title_site_maintenance: 'Back soon',
  description_site_maintenance: 'We’re working on Kelmora right now. Please open it again later.',
  go_on: 'Go on as a developer',
})

/**
 * Stands in place of the app when it is too old to go on, or while its services are under maintenance. Nobody waits to hear that neither is
 * so.
 */
export function StartGate({children}: {children: ReactNode}) {
  const [isOutdated, setOutdated] = useState(() => !BuildNumberChecker.passed())
  useEffect(() => {
    void BuildNumberChecker.test().then(passes => setOutdated(!passes))
  }, [])
  const isUnderMaintenance = useMaintenance(serviceAnswers, probing)
  const [isLeft, setLeft] = useState(false)
  if (isLeft || !(isOutdated || isUnderMaintenance)) return children
  const wayOn = isDeveloperBuild && (
    <Button type="tertiary" onPress={() => setLeft(true)}>
      <Button.Text>{t('go_on')}</Button.Text>
    </Button>
  )
  return isOutdated ? <ForceUpdate>{wayOn}</ForceUpdate> : <MaintenanceScreen>{wayOn}</MaintenanceScreen>
}

/** Before an announced window the service is no worse than on other days. */
const probing: Probing = {beforeWindow: false}

/** A slow line, or none, is no maintenance. */
const serviceAnswers = () =>
  searchListings(newSearch('buy'), {pageSize: 1}).then(
    () => true,
    (error: unknown) => error instanceof TimeoutError || failureKindOf(error) === 'offline',
  )

function ForceUpdate({children}: {children: ReactNode}) {
  const store = new DeeplinkAppStore({platform: Platform})
  return (
    <Stop
      icon={SparkleStarsOutline}
      title={t('force_update_title')}
      text={t(Platform.OS === 'web' ? 'force_update_description_browser' : 'force_update_description')}
    >
      {store.hasPage && (
        <Button onPress={() => void store.link()}>
          <Button.Text>{t('update')}</Button.Text>
        </Button>
      )}
      {children}
    </Stop>
  )
}

const MaintenanceScreen = ({children}: {children: ReactNode}) => (
  <Stop icon={HandymanWrenchOutline} title={t('title_site_maintenance')} text={t('description_site_maintenance')}>
    {children}
  </Stop>
)

function Stop(view: ComponentProps<typeof EmptyView>) {
  const {color} = useVandra()
  return (
    <View style={[styles.page, {backgroundColor: color('surface')}]}>
      <EmptyView {...view} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
