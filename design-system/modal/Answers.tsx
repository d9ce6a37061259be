import {View, type ViewProps} from 'react-native'
import {Button, type ButtonProps} from '../button/Button'
import {buttonRow} from '../button/buttonRow'

export interface Answer extends Pick<ButtonProps, 'onPress' | 'disabled' | 'testID'> {
  title: string
  isPrimary?: boolean
}

/** Buttons side by side, equally wide. Those with many words stand one below the other. */
export const Answers = ({answers, style, ...props}: ViewProps & {answers: readonly Answer[]}) => (
  <View {...props} style={[buttonRow.row, style]}>
    {answers.map(({title, isPrimary, ...answer}) => (
      <Button key={title} type={isPrimary ? 'primary' : 'secondary'} style={buttonRow.button} {...answer}>
        <Button.Text>{title}</Button.Text>
      </Button>
    ))}
  </View>
)
