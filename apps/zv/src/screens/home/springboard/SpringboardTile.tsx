import {View} from 'react-native'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {useTheme} from '@zv/kit/styles/theme'
import {type DestinationKey, destinations} from '@zv/navigation/destinations'

interface SpringboardTileProps {
  tile: DestinationKey
  id?: string
  onPress: () => void
}

export function SpringboardTile({tile, id, onPress}: SpringboardTileProps) {
  const styles = useStyles()
  const {t} = useLocale()
  const {colors} = useTheme()
  const {icon, svgIcon, isNew} = destinations[tile]
  return (
    <Touchable id={id} withThrottle style={[styles.tile, {borderColor: colors.zv_grey}]} onPress={onPress}>
      <View style={styles.head}>
        {svgIcon ? <Icon icon={svgIcon} /> : <IconConsumer name={icon} style={[styles.glyph, {color: colors.zv_black}]} />}
        {isNew && (
          <BadgeSmall color="green">
            <BadgeSmall.Text>{t('new')}</BadgeSmall.Text>
          </BadgeSmall>
        )}
      </View>
      <Text typography="label/s">{t(tile)}</Text>
    </Touchable>
  )
}

const useStyles = themedStyles(({color}) => ({
  tile: {
    minWidth: 104,
    minHeight: 78,
    justifyContent: 'space-between',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    backgroundColor: color('surface'),
  },
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  glyph: {fontSize: 24},
}))
