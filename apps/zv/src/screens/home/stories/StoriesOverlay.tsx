import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {ChevronDoubleUpOutline} from '@/design-system/icons/ChevronDoubleUpOutline'
import {ChevronLeftSmallOutline} from '@/design-system/icons/ChevronLeftSmallOutline'
import {ChevronRightSmallFill} from '@/design-system/icons/ChevronRightSmallFill'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'

/** Shows once how to get around in stories. */
export function StoriesOverlay({onPress}: {onPress: () => void}) {
  const {t} = useLocale()
  const {onBoardingCta, onBoardingText} = useAutomationTest().storiesScreen
  return (
    <Touchable id={onBoardingCta} activeOpacity={1} style={styles.overlay} onPress={onPress}>
      <Text typography="title/xs" style={styles.text} {...injectViewId(onBoardingText)}>
        {t('on_boarding_stories_title')}
      </Text>
      <View style={styles.row}>
        <Hint icon={ChevronLeftSmallOutline} text={`${t('on_boarding_stories_tap_here')}\n${t('on_boarding_stories_see_previous')}`} />
        <Hint icon={ChevronRightSmallFill} text={`${t('on_boarding_stories_tap_here')}\n${t('on_boarding_stories_see_next')}`} />
      </View>
      <Hint icon={ChevronDoubleUpOutline} text={t('on_boarding_stories_swipe_description')} />
      <View style={styles.start}>
        <Text typography="label/s">{t('on_boarding_stories_start')}</Text>
      </View>
    </Touchable>
  )
}

const Hint = ({icon, text}: {icon: SvgIcon; text: string}) => (
  <View style={styles.hint}>
    <View style={styles.circle}>
      <Icon icon={icon} width={32} height={32} color="icon/active/tertiary" />
    </View>
    <Text typography="body/xs" style={styles.text}>
      {text}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 48,
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.88)',
  },
  row: {flexDirection: 'row', gap: 24},
  hint: {flexShrink: 1, alignItems: 'center', gap: 12, maxWidth: 260},
  circle: {width: 64, height: 64, alignItems: 'center', justifyContent: 'center', borderRadius: 32, borderWidth: 1, borderColor: '#FFFFFF'},
  text: {color: '#FFFFFF', textAlign: 'center'},
  start: {paddingVertical: 12, paddingHorizontal: 32, borderRadius: 24, backgroundColor: '#FFFFFF'},
})
