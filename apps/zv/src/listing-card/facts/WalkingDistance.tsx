import type {StyleProp, ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import type {Station} from '@/core/listing/ListingFacts'
import {walkText} from '@/core/listing/wording'
import {Text as VandraText} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Text} from '@zv/kit/basics/text/Text'
import {View} from '@zv/kit/basics/view/View'
import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {useTheme} from '@zv/kit/styles/theme'
import {factStyles} from './factStyles'

interface WalkingDistanceProps {
  id?: string
  mrtStation?: Station | null
  withIcon?: boolean
  isAvailable?: boolean
  /** Shows the colours of the lines that stop there. */
  isNewDesign?: boolean
  style?: StyleProp<ViewStyle>
}

/** How far it is to the station on foot. */
export function WalkingDistance({id, mrtStation, withIcon = true, isAvailable = true, isNewDesign = false, style}: WalkingDistanceProps) {
  const {t} = useLocale()
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(factStyles)
  if (!mrtStation || !isAvailable) return null
  const text = walkText(mrtStation, t)
  return (
    <View style={[styles.row, style]}>
      {withIcon ? <IconConsumer name={CONSUMER_ICONS.Walker} color={colors.zv_grey_darker} style={styles.walker} /> : null}
      {isNewDesign ? (
        <>
          {mrtStation.lines?.map(({name, color}) => (
            <View key={name} style={[styles.trainLine, {backgroundColor: color}]} />
          ))}
          <VandraText typography="body/s" style={styles.fill} {...injectViewId(id)}>
            {text}
          </VandraText>
        </>
      ) : (
        <Text type={Text.types.Caption} color={colors.zv_grey_darker} style={styles.fill} id={id}>
          {text}
        </Text>
      )}
    </View>
  )
}
