import {t} from '@/core/i18n/older/t'
import {Icon as SvgIcon} from '@/design-system/icon/Icon'
import {Spacer} from '../../basics/spacer/Spacer'
import {Text} from '../../basics/text/Text'
import {Touchable} from '../../basics/touchable/Touchable'
import {View} from '../../basics/view/View'
import {Icon} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {SvgSearch} from '../../icons/svg/SvgSearch'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

interface FilterSearchBarProps {
  id?: string
  text?: string
  placeholder?: string
  isSearchFieldDisabled?: boolean
  onClearButtonPress?: () => void
  onSearchFieldPress?: () => void
}

/** Shows what was chosen, and leads to choosing. */
export function FilterSearchBar({
  id,
  text,
  placeholder,
  isSearchFieldDisabled,
  onClearButtonPress,
  onSearchFieldPress,
}: FilterSearchBarProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  return (
    <Touchable
      id={id}
      disabled={isSearchFieldDisabled}
      onPress={() => onSearchFieldPress?.()}
      style={[styles.filter, text ? styles.highlighted : null]}
    >
      {text ? (
        <View style={styles.filterRow}>
          <Text type={Text.types.BodyTextBigRegular} numberOfLines={1} style={styles.filterText}>
            {text}
          </Text>
          <Touchable aria-label={t('clear')} hitSlop={12} onPress={() => onClearButtonPress?.()}>
            <IconConsumer name={Icon.CloseV2} style={{fontSize: 24, color: colors.zv_active_secondary_v2}} />
          </Touchable>
        </View>
      ) : (
        <View style={styles.filterRow}>
          <SvgIcon icon={SvgSearch} width={15} height={15} color="icon/inactive/tertiary" />
          <Spacer width={8} />
          {placeholder ? (
            <Text type={Text.types.BodyTextBigRegular} color={colors.zv_grey_dark} numberOfLines={1} style={styles.filterText}>
              {placeholder}
            </Text>
          ) : null}
        </View>
      )}
    </Touchable>
  )
}
