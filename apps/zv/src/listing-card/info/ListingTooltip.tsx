import {View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Icon} from '@/design-system/icon/Icon'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {themedStyles} from '@/design-system/theme/themedStyles'

export interface ListingTooltipProps {
  title: string
  content: string
  buttonText: string
  /** Where it points on the view that holds it. */
  align?: 'start' | 'end'
  /** Stands below that view, for what is on top of a page. */
  isBelow?: boolean
  onPress: () => void
  onClose: () => void
}

/** Introduces something new on a card. It stands above the view that holds it. */
export function ListingTooltip({title, content, buttonText, align = 'start', isBelow, onPress, onClose}: ListingTooltipProps) {
  const {t} = useLocale()
  const styles = useStyles()
  return (
    <View style={[styles.place, isBelow ? styles.below : styles.above, styles[align]]}>
      <View style={styles.panel}>
        <Text typography="label/s" color="text/static/primary" style={styles.title}>
          {title}
        </Text>
        <Text typography="label/xs" color="text/static/primary">
          {content}
        </Text>
        <Button size="small" appearance="light" style={styles.button} onPress={onPress}>
          <Button.Text>{buttonText}</Button.Text>
        </Button>
        <Touchable aria-label={t('close')} style={styles.close} onPress={onClose}>
          <Icon icon={CrossedSmallDeleteRemoveOutline} color="icon/static/primary" />
        </Touchable>
      </View>
      <View style={[styles.arrow, isBelow ? styles.onTop : styles.atBottom, styles[`${align}Arrow`]]} />
    </View>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  place: {position: 'absolute', zIndex: 999, width: 218},
  above: {bottom: '100%', paddingBottom: spacing('x2')},
  below: {top: '100%', paddingTop: spacing('x2')},
  panel: {
    gap: spacing('x3'),
    padding: spacing('x3'),
    borderRadius: borderRadius('medium'),
    backgroundColor: color('fill/neutral/quaternary'),
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.12)',
  },
  start: {left: 0},
  end: {right: 0},
  title: {marginRight: spacing('x6')},
  button: {alignSelf: 'flex-start'},
  close: {position: 'absolute', top: 0, right: 0, padding: spacing('x2')},
  arrow: {
    position: 'absolute',
    width: 10,
    height: 10,
    backgroundColor: color('fill/neutral/quaternary'),
    transform: [{rotate: '45deg'}],
  },
  atBottom: {bottom: 4},
  onTop: {top: 4},
  startArrow: {left: spacing('x4')},
  endArrow: {right: spacing('x4')},
}))
