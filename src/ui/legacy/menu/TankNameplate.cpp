/*
 * Keeps the nameplate in step with the selected tank by filling it again whenever the selection
 * changes or a tank is upgraded.
 */
#include "ui/legacy/menu/TankNameplate.h"

#include "battle/tanks/Tank.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {

COMPONENT(TankNameplate)

void TankNameplate::OnStart() {
    VXWrapper::SelectedTankChanged.Add(this, &TankNameplate::OnSelectedTankChanged);
    // The number passed by the event isn't needed, since the selected tank is read again in full.
    ProgressManager::OnTankUpgraded.Add(
        this, [this](int) { OnSelectedTankChanged(&VXWrapper::GetSelectedTank()); });
    // The events only report later changes, so the first tank is shown by hand.
    OnSelectedTankChanged(&VXWrapper::GetSelectedTank());
}

void TankNameplate::OnSelectedTankChanged(const GUITank* tankInfo) {
    if (!tankInfo)
        return;
    nameText->SetText(tankInfo->GetTankNameLocalization());
    hpLabel->SetText(
        std::to_string(CharacterManager::Instance().TankByType(tankInfo->type)->GetMaxHealthPoints()));
    rankIcon->SetDrawing(ContentManager::Instance().GetRankIconByLevel(
        ProgressManager::Instance().GetTankLevel(tankInfo->type)));
}

}
