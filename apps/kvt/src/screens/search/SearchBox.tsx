import {useEffect, useRef, useState, type ComponentRef, type Ref} from 'react'
import {ScrollView, StyleSheet, View, type TextInput} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {ClearButton} from '@/design-system/text-field/ClearButton'
import {TextField} from '@/design-system/text-field/TextField'
import {textsFrom} from '@kvt/base/texts'
import {FieldBar, FIELD_FONT_SIZE, FIELD_HEIGHT} from '@kvt/kit/FieldBar'
import {SearchPill} from '@kvt/search/controls/SearchPill'
import type {Channel} from '@kvt/search/FiltersModel'
import type {Pick} from '@kvt/search/picks'

const t = textsFrom({
  buy_placeholder: 'Where would you like to buy?',
  rent_placeholder: 'Where would you like to rent?',
  more_places: 'Add another',
})

interface SearchBoxProps {
  ref: Ref<ComponentRef<typeof TextInput>>
  picks: readonly Pick[]
  text: string
  channel: Channel
  onChangeText: (text: string) => void
  onRemove: (id: string) => void
  /** Where there is nothing to clear, there is none. */
  onClear?: () => void
  onSubmit: () => void
  onBack: () => void
}

/** What is picked and what is typed, in one field. */
export function SearchBox({ref, picks, text, channel, onChangeText, onRemove, onClear, onSubmit, onBack}: SearchBoxProps) {
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  // The first backspace in an empty field marks the last pill, the second one takes it away.
  const [marked, setMarked] = useState<string>()
  const last = picks.at(-1)?.id

  useEffect(() => page.current?.scrollToEnd({animated: false}), [picks.length])

  function eraseBack() {
    if (text || !last) return
    if (marked === last) onRemove(last)
    else setMarked(last)
  }

  return (
    <FieldBar onBack={onBack}>
      <TextField style={styles.field}>
        <TextField.InputLayout backgroundColor="fill/neutral/primary" borderColor="fill/neutral/primary" style={styles.box}>
          <View style={styles.glass}>
            <Icon icon={SearchMagnifyingGlassOutline} width={20} height={20} />
          </View>
          <ScrollView ref={page} style={styles.scroll} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
            {picks.map(({id, title}) => (
              <SearchPill key={id} title={title} isHighlighted={id === marked} onRemove={() => onRemove(id)} />
            ))}
            <TextField.InputLayout.Input
              ref={ref}
              value={text}
              aria-label={t(`${channel}_placeholder`)}
              placeholder={picks.length ? t('more_places') : t(`${channel}_placeholder`)}
              returnKeyType="search"
              autoCapitalize="none"
              autoComplete="off"
              autoCorrect={false}
              submitBehavior="submit"
              // Whoever comes back here mostly looks for something else.
              selectTextOnFocus
              style={styles.input}
              onChangeText={typed => {
                setMarked(undefined)
                onChangeText(typed)
              }}
              onKeyPress={({nativeEvent}) => nativeEvent.key === 'Backspace' && eraseBack()}
              onSubmitEditing={onSubmit}
            />
          </ScrollView>
          {onClear && <ClearButton style={styles.clear} onPress={onClear} />}
        </TextField.InputLayout>
      </TextField>
    </FieldBar>
  )
}

const styles = StyleSheet.create({
  field: {flex: 1},
  box: {minHeight: FIELD_HEIGHT, paddingHorizontal: 12},
  // Beside the first line, however many there are.
  glass: {alignSelf: 'flex-start', height: FIELD_HEIGHT - 2, justifyContent: 'center'},
  // Three lines, none of them cut.
  scroll: {maxHeight: 118},
  content: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, paddingVertical: 5},
  // Beside the first line, up to the edge of the field.
  clear: {paddingVertical: (FIELD_HEIGHT - 2 - 24) / 2, marginEnd: -12},
  input: {minWidth: 100, height: 32, fontSize: FIELD_FONT_SIZE, marginVertical: 0, paddingTop: 0, paddingBottom: 0, paddingHorizontal: 2},
})
