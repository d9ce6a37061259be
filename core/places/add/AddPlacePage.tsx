/*
 * Draws the two steps of adding or editing a place: a search field above the caller's results,
 * then the chosen address with a choice of name and the buttons to cancel or save. Whether
 * `chosen` is set decides the step. The text, the name and the progress of saving are all kept by
 * the caller: they come in as props, and changes go out through the callbacks gathered in `on`.
 * `SavePlaceAs` edits the name, and `isNamed` decides whether it is enough to save.
 */
import {useFocusEffect} from '@react-navigation/native'
import {type ComponentRef, type ReactNode, useCallback, useRef} from 'react'
import {ScrollView, type TextInput, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {sharedId} from '@/core/automation/sharedId'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {ResultNavHeader} from '@/core/result-views/ResultNavHeader'
import {Button} from '@/design-system/button/Button'
import {SearchField} from '@/design-system/text-field/SearchField'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useVandra} from '@/design-system/theme/useVandra'
import type {Say} from '../texts/placesTexts'
import {isNamed, type SavedName, SavePlaceAs} from './SavePlaceAs'

interface AddPlacePageProps {
  say: Say
  words: {cancel: string; save: string; hint: string}
  /**
   * Changes the title alone; both steps work the same for a new place and a saved one.
   */
  isEdit: boolean
  text: string
  onText: (text: string) => void
  /**
   * The caller empties the text; the page itself puts the cursor back into the field.
   */
  onClear: () => void
  /** What the search has found. */
  children: ReactNode
  /** The name of the chosen place; nothing while people search. */
  chosen?: string
  /**
   * A press on the chosen address. The search field returns only once the caller has made `chosen`
   * undefined again.
   */
  onSearchAgain: () => void
  savedName: SavedName
  onName: (name: SavedName) => void
  /**
   * Nothing while no attempt is under way. 'running' shows on the save button, and 'failed' puts
   * an alert above the buttons without disabling them, so that people can try again.
   */
  saving?: 'running' | 'failed'
  testIDs?: {cancel: string; save: string}
  onCancel: () => void
  onSave: () => void
}

/**
 * A caller's `testIDs` replace this pair as a whole, which is why both ids are required there.
 */
const usualIds = {cancel: 'cancelBtn', save: 'saveBtn'}

/** Finds a place, asks what it is to the user, and saves it. */
export function AddPlacePage({
  say,
  words,
  isEdit,
  text,
  chosen,
  children,
  savedName,
  saving,
  testIDs = usualIds,
  ...on
}: AddPlacePageProps) {
  const styles = useStyles()
  // Null while a place is chosen, because the search field is not mounted then.
  const input = useRef<ComponentRef<typeof TextInput>>(null)
  // Added to the padding below the buttons alone: with an inset of 34 they have 34 more beneath
  // them than above.
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  // `useFocusEffect` runs again whenever its callback is a new function. Without `useCallback`
  // that would be on every render, and so on every letter typed.
  useFocusEffect(useCallback(() => focusOnArrival(input), []))
  // Compared with undefined, so an empty string still counts as a chosen place.
  const isChosen = chosen !== undefined
  // The list lets its rows handle a tap while the keyboard is open; otherwise the first tap on a
  // result would only close the keyboard. It gets side padding just for the name step, as rows
  // like `FoundPlaceRow` bring their own.
  return (
    <View style={styles.page}>
      <ResultNavHeader title={say(isEdit ? 'edit_saved_location' : 'add_location')} />
      <View style={{padding: spacing('x4'), gap: spacing('x2')}}>
        {isChosen ? (
          <>
            <Text typography="label/s">{say('address')}</Text>
            <SearchField>
              <SearchField.InputLayout role="button" onPress={on.onSearchAgain}>
                <Text
                  typography="body/s"
                  numberOfLines={1}
                  {...sharedId('addressText')}
                  style={[styles.wide, {marginVertical: spacing('x3')}]}
                >
                  {chosen}
                </Text>
              </SearchField.InputLayout>
            </SearchField>
          </>
        ) : (
          <SearchField currentLength={text.length}>
            <SearchField.InputLayout>
              <SearchField.InputLayout.Input
                ref={input}
                aria-label={words.hint}
                {...sharedId('addressField')}
                placeholder={words.hint}
                autoCorrect={false}
                autoCapitalize="none"
                value={text}
                onChangeText={on.onText}
              />
              <SearchField.InputLayout.ClearButton
                {...sharedId('clearButton')}
                onPress={() => {
                  on.onClear()
                  // The clear button exists only beside the field, so the ref is set here and
                  // typing can go on at once.
                  input.current?.focus()
                }}
              />
            </SearchField.InputLayout>
          </SearchField>
        )}
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.wide}
        contentContainerStyle={isChosen ? {paddingHorizontal: spacing('x4')} : undefined}
      >
        {isChosen ? <SavePlaceAs say={say} value={savedName} onChange={on.onName} /> : children}
      </ScrollView>
      {isChosen && (
        <View style={{padding: spacing('x4'), paddingBottom: bottom + spacing('x4'), gap: spacing('x3')}}>
          {saving === 'failed' && (
            <Text role="alert" typography="body/xs" color="text/error/primary">
              {say('place_not_saved')}
            </Text>
          )}
          <View style={[styles.row, {gap: spacing('x3')}]}>
            <Button type="secondary" {...sharedId(testIDs.cancel)} style={styles.wide} onPress={on.onCancel}>
              <Button.Text>{words.cancel}</Button.Text>
            </Button>
            <Button
              {...sharedId(testIDs.save)}
              style={styles.wide}
              disabled={!isNamed(savedName)}
              loading={saving === 'running'}
              onPress={on.onSave}
            >
              <Button.Text>{words.save}</Button.Text>
            </Button>
          </View>
        </View>
      )}
    </View>
  )
}

/**
 * `wide` does two jobs: it gives the list the height that is left, and the two buttons equal
 * halves of their row.
 */
const useStyles = themedStyles(({color}) => ({
  page: {flex: 1, backgroundColor: color('surface')},
  wide: {flex: 1},
  row: {flexDirection: 'row'},
}))
