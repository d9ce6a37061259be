import {View, type ViewProps} from 'react-native'
import {Divider} from '../divider/Divider'
import {Icon, type SvgIcon} from '../icon/Icon'
import {compound} from '../internal/compound'
import {TransitionText, TransitionView} from '../internal/Transition'
import {SLIDE_MS} from '../internal/useSlidingMarker'
import {themedStyles} from '../theme/themedStyles'
import {useVandra} from '../theme/useVandra'
import {TabPressable} from './TabPressable'
import {iconColor, truncate, useTabs} from './tabsState'
import {TabStrip, type TabStripProps} from './TabStrip'

export function TabsComponent({variant = 'label-focused', contentContainerStyle, ...props}: TabStripProps) {
  const styles = useStyles()
  return (
    <TabStrip
      {...props}
      variant={variant}
      hasButtons
      contentContainerStyle={[styles.strip, contentContainerStyle]}
      over={place => (
        <TransitionView transition={{left: SLIDE_MS, width: SLIDE_MS}} easing="ease-in-out" style={[styles.underline, place]} />
      )}
    />
  )
}

export type TabProps = ViewProps & {id: string; label: string; icon?: SvgIcon; disabled?: boolean}

function Tab({id, label, icon, disabled = false, testID, style, ...props}: TabProps) {
  const {color, typography} = useVandra()
  const styles = useStyles()
  const {selectedTabId, variant} = useTabs()
  const selected = id === selectedTabId
  const beside = variant === 'label-focused'
  const layout = beside ? [styles.beside, {minWidth: icon ? 100 : 80}] : styles.stacked
  const textColor = selected ? color('text/active/primary') : color('text/active/secondary')

  return (
    <TabPressable id={id} disabled={disabled} testID={testID}>
      <View style={[styles.tab, layout, style]} {...props}>
        {icon && <Icon icon={icon} width={20} height={20} color={iconColor(disabled, selected)} testID={testID && `${testID}-icon`} />}
        <TransitionText
          transition={{color: SLIDE_MS}}
          style={[typography(beside ? 'label/s' : 'caption/xs'), {color: disabled ? color('text/inactive/tertiary') : textColor}]}
        >
          {truncate(label)}
        </TransitionText>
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
