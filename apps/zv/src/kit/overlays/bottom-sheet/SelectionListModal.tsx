import {type ComponentRef, useRef} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native'
import {RadioGroupV2} from '../../controls/choice/RadioGroupV2'
import type {SelectionOption} from '../../controls/choice/SelectionOption'
import {VandraBottomModalWrapper} from './VandraBottomModalWrapper'

const ROW_HEIGHT = 49

interface SelectionListModalProps {
  /** Its automation ids start with it. */
  fieldId: string
  visibility: boolean
  title: string
  options: readonly (SelectionOption & {code: string})[]
  selectedOption?: string
  onPressItem: (code: string) => void
  onHideRequest: () => void
}

/** A list to pick one from, in a sheet that opens on the present choice. */
export function SelectionListModal({fieldId, visibility, title, options, selectedOption, ...on}: SelectionListModalProps) {
  const {height} = useWindowDimensions()
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const chosen = options.findIndex(({code}) => code === selectedOption)
  return (
    <VandraBottomModalWrapper id={fieldId} isVisible={visibility} title={title} onClosePress={on.onHideRequest} style={styles.body}>
      <ScrollView
        ref={list}
        nestedScrollEnabled
        style={{maxHeight: height / 2}}
        // The row before it stays in sight, so that the list seems to go on.
        onContentSizeChange={() => list.current?.scrollTo({y: (chosen - 1) * ROW_HEIGHT, animated: false})}
      >
        <RadioGroupV2
          options={options}
          selectedOption={options[chosen]}
          id={options.map((_, row) => `${fieldId}-${row}`)}
          onChange={on.onPressItem}
        />
      </ScrollView>
    </VandraBottomModalWrapper>
  )
}

const styles = StyleSheet.create({body: {paddingHorizontal: 0, paddingVertical: 0}})
