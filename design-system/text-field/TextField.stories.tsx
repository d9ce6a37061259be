/*
 * Shows the text field, the search field and the field with its name inside, in their various
 * states. Components that need it keep the text in their own state and pass its length back as
 * currentLength, because the field doesn't count by itself. The exported list pairs a title with a
 * render function.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {ChevronDownSmallOutline} from '../icons/ChevronDownSmallOutline'
import {Text} from '../text/Text'
import {SearchField} from './SearchField'
import {ShrinkingLabelTextInput} from './ShrinkingLabelTextInput'
import {TextField, type TextFieldProps} from './TextField'

/**
 * Props are spread after the defaults, so an example can switch on error or disabled or change the
 * limit. With "Home" the counter starts at 4/50.
 */
function Name({isSelected, ...props}: TextFieldProps & {isSelected?: boolean}) {
  const [name, setName] = useState('Home')
  return (
    <TextField maxLength={50} currentLength={name.length} {...props}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>Name of this place</TextField.TitleLayout.Title>
        <TextField.TitleLayout.Subtitle>(optional)</TextField.TitleLayout.Subtitle>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Input value={name} onChangeText={setName} selectTextOnFocus={isSelected} placeholder="Home, work, school" />
      </TextField.InputLayout>
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText>Only you can see it</TextField.HelperLayout.HelpText>
        <TextField.HelperLayout.Counter />
      </TextField.HelperLayout>
    </TextField>
  )
}

/**
 * Clearing sets the text to an empty string. That makes currentLength 0, and the clear button goes
 * away until something is typed again.
 */
function Search({disabled}: {disabled?: boolean}) {
  const [text, setText] = useState('Bangsar')
  return (
    <SearchField currentLength={text.length} disabled={disabled}>
      <SearchField.InputLayout>
        <SearchField.InputLayout.Input value={text} onChangeText={setText} placeholder="Search by area or station" />
        <SearchField.InputLayout.ClearButton onPress={() => setText('')} />
      </SearchField.InputLayout>
    </SearchField>
  )
}

/**
 * A search row without an input: the row itself takes the press, as a combobox. The length is
 * fixed at 7, the letters of "Bangsar", so the clear button stays, though here it has no handler.
 */
function TappableSearch() {
  const [opened, setOpened] = useState(0)
  return (
    <SearchField currentLength={7}>
      <SearchField.InputLayout onPress={() => setOpened(opened + 1)}>
        <Text typography="body/xs" style={{flex: 1, alignSelf: 'center'}}>
          Bangsar (opened {opened} times)
        </Text>
        <SearchField.InputLayout.ClearButton />
      </SearchField.InputLayout>
    </SearchField>
  )
}

/**
 * The text starts empty, so the name first stands in the middle of the field.
 */
function Shrinking() {
  const [email, setEmail] = useState('')
  // An empty field shows no error. "ana" does, and "ana@" already passes, since only the sign is
  // looked for.
  const errorText = email && !email.includes('@') ? 'This doesn’t look like an email address' : undefined
  return <ShrinkingLabelTextInput isRequired label="Email address" value={email} onChangeText={setEmail} errorText={errorText} />
}

/**
 * The examples with state are components rather than plain calls, so that their hooks belong to
 * them and not to whoever calls render.
 */
export const stories = [
  {title: 'Normal', render: () => <Name />},
  {title: 'Error', render: () => <Name error />},
  {title: 'Disabled', render: () => <Name disabled />},
  {title: 'Selected with the focus', render: () => <Name isSelected />},
  {
    title: 'Prefix and icon',
    // There is no title here, so the aria-label gives the input its name; "Minimum" is only a
    // placeholder.
    render: () => (
      <TextField>
        <TextField.InputLayout>
          <TextField.InputLayout.Text>RM</TextField.InputLayout.Text>
          <TextField.InputLayout.Input placeholder="Minimum" keyboardType="number-pad" aria-label="Minimum price" />
          <TextField.InputLayout.Icon>
            <ChevronDownSmallOutline />
          </TextField.InputLayout.Icon>
        </TextField.InputLayout>
      </TextField>
    ),
  },
  {
    title: 'Several lines',
    // Named by aria-label too, for want of a title.
    render: () => (
      <TextField>
        <TextField.InputLayout>
          <TextField.InputLayout.Input multiline numberOfLines={3} placeholder="Anything else?" aria-label="Message" />
        </TextField.InputLayout>
      </TextField>
    ),
  },
  {title: 'With its name inside', render: () => <Shrinking />},
  {
    title: 'Search',
    // The enabled and the disabled search keep separate texts, so clearing one leaves the other as
    // it was.
    render: () => (
      <View style={{gap: 12}}>
        <Search />
        <Search disabled />
        <TappableSearch />
      </View>
    ),
  },
]
