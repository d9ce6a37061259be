/*
 * Fills a `VandraChip` with a label and the icons that its type allows. On a press the inner chip
 * marks the option it was given, and then the caller's own record is reported, whether or not that
 * was the one marked. With `updateSelected` off the inner chip holds a shallow copy, so the
 * caller's record is unchanged when `onPress` runs.
 */
import {t} from '@/core/i18n/older/t'
import {Chip as PlainChip} from '@/design-system/chip/Chip'
import {textColor} from '@/design-system/chip/chipColors'
import {useVandra} from '@/design-system/theme/useVandra'
import {Touchable} from '../../basics/touchable/Touchable'
import {Icon, type GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import type {ChipProps} from './chipTypes'
import {VandraChip} from './VandraChip'

/** A `VandraChip` with the glyphs of its type beside the label. */
export function Chip({numberOfLines = 1, updateSelected = true, ...props}: ChipProps) {
  const {color} = useVandra()
  const {type, option, onPress} = props
  const {selected, description, prefixIcon, suffixIcon, onSuffixIconPress} = option
  const glyph = (name: GlyphName) => <IconConsumer name={name} size={16} color={color(textColor(false, selected))} />
  // Both types may have a prefix, but `INPUT` ends in its clear button even without a
  // `suffixIcon`, and `ACTION` shows a suffix just when one is set.
  const hasSides = type === 'INPUT' || type === 'ACTION'
  return (
    // Where the caller marks the option itself, the chip marks a copy.
    <VandraChip {...props} option={updateSelected ? option : {...option}} onPress={() => onPress(option)}>
      {hasSides && prefixIcon ? glyph(prefixIcon) : null}
      {type === 'MULTI_SELECT' && selected ? glyph(Icon.Ok) : null}
      <PlainChip.Text numberOfLines={numberOfLines}>{description}</PlainChip.Text>
      {type === 'INPUT' ? (
        <Touchable aria-label={t('clear')} onPress={() => onSuffixIconPress?.()}>
          {glyph(Icon.CancelCircled)}
        </Touchable>
      ) : null}
      {type === 'ACTION' && suffixIcon ? glyph(suffixIcon) : null}
    </VandraChip>
  )
}
