import {StyleSheet} from 'react-native'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {TransitionView} from '@/design-system/internal/Transition'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {paced} from '@/platform/pace'

interface ActionBannerProps {
  title: string
  icon: SvgIcon
  isVisible: boolean
  onActionBannerPress: () => void
}

const MOVE_MS = paced(300)

/** Comes down over the page once the card that says the same is out of sight, and leads back to it. */
export const ActionBanner = ({title, icon, isVisible, onActionBannerPress}: ActionBannerProps) => (
  <TransitionView
    transition={{opacity: MOVE_MS, transform: MOVE_MS}}
    hidden={!isVisible}
    style={[styles.place, isVisible ? styles.shown : styles.gone]}
  >
    <Surface.Pressable
      role="button"
      elevation="soft/down/medium"
      backgroundColor="surface"
      borderRadius="medium"
      style={styles.banner}
      onPress={onActionBannerPress}
    >
      <Icon icon={icon} />
      <Text typography="label/m" style={styles.title}>
        {title}
      </Text>
    </Surface.Pressable>
  </TransitionView>
)

const styles = StyleSheet.create({
  place: {position: 'absolute', top: 8, left: 16, right: 16},
  shown: {opacity: 1, transform: [{translateY: 0}]},
  gone: {opacity: 0, transform: [{translateY: -100}], pointerEvents: 'none'},
  banner: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16},
  title: {flex: 1},
})
