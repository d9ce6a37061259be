import {StyleSheet, View, type ViewProps} from 'react-native'
import {Button, type ButtonProps} from '../button/Button'

export interface Answer extends Pick<ButtonProps, 'onPress' | 'disabled' | 'testID'> {
  title: string
  isPrimary?: boolean
}

/** Buttons side by side, equally wide. Those with many words stand one below the other. */
export const Answers = ({answers, style, ...props}: ViewProps & {answers: readonly Answer[]}) => (
  <View {...props} style={[styles.row, style]}>
    {answers.map(({title, isPrimary, ...answer}) => (
      <Button key={title} type={isPrimary ? 'primary' : 'secondary'} style={styles.answer} {...answer}>
        <Button.Text>{title}</Button.Text>
      </Button>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  answer: {flexGrow: 1, minWidth: '47.5%'},
})
