/*
 * Shows the older buttons side by side: text buttons, small ones, large and standard ones with the
 * picker, and square ones with the image button. The stories share a wrapping row and an empty
 * press handler, and only the picker needs state.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {Text} from '../../basics/text/Text'
import {Icon} from '../../icons/font/Icon'
import {NoResultImage} from '../../images/images'
import {IconButton} from './IconButton'
import {ImageButton} from './ImageButton'
import {LargeButton} from './LargeButton'
import {SmallButton} from './SmallButton'
import {SquareButton} from './SquareButton'
import {StandardButton} from './StandardButton'
import {StandardButtonPicker} from './StandardButtonPicker'
import {TextButton} from './TextButton'

/**
 * `as const` keeps words such as 'row' and 'wrap' as literal types, which the style types ask for;
 * a plain string would not fit them.
 */
const row = {flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center'} as const
/**
 * Goes to the enabled samples; the disabled ones have no handler.
 */
const press = () => {}

/**
 * `StandardButtonPicker` doesn't remember a choice, so this wrapper holds the code and passes it
 * back in after each press.
 */
function Picker() {
  const [code, setCode] = useState('1')
  // Code and description are the same here, so '3+' is both the title shown and the value
  // reported.
  const data = ['1', '2', '3+'].map(one => ({code: one, description: one}))
  return <StandardButtonPicker data={data} value={code} onValueChange={setCode} />
}

export const stories = [
  {
    title: 'Text buttons',
    // The grey ground makes the white titles visible. Of the two disabled samples, the second
    // keeps its theme's colours and has a component where an icon would go. The last title is
    // long, to show what happens when it runs out of room.
    render: () => (
      <View style={[row, {backgroundColor: '#D8DEE4'}]}>
        {(['default', 'primary-dark', 'orange-dark', 'tab-bottom-with-icon', 'grey', 'black', 'black-with-bold', 'white'] as const).map(
          theme => (
            <TextButton key={theme} theme={theme} title={theme} prefixIcon={Icon.Search} onPress={press} />
          ),
        )}
        <TextButton title="disabled" disabled suffixIcon={Icon.ArrowRight} />
        <TextButton
          title="disabled, in its colours"
          disabled
          overrideDisabledTheme
          titleTextType={Text.types.Caption}
          prefixComponent={<Text>①</Text>}
          prefixComponentContainerStyle={{paddingTop: 2}}
        />
        <TextButton title="Show all homes that were sold around this one last year" prefixIcon={Icon.Search} onPress={press} />
      </View>
    ),
  },
  {
    title: 'Small',
    // `Filled` changes only the ground and drops the border, so its title keeps the default
    // colour.
    render: () => (
      <View style={row}>
        <SmallButton title="Clear" onPress={press} />
        <SmallButton title="Call" color="#007C80" prefixIcon={Icon.Call} onPress={press} />
        <SmallButton title="Filled" withBorder={false} buttonColor="#FFECEB" onPress={press} />
        <SmallButton title="Off" disabled />
      </View>
    ),
  },
  {
    title: 'Large, standard',
    // `Outlined` names no type because that is the default.
    render: () => (
      <View style={row}>
        <LargeButton title="View more" suffixIcon={Icon.ArrowRight} onPress={press} />
        <StandardButton title="Outlined" onPress={press} />
        <StandardButton title="Contained" type="contained" onPress={press} />
        <Picker />
      </View>
    ),
  },
  {
    title: 'Square, image',
    // Glyph buttons have no words, so `aria-label` gives screen readers a name for them.
    render: () => (
      <View style={row}>
        {(['PRIMARY_FILLED', 'PRIMARY', 'GREY_FILLED', 'GREY'] as const).map(theme => (
          <SquareButton key={theme} theme={theme} icon={Icon.Trash} aria-label="Delete" onPress={press} />
        ))}
        <IconButton icon={Icon.Trash} aria-label="Delete" onPress={press} />
        <ImageButton title="Affordability" image={NoResultImage} style={{width: 160}} onPress={press} />
      </View>
    ),
  },
]
