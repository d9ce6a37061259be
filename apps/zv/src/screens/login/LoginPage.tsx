import type {ReactNode} from 'react'
import {KeyboardAvoidingView, ScrollView, StyleSheet} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Text} from '@/design-system/text/Text'
import {Banner} from '@zv/kit/display/banner/Banner'

interface LoginPageProps {
  /** What to do here. */
  instruction: ReactNode
  failure?: string
  children: ReactNode
}

/** What the screens of the login have in common. Everything stays in reach while the keyboard is up. */
export function LoginPage({instruction, failure, children}: LoginPageProps) {
  const {bottom} = useSafeAreaInsets()
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.content, {paddingBottom: bottom + 24}]}>
        {typeof instruction === 'string' ? <Text typography="body/m">{instruction}</Text> : instruction}
        {failure ? <Banner title={failure} /> : null}
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {flexGrow: 1, gap: 24, paddingTop: 16, paddingHorizontal: 16},
})
