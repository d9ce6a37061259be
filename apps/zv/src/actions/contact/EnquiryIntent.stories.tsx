/*
 * Holds the choice in local state, so the chips can be pressed and taken back in the story once
 * their texts have loaded.
 */
import {use, useState} from 'react'
import type {EnquiryType} from '@/core/enquiry/enquiryTypes'
import {EnquiryIntent} from './EnquiryIntent'
import {contactTexts} from './texts/contactTexts'

function Example() {
  use(contactTexts.load())
  const [intent, choose] = useState<EnquiryType>()
  return <EnquiryIntent selected={intent} onSelect={choose} />
}

export const stories = [{title: 'Nothing chosen yet', render: () => <Example />}]
