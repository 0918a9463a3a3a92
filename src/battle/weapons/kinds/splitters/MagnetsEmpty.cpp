#include "battle/weapons/kinds/splitters/MagnetsEmpty.h"

#include "battle/terrain/MovementsPhysics.h"
#include "battle/weapons/base/Emission.h"
#include <cstdlib>

namespace GameFlow {

COMPONENT(MagnetsEmpty)

int MagnetsEmpty::GetPlaceInFan() const {
    const Emission* fan = ParentWeapon ? ParentWeapon->GetEmission() : nullptr;
    return fan ? DivideNumber - fan->GetCount() / 2 - 1 : 0;
}

void MagnetsEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    SetSpeedForSpawnedObjects();
}

void MagnetsEmpty::SetSpeedForSpawnedObjects() {
    const float share = maxIncreaseSpeedCoef - increaseSpeedStep * float(std::abs(GetPlaceInFan()));
    GetMovementsPhysics()->SetVelocity(GetVelocity() * share);
}

void MagnetsEmpty::PhysicActivity() {
    const int place = GetPlaceInFan();
    const float aside = place > 0 ? afterActivateAngle : -180 - afterActivateAngle;
    ChangeMoveParametrs(place == 0 ? -90 : aside, 0, 0.7f);
    actionType = WeaponActionType::None;
}

void MagnetsEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    Burst();
    ShakeCamera(DivideNumber == 1 ? CameraShakeType::EasyShake : CameraShakeType::MediumShake);
}

}
