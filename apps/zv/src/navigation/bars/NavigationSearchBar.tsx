/*
 * Builds a header around a search field from two choices: the type, which says whether one can
 * type in it, and the outlined look. Together they settle whether there is a back button, which
 * button stands at the right and what it does by itself. The text belongs to the caller: changes
 * go out through onValueChange and come back as value. The bar's height is computed from the same
 * choices, so a change to the rows has to be matched there.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useLocale} from '@zv/base/hooks/useLocale'
import {SearchBar, type SearchBarProps} from '@zv/kit/controls/search/SearchBar'
import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'
import {SvgMapLocation} from '@zv/kit/icons/svg/SvgMapLocation'
import {
  NAVIGATION_CHILD_HEIGHT,
  NAVIGATION_SEARCH_TITLE_HEIGHT_NEW_DESIGN,
  NAVIGATION_TITLE_HEIGHT_WITH_BACK_BTN,
} from '@zv/kit/styles/shared'
import {useTheme} from '@zv/kit/styles/theme'
import {barStyles} from './barStyles'
import {NavigationBarLeftButton} from './NavigationBarLeftButton'
import {NavigationBarRightButton, type NavigationBarRightButtonProps} from './NavigationBarRightButton'
import {NavigationBarTitle} from './NavigationBarTitle'
import type {HeaderProps} from './types'

const DEFAULT_IS_SEARCH_OUTLINED = false

type RightButtonType = 'cancel' | 'close' | 'map'

interface NavigationSearchBarProps
  extends
    Pick<SearchBarProps, 'value' | 'onValueChange' | 'onClearPress' | 'onSubmitEditing' | 'onInputPress'>,
    Pick<HeaderProps, 'navigation'> {
  /** A static bar shows a value, and tells when it is pressed. */
  type?: 'editable' | 'static' | 'static-with-reset'
  isOutlined?: boolean
  /**
   * Stands beside the back button, so it shows only where that button does.
   */
  title?: string
  /**
   * Replaces the button the look would choose, but not what a press does.
   */
  rightButtonType?: RightButtonType
  /**
   * Necessary but not sufficient: an outlined editable bar has no back button even when this is
   * true.
   */
  isLeftButtonVisible?: boolean
  isRightButtonVisible?: boolean
  autoFocus?: boolean
  /** Called instead of going back. */
  onLeftButtonPress?: () => void
  /** Called instead of what the look does by itself. */
  onRightButtonPress?: () => void
  withShadow?: boolean
  /**
   * leftButtonId is for the back button; crossButton is for the cross within the field, not for
   * the button at the right.
   */
  id?: {searchBarText?: string; searchBarContainer?: string; crossButton?: string; rightButton?: string; leftButtonId?: string}
  /** A further row. */
  children?: ReactNode
}

/** A header made of a search field. */
export function NavigationSearchBar({
  type = 'editable',
  value,
  isOutlined = DEFAULT_IS_SEARCH_OUTLINED,
  title,
  rightButtonType,
  isLeftButtonVisible = true,
  isRightButtonVisible = true,
  autoFocus = true,
  navigation,
  onLeftButtonPress,
  onRightButtonPress,
  onValueChange,
  onClearPress,
  onSubmitEditing,
  onInputPress,
  withShadow,
  id,
  children,
}: NavigationSearchBarProps) {
  const {t} = useLocale()
  const {colors, getCurrentThemeStyle} = useTheme()
  const kit = getCurrentThemeStyle(barStyles)
  const {top} = useSafeAreaInsets()
  const isEditable = type === 'editable'
  // Without a navigation prop this does nothing.
  const goBack = () => navigation?.goBack()
  // Empties the text first and then tells the caller, so onClearPress runs after the change was
  // announced.
  const clear = () => {
    onValueChange?.('')
    onClearPress?.()
  }

  // Outlined and editable gives a cancel button that goes back, and no back button; outlined and
  // static gives a back button and nothing at the right. Not outlined, an editable bar with
  // "Orchard" in it gets a close button that clears it, which goes once the value is empty. Where
  // press is undefined, as for a plain static bar with a map button, the caller has to pass
  // onRightButtonPress.
  const look = isOutlined
    ? {
        hasBack: isLeftButtonVisible && !isEditable,
        button: rightButtonType ?? (isEditable ? 'cancel' : undefined),
        press: isEditable ? goBack : undefined,
        paddingVertical: isLeftButtonVisible ? 0 : 8,
      }
    : {
        hasBack: isLeftButtonVisible,
        button: rightButtonType ?? (isEditable && value ? 'close' : undefined),
        press: type === 'static' ? undefined : clear,
        paddingVertical: 0,
      }

  // Built inside the component, because the texts need the current language and the glyph's colour
  // the current theme. Cancel shows its words and needs no label; the two icons do.
  const buttons: Record<RightButtonType, NavigationBarRightButtonProps> = {
    cancel: {title: t('search_location_cancel')},
    close: {
      icon: CONSUMER_ICONS.CloseV2,
      iconStyle: {fontSize: 24, color: colors.zv_active_secondary_v2},
      accessibilityLabel: t('clear'),
    },
    map: {iconV2: SvgMapLocation, accessibilityLabel: t('show_on_map')},
  }

  // The height is fixed, not a minimum, and includes the top inset because that is set as padding.
  // With a back button, an inset of 47 and children it is NAVIGATION_TITLE_HEIGHT_WITH_BACK_BTN +
  // 47 + NAVIGATION_CHILD_HEIGHT.
  const height =
    (look.hasBack ? NAVIGATION_TITLE_HEIGHT_WITH_BACK_BTN : NAVIGATION_SEARCH_TITLE_HEIGHT_NEW_DESIGN) +
    top +
    (children ? NAVIGATION_CHILD_HEIGHT : 0)

  // The field takes the focus only when it is editable, whatever autoFocus says. It receives the
  // caller's callbacks directly; `clear` serves the button at the right alone. That button's id
  // and style follow the spread, so the table can't replace them.
  return (
    <View style={[withShadow && kit.shadow, kit.light, {height, paddingTop: top}]}>
      <View style={[styles.rows, {paddingVertical: look.paddingVertical}]}>
        {look.hasBack && (
          <View style={styles.row}>
            <NavigationBarLeftButton
              id={id?.leftButtonId}
              icon={CONSUMER_ICONS.BackV2}
              iconStyle={kit.blackGlyph}
              style={[kit.shadow, kit.backFrame]}
              onPress={onLeftButtonPress ?? goBack}
            />
            {title ? (
              <View style={styles.title}>
                <NavigationBarTitle title={title} />
              </View>
            ) : null}
          </View>
        )}
        <View style={styles.row}>
          <SearchBar
            id={{text: id?.searchBarText, container: id?.searchBarContainer, crossButton: id?.crossButton}}
            value={value}
            placeholder={t('search_location_hint')}
            editable={isEditable}
            autoFocus={autoFocus && isEditable}
            isOutlined={isOutlined}
            withCancelIcon={type !== 'static'}
            onInputPress={onInputPress}
            onValueChange={onValueChange}
            onClearPress={onClearPress}
            onSubmitEditing={onSubmitEditing}
          />
          {isRightButtonVisible && look.button && (
            <NavigationBarRightButton
              {...buttons[look.button]}
              id={id?.rightButton}
              style={styles.right}
              onPress={onRightButtonPress ?? look.press}
            />
          )}
        </View>
      </View>
      {children}
    </View>
  )
}

/**
 * rowGap counts only when the back row is there; a lone search row gets no gap.
 */
const styles = StyleSheet.create({
  rows: {marginTop: 6, rowGap: 24, paddingHorizontal: 16},
  row: {flexDirection: 'row', alignItems: 'center'},
  title: {flex: 1, marginLeft: 16},
  right: {marginLeft: 8},
})
