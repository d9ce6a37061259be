/*
 * Draws the text field for finding a place. Its text lives in the options view model: typing
 * writes it there with curly quotes made straight, and the observer redraws the input from it.
 * While the text is empty, an animated placeholder lies over the input. The caller supplies the
 * ref and decides what submitting does.
 */
import {observer} from 'mobx-react-lite'
import type {ComponentRef, RefObject} from 'react'
import {StyleSheet, View, type TextInput, type TextInputProps} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {heldInSight} from '@/core/navigation/barSizes'
import {SearchField} from '@/design-system/text-field/SearchField'
import {useVandra} from '@/design-system/theme/useVandra'
import {buildConfig} from '@/platform/build-config'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {AnimatedPlaceholder} from '@zv/kit/controls/search/AnimatedPlaceholder'
import {placeholderOptions} from '@zv/screens/home/placeholderOptions'
import {searchOptionsMembers} from './searchOptionsMembers'

interface SearchOptionFiltersProps {
  /**
   * Shared with the caller; this component uses it to return focus after clearing. It is null
   * while the input isn't mounted.
   */
  ref: RefObject<ComponentRef<typeof TextInput> | null>
  /**
   * Spread after most of the input's own props, so what is given here replaces them. An
   * onChangeText would keep typed text from reaching the view model unless it writes there itself,
   * and a style would drop the font set here. Only the automation id comes later.
   */
  inputProps: TextInputProps
  /**
   * Runs when the text is submitted from the keyboard, unless inputProps brings an onSubmitEditing
   * of its own.
   */
  handleSubmitEditing: () => void
}

/** The field that says where to search. */
export const SearchOptionFilters = observer(function SearchOptionFilters({ref, inputProps, handleSubmitEditing}: SearchOptionFiltersProps) {
  const {t} = useLocale()
  const {searchBarContainer, searchBarText} = useAutomationTest().searchOptions
  const {searchOptionsViewModel} = useStore(searchOptionsMembers)
  // Read while rendering, so MobX redraws on each change. Value, length and placeholder all depend
  // on this one string and can't disagree.
  const {text} = searchOptionsViewModel
  // Smaller text makes iPhones zoom in on the field.
  const {fontFamily, fontSize} = useVandra().typography('body/s')

  return (
    <SearchField currentLength={text.length} {...injectGroupId(searchBarContainer)}>
      <SearchField.InputLayout>
        <View style={styles.text}>
          <SearchField.InputLayout.Input
            ref={ref}
            value={text}
            aria-label={t('search_location_hint')}
            autoCorrect={false}
            autoCapitalize="none"
            autoComplete="off"
            returnKeyType="search"
            // Whoever comes back here mostly looks for another place.
            selectTextOnFocus
            onChangeText={typed => {
              // Keyboards like to set quotes; names are written with apostrophes.
              searchOptionsViewModel.text = typed.replace(/[‘’]/g, "'")
            }}
            onSubmitEditing={handleSubmitEditing}
            style={[{fontFamily, fontSize}, heldInSight]}
            {...inputProps}
            {...injectViewId(searchBarText)}
          />
          {text ? null : <AnimatedPlaceholder data={placeholderOptions(t, buildConfig.COUNTRY)} style={styles.placeholder} />}
        </View>
        <SearchField.InputLayout.ClearButton
          style={heldInSight}
          onPress={() => {
            // This also brings the animated placeholder back.
            searchOptionsViewModel.text = ''
            // The press may have taken focus from the input; giving it back lets the user type the
            // next place at once.
            ref.current?.focus()
          }}
          {...injectViewId('crossIcon')}
        />
      </SearchField.InputLayout>
    </SearchField>
  )
})

/**
 * The placeholder is positioned absolutely within the text box, so it takes no room from the input
 * and nothing shifts when it comes or goes. The box itself fills the width that the clear button
 * leaves.
 */
const styles = StyleSheet.create({
  text: {flex: 1, alignSelf: 'stretch'},
  placeholder: {position: 'absolute', inset: 0, start: -4, paddingStart: 0},
})
