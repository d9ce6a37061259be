import type {ReactNode} from 'react'
import {StyleSheet, View, type LayoutChangeEvent} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/navigation/barSizes'
import {TransitionView} from '@/design-system/internal/Transition'
import {Surface} from '@/design-system/surface/Surface'
import type {Ground} from '@/platform/status-bar'
import {FADE_MS, NavBar, type NavBarProps} from './NavBar'
import {useDarkStatusBar} from './useDarkStatusBar'
import {usePageTitle} from './usePageTitle'

interface PageHeaderProps extends Pick<NavBarProps, 'title' | 'caption' | 'isOverPicture' | 'indent' | 'backTestID' | 'children'> {
  /** Comes and goes with the title. */
  below?: ReactNode
  /** A colour of the page's own. Over a picture it is only behind the phone's status bar. */
  ground?: Ground
  onLayout?: (event: LayoutChangeEvent) => void
}

/** Lies over the top of a page that begins with pictures, and comes before it for keyboard and screen reader. */
export function PageHeader({below, ground, onLayout, isOverPicture = false, ...bar}: PageHeaderProps) {
  const {top} = useSafeAreaInsets()
  usePageTitle(bar.title)
  const fading = {transition: {opacity: FADE_MS}, hidden: isOverPicture}
  const seen = isOverPicture && styles.unseen
  const painted = ground && {backgroundColor: ground.color}
  useDarkStatusBar(ground)
  return (
    <View pointerEvents="box-none" style={[styles.header, {paddingTop: headerTop(top)}]} onLayout={onLayout}>
      {painted && <View style={[styles.top, painted, {height: top}]} />}
      <TransitionView {...fading} style={[StyleSheet.absoluteFill, seen]}>
        <Surface backgroundColor="surface" elevation="soft/down/small" style={styles.ground}>
          <View style={[styles.ground, painted]} />
        </Surface>
      </TransitionView>
      <NavBar
        {...bar}
        ink={ground && (ground.isDark ? 'text/static/primary' : 'text/static/secondary')}
        isOverPicture={isOverPicture}
        pointerEvents="box-none"
      />
      {below && (
        <TransitionView {...fading} style={seen}>
          {below}
        </TransitionView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: {position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0},
  top: {position: 'absolute', top: 0, left: 0, right: 0},
  ground: {flex: 1},
  unseen: {opacity: 0, pointerEvents: 'none'},
})
