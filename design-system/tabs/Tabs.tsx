/*
 * Draws a row of tabs with a line under the selected one. TabsComponent gives the strip its scroll
 * buttons, its background and the sliding underline; the strip supplies the place of that line.
 * Each Tab reads the selected id and the variant from the shared tabs state, and chooses its
 * layout and icon colour by them.
 */
import {View, type ViewProps} from 'react-native'
import {Divider} from '../divider/Divider'
import {Icon, type SvgIcon} from '../icon/Icon'
import {compound} from '../internal/compound'
import {TransitionView} from '../internal/Transition'
import {SLIDE_MS} from '../internal/useSlidingMarker'
import {themedStyles} from '../theme/themedStyles'
import type {ColorToken} from '../theme/VandraTheme'
import {ScrollButton} from './ScrollButton'
import {TabLabel} from './TabLabel'
import {TabPressable} from './TabPressable'
import {truncate, useTabs} from './tabsState'
import {TabStrip, type TabStripProps} from './TabStrip'

/**
 * The caller's props are spread first, so they can't replace the scroll button or the underline.
 * contentContainerStyle comes last in its array and can override the background.
 */
export function TabsComponent({variant = 'label-focused', contentContainerStyle, ...props}: TabStripProps) {
  const styles = useStyles()
  return (
    <TabStrip
      {...props}
      variant={variant}
      EndButton={ScrollButton}
      contentContainerStyle={[styles.strip, contentContainerStyle]}
      over={place => (
        <TransitionView transition={{left: SLIDE_MS, width: SLIDE_MS}} easing="ease-in-out" style={[styles.underline, place]} />
      )}
    />
  )
}

/**
 * Disabled is tested first, so a tab that is both disabled and selected gets the inactive colour.
 */
function iconColor(disabled: boolean, selected: boolean): ColorToken {
  if (disabled) return 'icon/inactive/tertiary'
  return selected ? 'icon/active/primary' : 'icon/active/secondary'
}

export type TabProps = ViewProps & {id: string; label: string; icon?: SvgIcon; disabled?: boolean}

/**
 * The testID goes to the pressable and, with "-icon" added, to the icon. Style and the remaining
 * props go to the inner View, not to the pressable.
 */
function Tab({id, label, icon, disabled = false, testID, style, ...props}: TabProps) {
  const styles = useStyles()
  const {selectedTabId, variant} = useTabs()
  // Any other variant, such as "icon-focused", puts the icon above the label and uses the smaller
  // type.
  const beside = variant === 'label-focused'
  // Beside each other, a tab is at least 100 wide with an icon and 80 without; stacked, at least
  // 68.
  const layout = beside ? [styles.beside, {minWidth: icon ? 100 : 80}] : styles.stacked

  return (
    <TabPressable id={id} disabled={disabled} testID={testID}>
      <View style={[styles.tab, layout, style]} {...props}>
        {icon && (
          <Icon icon={icon} width={20} height={20} color={iconColor(disabled, id === selectedTabId)} testID={testID && `${testID}-icon`} />
        )}
        <TabLabel id={id} typography={beside ? 'label/s' : 'caption/xs'} disabled={disabled}>
          {truncate(label)}
        </TabLabel>
      </View>
      <Divider />
    </TabPressable>
  )
}

const useStyles = themedStyles(({color, spacing}) => ({
  strip: {backgroundColor: color('fill/neutral/secondary')},
  underline: {
    position: 'absolute',
    bottom: 1,
    height: 3,
    backgroundColor: color('border/error/primary'),
    borderTopLeftRadius: spacing('x4'),
    borderTopRightRadius: spacing('x4'),
  },
  tab: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: spacing('x3'), paddingHorizontal: spacing('x4')},
  beside: {flexDirection: 'row', gap: spacing('x1')},
  stacked: {minWidth: 68, gap: spacing('x2')},
}))

/** A row of underlined tabs, which scrolls when they don't fit. */
export const Tabs = compound('Tabs', TabsComponent, {Tab})
