import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {formatLabel} from '../badge/formatLabel'
import {compound} from '../internal/compound'
import {createStrictContext} from '../internal/createStrictContext'
import {RowText} from '../internal/RowText'
import {DefaultSurfaceForeground} from '../surface/DefaultSurfaceForeground'
import {Surface} from '../surface/Surface'
import type {SurfacePressableProps} from '../surface/SurfacePressable'
import type {TextProps} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import {borderColor, surfaceColor, textColor, type ChipSettings} from './chipColors'

const BORDER_WIDTH = 1

export const [ChipProvider, useChip] = createStrictContext<ChipSettings>("Component must be wrapped within Vandra's Chip")

export interface ChipProps extends Omit<SurfacePressableProps, 'disabled' | 'style'>, ChipSettings {
  style?: StyleProp<ViewStyle>
}

export function ChipComponent({active, disabled, style, ...props}: ChipProps) {
  const {spacing} = useVandra()
  const inset = {
    paddingVertical: spacing('x2', BORDER_WIDTH),
    paddingHorizontal: spacing('x4', BORDER_WIDTH),
    gap: spacing('x1', BORDER_WIDTH),
  }
  return (
    <ChipProvider active={active} disabled={disabled}>
      <Surface.Pressable
        role="button"
        aria-pressed={active}
        {...props}
        style={[styles.chip, inset, style]}
        foregroundColor={DefaultSurfaceForeground}
        backgroundColor={state => surfaceColor(state, active)}
        borderColor={state => borderColor(state, active)}
        borderRadius="full"
        borderWidth={BORDER_WIDTH}
        disabled={disabled}
      />
    </ChipProvider>
  )
}

function ChipText({children, ...props}: TextProps) {
  const {active, disabled} = useChip()
  return (
    <RowText typography="body/xs" color={textColor(disabled, active)} {...props}>
      {formatLabel(children)}
    </RowText>
  )
}

const styles = StyleSheet.create({chip: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', maxWidth: '100%'}})

/** A pill to press; the caller says whether it is active. */
export const Chip = compound('Chip', ChipComponent, {Text: ChipText, useChip})
