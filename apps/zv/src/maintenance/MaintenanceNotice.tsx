/*
 * Lays a centred picture, a title and a description over the whole of its containing box to say
 * that the site is under maintenance. It takes no props and offers nothing to press: the texts
 * come from the current locale and the styles from the current theme.
 */
import {maintenanceScreen} from '@/core/automation/tables/account'
import {useLocale} from '../hooks/useLocale'
import {Image} from '../kit/base/image/Image'
import {Spacer} from '../kit/base/spacer/Spacer'
import {Text} from '../kit/base/text/Text'
import {View} from '../kit/base/view/View'
import {ServerErrorImage} from '../kit/images/images'
import {createStyle} from '../kit/styles/registry'
import {useTheme} from '../kit/styles/theme'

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

/**
 * A function of the theme's colors, so the component has to resolve it through
 * `getCurrentThemeStyle` before use. The absolute position with `inset: 0` takes the notice out of
 * the layout and stretches it to all four edges.
 */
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
