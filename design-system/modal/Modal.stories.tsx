import {useRef, useState} from 'react'
import {View} from 'react-native'
import {Button} from '../button/Button'
import {Text} from '../text/Text'
import {Modal, type ModalHandle, type ModalProps} from './Modal'

function Dialog(props: ModalProps) {
  const modal = useRef<ModalHandle>(null)
  return (
    <Modal ref={modal} {...props}>
      <Modal.Header>
        <Modal.Header.Title>Hide this listing?</Modal.Header.Title>
        <Modal.Header.Button onPress={() => modal.current?.close()} />
      </Modal.Header>
      <Modal.Body>
        <Text typography="body/s">It will no longer show in your results.</Text>
      </Modal.Body>
    </Modal>
  )
}

function Opened() {
  const [position, setPosition] = useState<ModalProps['position']>()
  return (
    <View style={{flexDirection: 'row', gap: 8}}>
      {(['bottom', 'center', 'top'] as const).map(where => (
        <Button key={where} size="small" onPress={() => setPosition(where)}>
          <Button.Text>{where}</Button.Text>
        </Button>
      ))}
      {position && <Dialog key={position} position={position} onDismiss={() => setPosition(undefined)} />}
    </View>
  )
}

export const stories = [
  {title: 'Card only', render: () => <Dialog useModal={false} />},
  {title: 'In a window', render: () => <Opened />},
]
