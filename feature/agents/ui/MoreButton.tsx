import {Button} from '@/design-system/button/Button'

/** Leads to what a section has no room for. */
export const MoreButton = ({label, onPress}: {label: string; onPress: () => void}) => (
  <Button type="secondary" small size="medium" testID="page-section-secondary-button" style={{alignSelf: 'flex-start'}} onPress={onPress}>
    <Button.Text>{label}</Button.Text>
  </Button>
)
