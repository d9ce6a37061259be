import {useState} from 'react'
import {View} from 'react-native'
import {Icon} from '../../icons/font/Icon'
import {TextField, type TextFieldProps} from './TextField'

function Live({initial = '', ...props}: TextFieldProps & {initial?: string}) {
  const [value, setValue] = useState(initial)
  return <TextField value={value} onChangeText={setValue} {...props} />
}

export const stories = [
  {title: 'Empty', render: () => <Live label="E-mail" placeholder="you@example.com" />},
  {title: 'Filled, counted', render: () => <Live label="Message" initial="Is it still available?" maxLength={200} />},
  {title: 'Error', render: () => <Live label="E-mail" initial="you@" errorText="Please enter a valid e-mail address" />},
  {title: 'Affixes', render: () => <Live label="Income" initial="8,000" prefixText="S$" suffixText="a month" />},
  {title: 'Search', render: () => <Live withSearchIcon withCancelIcon initial="Tan" placeholder="Agent" />},
  {
    title: 'Password',
    render: () => <Live label="Password" initial="secret" secureTextEntry suffixIcon={Icon.Show} suffixIconLabel="Show password" />,
  },
  {title: 'Not editable', render: () => <Live label="Market" initial="Singapore" editable={false} />},
  {
    title: 'On a dark background',
    render: () => (
      <View style={{backgroundColor: '#153947', padding: 16}}>
        <Live theme="teal" label="Loan amount" initial="500,000" prefixText="S$" />
      </View>
    ),
  },
]
