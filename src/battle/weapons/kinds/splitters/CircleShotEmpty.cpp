#include "battle/weapons/kinds/splitters/CircleShotEmpty.h"

#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/MovementsPhysics.h"
#include "battle/weapons/kinds/splitters/CircleShot.h"

namespace GameFlow {

COMPONENT(CircleShotEmpty)

namespace {

constexpr float ArmingDelay = 0.1f;  // Until then it is still where it began.
constexpr float Depth = 200;         // So far below that place it is lost.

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

// It is back. The blast is that of the whole ring.
void CircleShotEmpty::ExplosionActions() {
    if (IsNeedDestroy() || std::exchange(_isActivated, true))
        return;
    if (CircleShot* thrower = GetThrower())
        thrower->ChildActivate();
    IncreaseDecreaseTerrain();
    SetNeedDestroy();
}

// Nothing stops it.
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
