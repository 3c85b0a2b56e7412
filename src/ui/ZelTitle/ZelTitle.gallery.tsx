import { useState } from 'react'
import { Look } from '../gallery/Look'
import { ZelTextInput } from '../ZelTextInput/ZelTextInput'
import { ZelTitle } from './ZelTitle'

function Nickname() {
  const [text, setText] = useState('Ann')
  return (
    <>
      <ZelTitle title="Nickname" isCountingLetters countValue={text} />
      <ZelTextInput aria-label="Nickname" value={text} onChangeText={setText} maxLength={27} />
    </>
  )
}

export const Gallery = () => (
  <>
    <Look name="without a counter">
      <ZelTitle title="Flag" />
    </Look>
    <Look name="4 to 25 letters, over a field">
      <Nickname />
    </Look>
    <Look name="empty, too short, right, too long">
      <ZelTitle title="Name" isCountingLetters />
      <ZelTitle title="Name" isCountingLetters countValue="abc" />
      <ZelTitle title="Name" isCountingLetters countValue="abcd" />
      <ZelTitle title="Name" isCountingLetters countValue="abcdefghijklmnopqrstuvwxyz" />
    </Look>
    <Look name="own limits, a long title">
      <ZelTitle
        title="카피 트레이더에게 보여 줄 상태 메시지와 트레이딩 전략에 대한 설명"
        isCountingLetters
        countValue="안녕하세요"
        minLength={0}
        maxLength={600}
      />
    </Look>
  </>
)
