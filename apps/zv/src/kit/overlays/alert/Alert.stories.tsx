import {useState} from 'react'
import {BlockButton} from '../../controls/buttons/BlockButton'
import {Icon} from '../../icons/font/Icon'
import {ShareIcon} from '../../icons/svg/ShareIcon'
import {TrashCanIcon} from '../../icons/svg/TrashCanIcon'
import {Alert} from './Alert'
import type {AlertProps} from './types'

const live = (title: string, alert: (close: () => void) => AlertProps) => ({
  title,
  render: function Live() {
    const [visible, setVisible] = useState(false)
    const close = () => setVisible(false)
    return (
      <>
        <BlockButton title={`Show: ${title}`} theme="WHITE" onPress={() => setVisible(true)} />
        <Alert {...alert(close)} visible={visible} onBackdropPress={close} />
      </>
    )
  },
})

export const stories = [
  live('Question', close => ({
    title: 'Remove from shortlist?',
    message: 'You can add the listing again at any time.',
    buttonList: [
      {title: 'Cancel', onPress: close},
      {title: 'Remove', onPress: close},
    ],
  })),
  live('Information', close => ({
    type: 'info',
    title: 'Your location',
    message: 'Allow the app to use your location in the settings of your phone.',
    icon: Icon.Locate,
    buttonList: [
      {title: 'Go to settings', onPress: close},
      {title: 'No thanks', onPress: close},
    ],
  })),
  live('Menu', close => ({
    type: 'vandra',
    title: 'Saved place',
    withCloseButton: true,
    onClosePress: close,
    position: 'bottom',
    withAnimation: true,
    buttonList: [
      {title: 'Share', icon: ShareIcon, onPress: close},
      {title: 'Delete', icon: TrashCanIcon, onPress: close},
    ],
  })),
  live('Card', close => ({
    type: 'vandra',
    title: 'Limit reached',
    buttonAlignment: 'row',
    children: <Alert.Message>You have 50 saved searches. Delete one to save another.</Alert.Message>,
    buttonList: [
      {title: 'Later', onPress: close},
      {title: 'Manage', isPrimary: true, onPress: close},
    ],
  })),
]
