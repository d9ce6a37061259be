import {StyleSheet, type StyleProp, type ViewProps, type ViewStyle} from 'react-native'
import {paced} from '@/platform/pace'
import {TransitionView} from '../../internal/Transition'
import {Spinner} from '../../spinner/Spinner'
import {useVandra} from '../../theme/useVandra'
import type {ColorToken} from '../../theme/VandraTheme'
import {CheckMark} from '../shared/CheckMark'
import {useSwitch} from './SwitchContext'

/** Half of the way that the knob moves. */
const KNOB_TRANSLATE_X = 10
const SLIDE_MS = paced(120)

const enabledLook = {
  knob: 'fill/static/primary',
  knobBorder: 'border/active/secondary',
  check: 'icon/success/primary',
} satisfies Record<string, ColorToken>

const disabledLook = {
  knob: 'fill/inactive/primary',
  knobBorder: 'border/inactive/primary',
  check: 'icon/inactive/primary',
} satisfies Record<string, ColorToken>

/** The track with its knob, which stands out above and below. */
export function SwitchIndicator({style, testID = 'switch-indicator', ...props}: Omit<ViewProps, 'style'> & {style?: StyleProp<ViewStyle>}) {
  const {checked, isLoading, state} = useSwitch()
  const {color} = useVandra()
  const {disabled} = state
  const look = disabled ? disabledLook : enabledLook
  const track = disabled ? 'fill/inactive/primary' : checked ? 'fill/brand/green' : 'fill/neutral/tertiary'
  return (
    <TransitionView
      {...props}
      testID={testID}
      transition={{backgroundColor: SLIDE_MS}}
      style={[
        styles.track,
        {backgroundColor: color(track)},
        disabled && {borderWidth: 1, borderColor: color('border/inactive/primary')},
        style,
      ]}
    >
      <TransitionView
        transition={{transform: SLIDE_MS}}
        style={[
          styles.knob,
          {backgroundColor: color(look.knob), borderColor: color(look.knobBorder)},
          {transform: [{translateX: checked ? KNOB_TRANSLATE_X : -KNOB_TRANSLATE_X}]},
        ]}
      >
        {isLoading && !disabled ? (
          <Spinner size="xsmall" color={checked ? 'green' : 'dark'} />
        ) : (
          <TransitionView transition={{opacity: SLIDE_MS}} style={{opacity: checked ? 1 : 0}}>
            <CheckMark color={color(look.check)} />
          </TransitionView>
        )}
      </TransitionView>
    </TransitionView>
  )
}

const styles = StyleSheet.create({
  track: {alignItems: 'center', justifyContent: 'center', width: 52, height: 24, marginVertical: 8, borderRadius: 12},
  knob: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 1,
    borderRadius: 100,
    boxShadow: '0 2px 4px rgba(0,0,0,0.08)',
  },
})
