#include "battle/weapons/kinds/splitters/CircleShotEmpty.h"

#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/flight/MovementsPhysics.h"
#include "battle/weapons/kinds/splitters/CircleShot.h"

namespace GameFlow {

COMPONENT(CircleShotEmpty)

namespace {

// Seconds until the boomerang can count as being back. At first it is still near its start.
constexpr float ArmingDelay = 0.1f;
constexpr float Depth = 200;  // A boomerang that is this far below its start is lost.

}

CircleShot* CircleShotEmpty::GetThrower() const {
    return dynamic_cast<CircleShot*>(ParentWeapon.Get());
}

void CircleShotEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    GetMovementsPhysics()->Acceleartion = accelerationAfterActivation / ForLevel(1.0f, 1.2f, 1.4f);
    Later(ArmingDelay, [this] { SetActivatePosition(GetStartPosition()); });
}

void CircleShotEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (GetPosition().y < GetStartPosition().y - Depth)
        SetNeedDestroy();
}

// Called when the boomerang is back. The CircleShot explodes instead, when all boomerangs are back.
void CircleShotEmpty::ExplosionActions() {
    if (IsNeedDestroy() || std::exchange(_isActivated, true))
        return;
    if (CircleShot* thrower = GetThrower())
        thrower->ChildActivate();
    IncreaseDecreaseTerrain();
    SetNeedDestroy();
}

// Explodes at a tank. The boomerang flies on, since nothing stops it.
void CircleShotEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    if (collision.Type == CollideObjectType::Tank)
        WeaponGeneral::ExplosionActions();
}

void CircleShotEmpty::BeforeDestroyActions() {
    if (CircleShot* thrower = GetThrower(); thrower && !_isActivated)
        thrower->ChildDestroy();
}

}
