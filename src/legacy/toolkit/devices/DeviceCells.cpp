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

// The game doesn't run on devices with these notches.
void GUIIPhoneXCell::OnCreate() {
    isInverse ? InverseAwake() : SimpleAwake();
    GUILayoutCell::OnCreate();
}

}
