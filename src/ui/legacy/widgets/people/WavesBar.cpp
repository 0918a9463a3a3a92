/*
 * Widens a layout cell to make room for one mark for each wave.
 */
#include "ui/legacy/widgets/people/WavesBar.h"

#include "engine/ui/Rectangle.h"
#include "legacy/toolkit/GUILayoutCell.h"

namespace GameFlow {

COMPONENT(WavesBarIndicator)
COMPONENT(WavesBar)

float WavesBarIndicator::GetSpriteWidth() const {
    return sprite ? indicator->GetSizeValue() : 0;
}

void WavesBar::InitializeWaveBar(int wavesCount) {
    WavesIndicator::InitializeWaveBar(wavesCount);
    // The width comes from the template, as the marks are copies of it. With a width of 20, five
    // waves add 100 to the size of the cell.
    const float width = indicatorTemplate->GetOwner().Get<WavesBarIndicator>().GetSpriteWidth();
    rootCell->SetFixedSizeValue(rootCell->GetSizeValue() + width * float(wavesCount));
}

}
