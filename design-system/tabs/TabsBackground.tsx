/*
 * Draws a row of items on a filled track, with a raised pill behind the selected one. The strip
 * works out the marker's place and passes it to the under callback, where the pill takes it as its
 * style and slides there. Items are pressables around a box that holds either the cut label or the
 * caller's own children.
 */
import type {ReactNode} from 'react'
import {View, type StyleProp, type ViewProps, type ViewStyle} from 'react-native'
import {compound} from '../internal/compound'
import {TransitionView} from '../internal/Transition'
import {SLIDE_MS} from '../internal/useSlidingMarker'
import {Surface} from '../surface/Surface'
import {themedStyles} from '../theme/themedStyles'
import {useVandra} from '../theme/useVandra'
import {TabLabel} from './TabLabel'
import {TabPressable, type TabPressableProps} from './TabPressable'
import {truncate} from './tabsState'
import {TabStrip, type TabStripProps} from './TabStrip'

/**
 * Scrolling is off unless asked for, and variant is left out of the props because the items here
 * have a single layout.
 */
export function TabsBackgroundComponent({scrollEnabled = false, contentContainerStyle, ...props}: Omit<TabStripProps, 'variant'>) {
  const styles = useStyles()
  const {tabControlBorderRadius} = useVandra()
  return (
    <TabStrip
      {...props}
      scrollEnabled={scrollEnabled}
      contentContainerStyle={[styles.track, contentContainerStyle]}
      under={place => (
        <TransitionView transition={{left: SLIDE_MS, width: SLIDE_MS}} easing="ease-in-out" style={[styles.pill, place]}>
          <Surface
            backgroundColor="fill/active/tertiary"
            borderRadius={tabControlBorderRadius()}
            elevation="soft/down/small"
            style={styles.fill}
          />
        </TransitionView>
      )}
    />
  )
}

/**
 * The pressable's own style is taken out of the props, because style here means the box inside it.
 */
export type TabItemProps = Omit<TabPressableProps, 'style' | 'children'> & {
  label: string
  fixWidth?: number
  style?: StyleProp<ViewStyle>
  /** Of what the tab holds. */
  contentProps?: ViewProps
  /** In place of the label alone. */
  children?: ReactNode
}

/**
 * fixWidth sets a minimum, not an exact width: 85 lets a longer label grow, and 0 or nothing gives
 * 48. Children that are null or undefined fall back to the label. The item style is set after the
 * spread props so that the sharing of spare width stays in force, while the caller's style comes
 * last on the inner box.
 */
function TabItem({id, label, disabled = false, style, fixWidth, contentProps, children, ...props}: TabItemProps) {
  const styles = useStyles()
  return (
    <TabPressable id={id} disabled={disabled} {...props} style={styles.item}>
      <View {...contentProps} style={[styles.content, {minWidth: fixWidth || 48}, style]}>
        {children ?? (
          <TabLabel id={id} typography="label/xs" selectedColor="text/active/tertiary" disabled={disabled} style={styles.label}>
            {truncate(label)}
          </TabLabel>
        )}
      </View>
    </TabPressable>
  )
}

/**
 * The track's padding and the pill's top and bottom are all 4, which keeps the pill level with the
 * items; change them together. The pill has no left or width here, since both come with its place.
 */
const useStyles = themedStyles(({color, spacing, borderRadius, tabContainerBorderRadius, tabControlBorderRadius}) => ({
  track: {backgroundColor: color('fill/neutral/primary'), borderRadius: borderRadius(tabContainerBorderRadius()), padding: 4},
  pill: {position: 'absolute', top: 4, bottom: 4},
  fill: {flex: 1},
  // They share what the row has to spare.
  item: {flexGrow: 1, borderRadius: borderRadius(tabControlBorderRadius())},
  content: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing('x2'),
    paddingVertical: spacing('x3'),
    paddingHorizontal: spacing('x4'),
  },
  label: {textAlign: 'center'},
}))

/** A segmented control: the selected item is a raised pill on a filled track. */
export const TabsBackground = compound('TabsBackground', TabsBackgroundComponent, {Tab: TabItem})
