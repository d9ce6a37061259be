import {maintenanceScreen} from '@/core/automation/tables/account'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Image} from '@zv/kit/basics/image/Image'
import {Spacer} from '@zv/kit/basics/spacer/Spacer'
import {Text} from '@zv/kit/basics/text/Text'
import {View} from '@zv/kit/basics/view/View'
import {ServerErrorImage} from '@zv/kit/images/images'
import {createStyle} from '@zv/kit/styles/registry'
import {useTheme} from '@zv/kit/styles/theme'

export function MaintenanceNotice() {
  const {t} = useLocale()
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  return (
    <View id={maintenanceScreen.container} style={styles.container}>
      <Image source={ServerErrorImage} contentFit="none" style={styles.picture} />
      <Spacer height={32} />
      <Text type={Text.types.Title1} style={styles.text}>
        {t('site_maintenance_title')}
      </Text>
      <Spacer height={16} />
      <Text style={styles.text}>{t('site_maintenance_description')}</Text>
      <Spacer height={32} />
    </View>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  container: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: colors.zv_white,
  },
  picture: {width: 130, height: 130},
  text: {textAlign: 'center'},
}))
