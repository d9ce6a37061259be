import {StyleSheet} from 'react-native'
import {maintenanceScreen} from '@/core/automation/tables/account'
import {useLocale} from '@zv/base/hooks/useLocale'
import {EmptyPage} from '@zv/kit/display/empty-state/EmptyPage'
import {ServerErrorImage} from '@zv/kit/images/images'

export function MaintenanceNotice() {
  const {t} = useLocale()
  return (
    <EmptyPage
      id={maintenanceScreen.container}
      imageSource={ServerErrorImage}
      title={t('site_maintenance_title')}
      body={t('site_maintenance_description')}
      style={StyleSheet.absoluteFill}
    />
  )
}
