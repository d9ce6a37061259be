import {useRef, useState} from 'react'
import type {SheetHandle} from '@/core/sheets/types'
import {Text} from '../../basics/text/Text'
import {BlockButton} from '../../controls/buttons/BlockButton'
import {BottomSheetModal} from './BottomSheetModal'
import {VandraBottomModalWrapper} from './VandraBottomModalWrapper'

function WithData() {
  const sheet = useRef<SheetHandle<string>>(null)
  return (
    <>
      <BlockButton title="Contact the agent" onPress={() => sheet.current?.present('Tan Mei Ling')} />
      <BottomSheetModal ref={sheet} aria-label="Contact the agent" dismissOnBackdropPress>
        {({data}) => (
          <>
            <Text type={Text.types.Headline4}>{data}</Text>
            <Text style={{paddingVertical: 16}}>Usually answers within an hour.</Text>
            <BlockButton title="Done" onPress={() => sheet.current?.dismiss()} />
          </>
        )}
      </BottomSheetModal>
    </>
  )
}

function TwoStops() {
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <BlockButton title="Country codes" theme="TEAL" onPress={() => sheet.current?.present()} />
      <BottomSheetModal ref={sheet} aria-label="Country codes" snapPoints={['60%', '90%']}>
        <Text>Drag the handle up or down.</Text>
      </BottomSheetModal>
    </>
  )
}

function Card() {
  const [isVisible, setVisible] = useState(false)
  return (
    <>
      <BlockButton title="What is this?" theme="WHITE" onPress={() => setVisible(true)} />
      <VandraBottomModalWrapper isVisible={isVisible} title="Verified listing" onClosePress={() => setVisible(false)}>
        <Text>The agent has shown that the owner wants to sell.</Text>
      </VandraBottomModalWrapper>
    </>
  )
}

export const stories = [
  {title: 'With data', render: () => <WithData />},
  {title: 'Two stops', render: () => <TwoStops />},
  {title: 'Card', render: () => <Card />},
]
