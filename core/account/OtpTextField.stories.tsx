import {useState} from 'react'
import {OtpTextField} from './OtpTextField'

function Live({initial = '', ...props}: {initial?: string; error?: boolean; disabled?: boolean}) {
  const [code, setCode] = useState(initial)
  return <OtpTextField label="One-time code" value={code} onValueChange={setCode} {...props} />
}

export const stories = [
  {title: 'Empty', render: () => <Live />},
  {title: 'Wrong', render: () => <Live initial="123456" error />},
  {title: 'Disabled', render: () => <Live initial="123456" error disabled />},
]
