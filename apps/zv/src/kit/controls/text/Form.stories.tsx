import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {View} from 'react-native'
import {Form} from '@/core/form/Form'
import {isEmailValid} from '@/core/text/validation'
import {Text} from '../../basics/text/Text'
import {BlockButton} from '../buttons/BlockButton'
import {TextField} from './TextField'

const pause = () => new Promise(resolve => setTimeout(resolve, 500))

/** An account of that address is taken. */
export const SignUp = observer(function SignUp({send = pause}: {send?: () => Promise<unknown>}) {
  const [isDone, setDone] = useState(false)
  const [form] = useState(
    () =>
      new Form({
        values: {name: '', email: ''},
        check: ({name, email}) => ({
          name: name.trim() ? undefined : 'Please enter your name',
          email: isEmailValid(email) ? undefined : 'Please enter a valid e-mail address',
        }),
        async send({email}, refuse) {
          await send()
          if (email === 'taken@example.com') refuse({email: 'This address has an account already'})
          else setDone(true)
        },
      }),
  )
  if (isDone) return <Text>Welcome, {form.values.name}</Text>
  return (
    <View style={{gap: 16}}>
      <TextField label="Name" autoComplete="name" {...form.text('name')} />
      <TextField label="E-mail" autoComplete="email" keyboardType="email-address" autoCapitalize="none" {...form.text('email')} />
      {form.failure && <Text role="alert">We couldn’t create your account. Please try again.</Text>}
      <BlockButton title="Sign up" isLoading={form.isSending} onPress={form.submit} />
    </View>
  )
})

export const stories = [{title: 'Sign up, but not as taken@example.com', render: () => <SignUp />}]
