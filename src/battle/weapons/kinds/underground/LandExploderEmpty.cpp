/*
 * Times one tooth by its DivideNumber, sends the slider of its side to it and explodes. Tooth and
 * sliders refer to each other until OnDisable unlinks them.
 */
#include "battle/weapons/kinds/underground/LandExploderEmpty.h"

#include "battle/weapons/kinds/underground/LandExploderBorder.h"

namespace GameFlow {

COMPONENT(LandExploderEmpty)

void LandExploderEmpty::AddExploderBorder(LandExploderBorder& border) {
    _exploderBorders.push_back(border);
    border.activeWeapons.push_back(*this);
}

void LandExploderEmpty::UpdateWeapon(float deltaTime) {
    _timeSinceEnable += deltaTime;
    // Rounds odd numbers up, so 1 and 2 share place 2 and explode together, at 0.2 seconds with a
    // coefficient of 10.
    const int place = DivideNumber + DivideNumber % 2;
    if (_timeSinceEnable >= float(place) / explosionFrequencyCoeff && !IsNeedDestroy())
        DestroyTerrainActivity();
    AreaStrikeEmpty::UpdateWeapon(deltaTime);
}

void LandExploderEmpty::DestroyTerrainActivity() {
    // Odd numbers use slider 0, even ones slider 1, so the order of the AddExploderBorder calls
    // matters.
    if (const std::size_t side = DivideNumber % 2 == 0;
        side < _exploderBorders.size() && _exploderBorders[side])
        _exploderBorders[side]->Slide(GetPosition());
    AreaStrikeEmpty::DestroyTerrainActivity();
}

// The last tooth also removes the sliders.
void LandExploderEmpty::OnDisable() {
    for (const Ref<LandExploderBorder>& border : std::exchange(_exploderBorders, {})) {
        if (!border)
            continue;
        border->RemoveWeapon(*this);
        if (border->activeWeapons.empty())
            border->GetOwner().Destroy();
    }
}

}
