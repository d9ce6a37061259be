import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import type {ColorToken} from '../theme/VandraTheme'
import {TextField} from './TextField'

export interface FieldHelpProps {
  color?: ColorToken
  /** What is wrong with the text, or what belongs there. */
  children?: string
  counter?: ReactNode
  testID?: string
}

/** The words below a field. They have their place from the start: of a text that has just come browsers say nothing. */
export const FieldHelp = ({color, children, counter, ...props}: FieldHelpProps) => (
  <TextField.HelperLayout style={!children && !counter && styles.none}>
    <TextField.HelperLayout.HelpText {...props} aria-live="polite" {...(color && {color})}>
      {children}
    </TextField.HelperLayout.HelpText>
    {counter}
  </TextField.HelperLayout>
)

// Outside the column it leaves no gap.
const styles = StyleSheet.create({none: {position: 'absolute'}})
