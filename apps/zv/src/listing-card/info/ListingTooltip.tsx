import {useState} from 'react'
import {View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Icon} from '@/design-system/icon/Icon'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'
import {TransitionView} from '@/design-system/internal/Transition'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {paced} from '@/platform/pace'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'

const FADE_MS = paced(300)

export interface ListingTooltipProps {
  title: string
  content: string
  buttonText: string
  /** Where its arrow stands. */
  align?: 'start' | 'center' | 'end'
  /** It stands above what it points at, not below. */
  isAbove?: boolean
  onPress: () => void
  onClose: () => void
}

/** Introduces something new on a card. It takes its own room there, and so hides nothing that people came to see. */
export function ListingTooltip({title, content, buttonText, align = 'start', isAbove, onPress, onClose}: ListingTooltipProps) {
  const {t} = useLocale()
  const styles = useStyles()
  const [isLeaving, setLeaving] = useState(false)

  /** It fades first: the second press of a double tap would be one on the home that takes its place. */
  function leave() {
    if (isLeaving) return
    setLeaving(true)
    setTimeout(onClose, FADE_MS)
  }
  return (
    <TransitionView transition={{opacity: FADE_MS}} style={[isAbove ? styles.above : styles.below, isLeaving && styles.leaving]}>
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
        <Touchable aria-label={t('close')} style={styles.close} onPress={leave}>
          <Icon icon={CrossedSmallDeleteRemoveOutline} color="icon/static/primary" />
        </Touchable>
      </View>
      <View style={[styles.arrow, isAbove ? styles.atBottom : styles.onTop, styles[align]]} />
    </TransitionView>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius, popoverBorderRadius}) => ({
  above: {paddingBottom: spacing('x2')},
  below: {paddingVertical: spacing('x2')},
  leaving: {opacity: 0},
  panel: {
    gap: spacing('x3'),
    padding: spacing('x3'),
    borderRadius: borderRadius(popoverBorderRadius()),
    backgroundColor: color('fill/neutral/quaternary'),
  },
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
  start: {left: spacing('x4')},
  center: {alignSelf: 'center'},
  end: {right: spacing('x4')},
}))
