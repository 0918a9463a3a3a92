#include "ui/legacy/widgets/people/WavesBar.h"

#include "engine/ui/Rectangle.h"
#include "legacy/toolkit/GUILayoutCell.h"

namespace GameFlow {

COMPONENT(WavesBar)

void WavesBar::InitializeWaveBar(int wavesCount) {
    WavesIndicator::InitializeWaveBar(wavesCount);
    const float width = indicatorTemplate->GetOwner().Find<Rectangle>()->GetWantedSize().x;
    rootCell->SetFixedSizeValue(rootCell->GetSizeValue() + width * float(wavesCount));
}

}
