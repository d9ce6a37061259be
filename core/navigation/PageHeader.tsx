import type {ReactNode} from 'react'
import {StyleSheet, View, type LayoutChangeEvent} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/constants/layout'
import {TransitionView} from '@/design-system/internal/Transition'
import {Surface} from '@/design-system/surface/Surface'
import {FADE_MS, NavBar, type NavBarProps} from './NavBar'

interface PageHeaderProps extends Pick<NavBarProps, 'title' | 'caption' | 'isOverPicture' | 'children'> {
  /** Comes and goes with the title. */
  below?: ReactNode
  onLayout?: (event: LayoutChangeEvent) => void
}

/** Lies over the top of a page that begins with pictures, and comes before it for keyboard and screen reader. */
export function PageHeader({below, onLayout, isOverPicture = false, ...bar}: PageHeaderProps) {
  const {top} = useSafeAreaInsets()
  const fading = {transition: {opacity: FADE_MS}, hidden: isOverPicture}
  const seen = isOverPicture && styles.unseen
  return (
    <View pointerEvents="box-none" style={[styles.header, {paddingTop: headerTop(top)}]} onLayout={onLayout}>
      <TransitionView {...fading} style={[StyleSheet.absoluteFill, seen]}>
        <Surface backgroundColor="surface" elevation="soft/down/small" style={styles.ground} />
      </TransitionView>
      <NavBar {...bar} isOverPicture={isOverPicture} pointerEvents="box-none" />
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
  ground: {flex: 1},
  unseen: {opacity: 0, pointerEvents: 'none'},
})
