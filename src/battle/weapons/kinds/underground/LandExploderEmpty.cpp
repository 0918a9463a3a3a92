#include "battle/weapons/kinds/underground/LandExploderEmpty.h"

#include "battle/weapons/kinds/underground/LandExploderBorder.h"

namespace GameFlow {

COMPONENT(LandExploderEmpty)

void LandExploderEmpty::SetExploderBorder(LandExploderBorder& border) {
    _exploderBorder = border;
    border.activeWeapons.push_back(*this);
}

void LandExploderEmpty::UpdateWeapon(float deltaTime) {
    AreaStrikeEmpty::UpdateWeapon(deltaTime);
    _timeSinceEnable += deltaTime;
    const int place = DivideNumber + DivideNumber % 2;
    if (_timeSinceEnable >= float(place) / explosionFrequencyCoeff && !IsNeedDestroy())
        DestroyTerrainActivity();
}

void LandExploderEmpty::DestroyTerrainActivity() {
    if (_exploderBorder)
        _exploderBorder->Slide(GetPosition());
    AreaStrikeEmpty::DestroyTerrainActivity();
}

// A slider that nobody needs any more goes too.
void LandExploderEmpty::OnDisable() {
    const Ref<LandExploderBorder> border = std::exchange(_exploderBorder, {});
    if (!border)
        return;
    border->RemoveWeapon(*this);
    if (border->activeWeapons.empty())
        border->GetOwner().Destroy();
}

}
