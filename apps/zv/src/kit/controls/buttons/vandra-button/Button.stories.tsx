/*
 * Shows the button in its five types, plain, small, disabled and loading, and then the icon and
 * round buttons in the same states.
 */
import {View} from 'react-native'
import {CrossSmall} from '../../../icons/svg/CrossSmall'
import {Button, type ButtonProps, type ButtonType} from './Button'
import {IconButton} from './IconButton'
import {RoundButton} from './RoundButton'

/**
 * Types are gone at run time, so the list is written out; a new `ButtonType` shows up here only
 * once it is added.
 */
const types: ButtonType[] = ['primary', 'secondary', 'tertiary', 'light', 'dark']

/**
 * Takes the props first and returns the render function, so a story needs just one call.
 */
const allTypes = (props: ButtonProps) => () => (
  <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 8}}>
    {types.map(type => (
      <Button key={type} type={type} {...props}>
        <Button.Icon>
          <CrossSmall />
        </Button.Icon>
        <Button.Text>{type}</Button.Text>
      </Button>
    ))}
  </View>
)

export const stories = [
  {title: 'Types', render: allTypes({})},
  {title: 'Small', render: allTypes({small: true})},
  {title: 'Disabled', render: allTypes({disabled: true})},
  {title: 'Loading', render: allTypes({loading: true})},
  {
    title: 'Icon buttons, round buttons: plain, small, loading, disabled',
    // The loop variable has a capital because JSX reads a lower-case name as a built-in element.
    render: () => (
      <>
        {[IconButton, RoundButton].map((One, row) => (
          <View key={row} style={{flexDirection: 'row', gap: 8, padding: 8}}>
            {[{}, {small: true}, {loading: true}, {disabled: true}].map((state, at) => (
              <One key={at} aria-label="Close" {...state}>
                <CrossSmall />
              </One>
            ))}
          </View>
        ))}
      </>
    ),
  },
]
