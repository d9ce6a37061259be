import {useState, type ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useReasonForLogin} from '@/core/account/endedLogin'
import {HomeOpenHouseFill} from '@/design-system/icons/HomeOpenHouseFill'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {RouteParams} from '@kvt/base/routes'
import type {AppNavigation} from '@kvt/navigation/ScreenProps'
import {Terms} from './Terms'

/** Closes the pages on which people sign in. Whoever has left them already stays where they are. */
export function leave(navigation: AppNavigation) {
  if (navigation.isFocused()) navigation.getParent()?.goBack()
}

/** There is no way back into the login for who is signed in. */
export const showSuccess = (navigation: AppNavigation, params: RouteParams['VerifySuccess']) =>
  navigation.reset({index: 0, routes: [{name: 'VerifySuccess', params}]})

interface SignInPageProps {
  title: string
  description?: string
  /** Going on here means to agree with our terms. */
  hasTerms?: boolean
  /** Nobody has to log in here, whatever has become of their login. */
  isDone?: boolean
  children?: ReactNode
}

/** The look of every page on which people say who they are. */
export function SignInPage({title, description, hasTerms = false, isDone = false, children}: SignInPageProps) {
  const {color, spacing} = useVandra()
  const [isRoomy, setRoomy] = useState(true)
  const reason = useReasonForLogin()
  const told = isDone ? description : (reason ?? description)
  return (
    <View style={styles.page} onLayout={({nativeEvent}) => setRoomy(nativeEvent.layout.height > 480)}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, {gap: spacing('x5'), padding: spacing('x5')}]}
      >
        {isRoomy && (
          <View style={[styles.mark, {backgroundColor: color('fill/active/primary')}]}>
            <HomeOpenHouseFill width={28} height={28} fill={color('icon/static/primary')} />
          </View>
        )}
        <View style={{gap: spacing('x2')}}>
          <Text role="heading" typography="title/s">
            {title}
          </Text>
          {told ? (
            <Text testID="description" color="text/active/secondary">
              {told}
            </Text>
          ) : null}
        </View>
        {children}
      </ScrollView>
      {hasTerms && <Terms />}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {flexGrow: 1},
  mark: {width: 52, height: 52, borderRadius: 14, alignItems: 'center', justifyContent: 'center'},
})
