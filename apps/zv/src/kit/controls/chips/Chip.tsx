import {RowText} from '@/design-system/internal/RowText'
import {useVandra} from '@/design-system/theme/useVandra'
import {t} from '@/core/i18n/older/t'
import {Text} from '../../basics/text/Text'
import {Touchable} from '../../basics/touchable/Touchable'
import {Icon, type GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'
import {chipRole, select, type ChipProps} from './chipTypes'

/** A small label that stands for one choice. */
export function Chip({
  id,
  option,
  onPress,
  type = 'SINGLE_SELECT',
  style,
  withNewDesign = false,
  numberOfLines = 1,
  updateSelected = true,
}: ChipProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const {color} = useVandra()
  const {selected, description, prefixIcon, suffixIcon, onSuffixIconPress} = option
  const background = selected ? colors.zv_brand_primary_lightest : colors.zv_grey
  const token = selected ? 'text/error/tertiary' : 'text/active/secondary'
  const kitColor = selected ? colors.zv_brand_primary_dark : colors.zv_grey_darker

  const glyph = (name: GlyphName) => <IconConsumer name={name} style={{fontSize: 16, color: withNewDesign ? color(token) : kitColor}} />
  const hasSides = type === 'INPUT' || type === 'ACTION'

  return (
    <Touchable
      {...chipRole(type, selected)}
      id={id}
      style={[styles.chip, style, {backgroundColor: background}]}
      onPress={() => {
        if (updateSelected) select(option, type)
        onPress(option)
      }}
    >
      {hasSides && prefixIcon ? glyph(prefixIcon) : null}
      {type === 'MULTI_SELECT' && selected ? glyph(Icon.Ok) : null}
      {withNewDesign ? (
        <RowText typography="body/xs" color={token} numberOfLines={numberOfLines}>
          {description}
        </RowText>
      ) : (
        <Text type={Text.types.BodyTextSmallBold} color={kitColor} numberOfLines={numberOfLines} style={styles.label}>
          {description}
        </Text>
      )}
      {type === 'INPUT' ? (
        <Touchable aria-label={t('clear')} onPress={() => onSuffixIconPress?.()}>
          {glyph(Icon.CancelCircled)}
        </Touchable>
      ) : null}
      {type === 'ACTION' && suffixIcon ? glyph(suffixIcon) : null}
    </Touchable>
  )
}

const dynamicStyle = createStyle(() => ({
  chip: {flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%', paddingVertical: 8, paddingHorizontal: 16, borderRadius: 16},
  label: {flexShrink: 1},
}))
