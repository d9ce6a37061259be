import {observer} from 'mobx-react-lite'
import {useLayoutEffect, useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {Form} from '@/core/form/Form'
import {Spinner} from '@/design-system/spinner/Spinner'
import {useLocale} from '@zv/base/hooks/useLocale'
import {TextField} from '@zv/kit/controls/text/TextField'
import {NavigationBarRightButton} from '@zv/navigation/bars/NavigationBarRightButton'
import type {ScreenProps} from '@zv/navigation/ScreenProps'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    VALUE_EDIT_SCREEN: {
      /** What the page is called. */
      title: string
      label: string
      text: string
      /** The automation ids of the field, of its name and of what is wrong. */
      ids?: {field: string; label?: string; error?: string}
      /** The most characters. */
      limit: number
      /** What is wrong with a text, if anything. */
      check: (text: string) => string | undefined
      /** Called whenever a text is saved, also one that is still the same. */
      onSave?: () => void
      /** Gets the trimmed text, if it is another one. What comes back is wrong with it, and keeps the page open. */
      save: (text: string) => Promise<string | undefined> | void
    }
  }
}

/** Edits one line of text, for whoever opens it. */
export const ValueEditScreen = observer(function ValueEditScreen({route, navigation}: ScreenProps<'VALUE_EDIT_SCREEN'>) {
  const {t} = useLocale()
  const {label, text, ids, limit, check, onSave, save} = route.params
  const [form] = useState(
    () =>
      new Form({
        values: {text},
        check: values => ({text: check(values.text.trim())}),
        async send(values, refuse) {
          onSave?.()
          const edited = values.text.trim()
          const error = edited === text ? undefined : await save(edited)
          if (error) refuse({text: error})
          else navigation.goBack()
        },
      }),
  )
  const {isSending} = form

  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () => (isSending ? <Spinner /> : <NavigationBarRightButton title={t('save')} onPress={form.submit} />),
      }),
    [navigation, t, form, isSending],
  )
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <TextField
        id={ids?.field}
        labelId={ids?.label}
        errorId={ids?.error}
        label={label}
        autoFocus
        selectTextOnFocus
        maxLength={limit}
        {...form.text('text')}
        returnKeyType="done"
      />
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {padding: 16, paddingTop: 24},
})
