#include "battle/weapons/kinds/splitters/CircleShotEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/MovementsPhysics.h"
#include "battle/weapons/kinds/splitters/CircleShot.h"

namespace GameFlow {

COMPONENT(CircleShotEmpty)

void CircleShotEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    GetMovementsPhysics()->Acceleartion = accelerationAfterActivation * SCALE / ForLevel(1.0f, 1.2f, 1.4f);
}

// It is back as soon as it has flown past the place where it began, on its way home.
void CircleShotEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    const Vec2 out = Vec2{1, 0}.GetRotated(GetStartVelocityAngle());
    const Vec2 way = (GetPosition() - GetStartPosition()).GetFlat();
    if (way.x * out.x + way.y * out.y >= 0 || IsNeedDestroy())
        return;
    _isActivated = true;
    IncreaseDecreaseTerrain(GetStartPosition(), terrainDestroyRadius, bezierCraterType);
    SetNeedDestroy();
}

// The ground does not stop it.
void CircleShotEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    if (collision.Type != CollideObjectType::Tank)
        return;
    ExplosionActions();
}

void CircleShotEmpty::BeforeDestroyActions() {
    if (auto* thrower = dynamic_cast<CircleShot*>(ParentWeapon.Get()))
        _isActivated ? thrower->ChildActivate() : thrower->ChildDestroy();
}

}
