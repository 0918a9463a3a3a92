/*
 * Lets the base handle the damage first, because the table is shown only if its cells are active
 * afterwards. The callback of Show starts the delay before hiding.
 */
#include "ui/legacy/widgets/battle/SharingDamageInfoOld.h"

#include "legacy/toolkit/GUIControl.h"

namespace GameFlow {

COMPONENT(SharingDamageInfoOld)

void SharingDamageInfoOld::HandleRoundDamageInfo() {
    SharingDamageInfo::HandleRoundDamageInfo();
    if (playersDamageInfoCells->GetOwner().IsActiveSelf())
        tweensControl->Show(
            [this](GUIControl&) { Run(After(delayWhenInfoVisible, [this] { tweensControl->Hide(); })); });
}

}
