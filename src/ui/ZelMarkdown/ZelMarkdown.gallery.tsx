/*
 * Shows ZelMarkdown twice: a long text in the theme's styles and a short one under customStyles.
 * The long text runs through headings, nested lists, pictures, links, a quote, a table, code and
 * HTML, so a change in the parser or the styles can be seen in one place.
 */
import { IMAGE_URI_END_POINT } from '@/core/config/constants'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Look } from '../gallery/Look'
import { ZelMarkdown } from './ZelMarkdown'

const picture = `${IMAGE_URI_END_POINT}guides/binance-1.svg`

/**
 * The dashes are indented by three spaces, which nests them in item 2. The list from 5 keeps its
 * start and its sign, so its items are marked "5)" and "6)".
 */
const ANNOUNCEMENT = `# Copy trading is here
Follow the **best traders** and copy their trades with *your own* money.
Every line break counts -- and so do "quotes".

## 시작하는 방법
1. 거래소의 API 키를 연결해 주세요.
2. 카피 리더를 선택해 주세요.
   - 수익률과 최대 낙폭을 함께 확인하세요.
   - 언제든지 중지할 수 있습니다.
3. 금액을 정하고 시작하세요.

![Where to find the key {align: left}](${picture})

### **Good** to know
5) A list can start at five
6) and go on.

[The help centre](https://help.quillorn.example), [mail](mailto:support@quillorn.example), [not a link](ftp://files.example).

**Press the next one ![](${picture}) for help.**
[![The help centre](${picture})](https://help.quillorn.example)

> Past profit says nothing about the future.

| Level | Fee |
| --- | --- |
| Standard | 10% |
| PRO | 8% |
| ![Standard](${picture}) | ![PRO {align: right}](${picture}) |

---

Some \`code\`, ~~old news~~ and <b>HTML</b> without its tags.

\`\`\`
203.0.113.17,203.0.113.42
\`\`\``

export function Gallery() {
  const { colors, typography } = useAppTheme()
  // The custom set replaces the theme's set, not single entries of it: strong, left out below,
  // comes from the base styles with just a font weight.
  const list = { ...typography.bodyMedium2, color: colors.Gray02 }
  return (
    <>
      <Look name="in the theme's styles">
        <ZelMarkdown>{ANNOUNCEMENT}</ZelMarkdown>
      </Look>
      <Look name="customStyles, as for terms">
        <ZelMarkdown
          customStyles={{
            heading3: { ...typography.bodyTitle, fontWeight: '700', color: colors.Gray01 },
            ordered_list: list,
            bullet_list: list,
          }}
        >
          {'### Terms\n1. You trade at your own risk.\n2. Fees are due monthly.\n\n- one\n- two'}
        </ZelMarkdown>
      </Look>
    </>
  )
}
