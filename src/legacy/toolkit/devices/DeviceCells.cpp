#include "legacy/toolkit/devices/DeviceCells.h"

#include "foundation/IphoneSizesUtulity.h"

namespace GameFlow {

COMPONENT(GUIIPhone12Cell)
COMPONENT(GUIIPhoneXCell)
COMPONENT(GUIIPhone12MiniOffsetCell)

void GUIIPhone12Cell::OnCreate() {
    if (IphoneSizesUtulity::IsIPhone12Mini)
        SetFixedSizeValue(GetSizeValue() + iPhone12MiniAdditionalSize);
    else if (IphoneSizesUtulity::IsIPhone12OrPro)
        SetFixedSizeValue(GetSizeValue() + iPhone12OrProAdditionalSize);
    else if (IphoneSizesUtulity::IsIPhone12ProMax)
        SetFixedSizeValue(GetSizeValue() + iPhone12ProMaxAdditionalSize);
    GUILayoutCell::OnCreate();
}

// Assumes that there is no notch, since the game doesn't run on devices that have one.
void GUIIPhoneXCell::OnCreate() {
    isInverse ? InverseAwake() : SimpleAwake();
    GUILayoutCell::OnCreate();
}

}
