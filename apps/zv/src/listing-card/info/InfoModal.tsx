import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {VandraBottomModalWrapper} from '@zv/kit/overlays/bottom-sheet/VandraBottomModalWrapper'

interface InfoModalProps {
  id: string
  visible: boolean
  onClose: () => void
  headerTitle?: string
  icon?: ReactNode
  title: string
  description: string
  notes?: string[]
}

/** Explains one thing in a sheet. */
export const InfoModal = ({id, visible, onClose, headerTitle = '', icon, title, description, notes = []}: InfoModalProps) => (
  <VandraBottomModalWrapper id={id} isVisible={visible} title={headerTitle} onClosePress={onClose}>
    {icon}
    <Text typography="title/xs" style={{marginBottom: 4}}>
      {title}
    </Text>
    <Text typography="body/s">{description}</Text>
    {notes.length ? (
      <View style={{gap: 4, marginTop: 12}}>
        {notes.map(note => (
          <Text key={note} typography="body/xs" color="text/active/secondary">
            {note}
          </Text>
        ))}
      </View>
    ) : null}
  </VandraBottomModalWrapper>
)
