/*
 * Shows a button for each kind and a sample of the guide icon. Pressing either writes to the
 * shared cell; the sheet is not rendered here, so it must be mounted elsewhere to appear.
 */
import { cellStore } from '@/core/state/cells'
import { Look } from '@/ui/gallery/Look'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { explainModalKind, Kind } from './explainModalKind'
import { GuideComponent } from './GuideComponent'

export const Gallery = () => (
  <>
    <Look name="each opens its page">
      {Object.values(Kind).map(kind => (
        <ZelButton
          key={kind}
          type="border"
          text={kind}
          onPress={() => cellStore.set(explainModalKind, kind)}
        />
      ))}
    </Look>
    <Look name="the icon">
      <GuideComponent kind={Kind.SharpRatio} />
    </Look>
  </>
)
