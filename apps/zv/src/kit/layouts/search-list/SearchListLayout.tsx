import type {ReactNode} from 'react'
import {injectViewId} from '@/core/automation/injectViewId'
import {t} from '@/core/i18n/older/t'
import {unescapeHtml} from '@/core/text/masking'
import {SearchField} from '@/design-system/text-field/SearchField'
import {useVandra} from '@/design-system/theme/useVandra'
import {Text} from '../../basics/text/Text'
import {View} from '../../basics/view/View'
import {BottomShelf} from '../../controls/buttons/BottomShelf'
import {createStyle} from '../../styles/registry'
import {shadowStyles} from '../../styles/shared'
import {useTheme} from '../../styles/theme'
import {Foot} from '../Foot'

interface SearchListLayoutProps {
  id?: {searchFieldId?: string; noResultTextId?: string}
  searchText: string
  placeholder?: string
  onFocus?: () => void
  /** The caller filters its list by it. */
  onChangeText?: (text: string) => void
  isNoResults?: boolean
  noResultsText?: string
  children?: ReactNode
  /** Stands above the buttons, where it moves no row of the list when it comes. */
  aboveButtons?: ReactNode
  withFooter?: boolean
  leftButtonText?: string
  rightButtonText?: string
  isLeftButtonDisabled?: boolean
  isRightButtonDisabled?: boolean
  onLeftButtonPress?: () => void
  onRightButtonPress?: () => void
  /** Only as high as what it holds, below something else. */
  isFolded?: boolean
}

/** A search field over a list to pick from, with the buttons that end the picking. */
export function SearchListLayout({
  id,
  searchText,
  placeholder,
  onFocus,
  onChangeText,
  isNoResults = false,
  noResultsText,
  children,
  aboveButtons,
  withFooter = true,
  leftButtonText,
  rightButtonText = '',
  isLeftButtonDisabled,
  isRightButtonDisabled,
  onLeftButtonPress,
  onRightButtonPress,
  isFolded = false,
}: SearchListLayoutProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const {spacing} = useVandra()

  return (
    <View style={isFolded ? styles.foldedPage : styles.page}>
      <SearchField currentLength={searchText.length} style={{paddingHorizontal: spacing('x4'), marginBottom: spacing('x3')}}>
        <SearchField.InputLayout style={styles.field}>
          <SearchField.InputLayout.Input
            value={searchText}
            onChangeText={text => onChangeText?.(text)}
            placeholder={placeholder}
            onFocus={onFocus}
            aria-label={placeholder}
            autoCorrect={false}
            underlineColorAndroid="transparent"
            {...injectViewId(id?.searchFieldId)}
          />
          <SearchField.InputLayout.ClearButton onPress={() => onChangeText?.('')} {...injectViewId('crossIcon')} />
        </SearchField.InputLayout>
      </SearchField>
      <View style={isFolded ? undefined : styles.content}>
        {isNoResults ? (
          <View style={styles.noResults}>
            <Text color={colors.zv_grey_darker} id={id?.noResultTextId}>
              {unescapeHtml(t('no_search_result_for_keyword', {keyword: searchText}))}
            </Text>
            <Text color={colors.zv_grey_darker}>{noResultsText || t('district_search_empty_msg')}</Text>
          </View>
        ) : null}
        {children}
        <Foot>
          {aboveButtons}
          {withFooter ? (
            <BottomShelf
              primaryLabel={rightButtonText}
              isPrimaryDisabled={isRightButtonDisabled}
              onPressPrimary={onRightButtonPress}
              secondaryLabel={leftButtonText}
              isSecondaryDisabled={isLeftButtonDisabled}
              onPressSecondary={onLeftButtonPress}
            />
          ) : null}
        </Foot>
      </View>
    </View>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  page: {flex: 1, backgroundColor: colors.zv_white},
  foldedPage: {
    ...shadowStyles(colors).mapShadow,
    paddingTop: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.zv_white,
  },
  field: {height: 48, alignItems: 'center'},
  content: {flex: 1},
  noResults: {position: 'absolute', inset: 0, zIndex: 1, paddingHorizontal: 16, pointerEvents: 'none'},
}))
