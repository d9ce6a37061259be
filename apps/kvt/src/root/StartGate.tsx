import {useEffect, useState, type ReactNode} from 'react'
import {Platform, StyleSheet, View} from 'react-native'
import {DeeplinkAppStore} from '@/core/app-store/DeeplinkAppStore'
import {useMaintenance} from '@/core/maintenance/useMaintenance'
import {FailureColumn} from '@/core/result-views/FailureColumn'
import {Button} from '@/design-system/button/Button'
import {useVandra} from '@/design-system/theme/useVandra'
import {BuildNumberChecker} from '@kvt/base/BuildNumberChecker'
import {textsFrom} from '@kvt/base/texts'
import {searchListings} from '@kvt/listings/searchListings'
import {newSearch} from '@kvt/search/Search'

const t = textsFrom({
  force_update_title: 'Time for a new Kelmora',
  force_update_description: 'This version no longer works with our services. The new one is waiting in the store.',
  update: 'Update',
  title_site_maintenance: 'Back soon',
  description_site_maintenance: 'We’re working on Kelmora right now. Please open it again later.',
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
  const isUnderMaintenance = useMaintenance(serviceAnswers)
  if (isOutdated) return <ForceUpdate />
  return isUnderMaintenance ? <MaintenanceScreen /> : children
}

const serviceAnswers = () =>
  searchListings(newSearch('buy'), {pageSize: 1}).then(
    () => true,
    () => false,
  )

function ForceUpdate() {
  const store = new DeeplinkAppStore({platform: Platform})
  return (
    <Cover title={t('force_update_title')} reason={t('force_update_description')}>
      {store.hasPage && (
        <Button style={styles.button} onPress={() => void store.link()}>
          <Button.Text>{t('update')}</Button.Text>
        </Button>
      )}
    </Cover>
  )
}

const MaintenanceScreen = () => <Cover title={t('title_site_maintenance')} reason={t('description_site_maintenance')} />

function Cover(texts: {title: string; reason: string; children?: ReactNode}) {
  const {color} = useVandra()
  return (
    <View role="alert" style={[styles.page, {backgroundColor: color('surface')}]}>
      <FailureColumn {...texts} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}, button: {alignSelf: 'center'}})
