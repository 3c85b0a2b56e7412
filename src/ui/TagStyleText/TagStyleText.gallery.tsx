import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { TagStyleText } from './TagStyleText'

const LOOKS = {
  'bold, colours':
    'Your balance is <tag bold=true>12,345</tag>: <tag color=primary>up</tag>, <tag color=red bold=true>down</tag>, <tag color=blue>new</tag>, <tag color=gray>old</tag>.',
  'underline calls onPress': 'There is no key yet. <tag underline=true>Connect one.</tag>',
  link: 'Read the <tag underline=true link=privacy>privacy rules</tag> or <tag color=primary link=https://quillorn.example/news>the news</tag>.',
}

export function Gallery() {
  return Object.entries(LOOKS).map(([name, text]) => (
    <Look key={name} name={name}>
      <TagStyleText font="bodyMedium2" color="Gray01" onPress={logged('onPress')}>
        {text}
      </TagStyleText>
    </Look>
  ))
}
