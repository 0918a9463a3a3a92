/*
 * Creates a number above each given tank that has lost health, taking the loss from the tank's
 * last and present health, and counts the numbers made in this call.
 */
#include "battle/overlays/GUIDamageInfoOverTankController.h"

#include "battle/overlays/GUIDamageInfoOverTank.h"
#include "battle/tanks/Tank.h"
#include "gameflow/GUIManager.h"

namespace GameFlow {

COMPONENT(GUIDamageInfoOverTankController)

namespace {

constexpr float Height = 20;  // Distance from the middle of a tank up to the number.
constexpr float PlayerTankScale = 15;
constexpr float OtherTankScale = 5;

}

void GUIDamageInfoOverTankController::ShowRoundDamageInfoOnTank(const std::vector<Ref<Tank>>& tanks) {
    _countInfosOnScreen = 0;
    for (const Ref<Tank>& tank : tanks) {
        // A fall from 100 to 70 shows 30; a tank that gained health or kept it gets no number.
        const int lost = tank->LastHealthPoints - tank->GetHealthPoints();
        if (lost <= 0)
            continue;
        // The number becomes a sibling of the tank, not its child, so it doesn't turn or scale
        // with it.
        GUIDamageInfoOverTank& info = Instantiate(
            *damageInfoOverTankTemplate, *tank->GetOwner().GetParent(),
            tank->GetTransform().GetWorldPosition() + Vec3{0, Height * GUIManager::GetGuiScale(), 0});
        const float scale = tank->IsPlayerTank() ? PlayerTankScale : OtherTankScale;
        info.GetTransform().SetScale({scale, scale, 1});
        info.ShowDamage(float(lost));
        ++_countInfosOnScreen;
    }
}

}
