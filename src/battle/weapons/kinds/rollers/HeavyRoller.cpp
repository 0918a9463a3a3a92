#include "battle/weapons/kinds/rollers/HeavyRoller.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/AnimalObject.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/MovementsPhysics.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "engine/core/Angle.h"
#include "engine/physics/GroundCollider.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(HeavyRoller)

namespace {

constexpr float AnimalDistance = 120;
constexpr float SlowestShare = 0.4f;  // Of its speed, on steep walls.

}

int HeavyRoller::GetCurrentRoutIndex() const {
    return GetGround().GetRoutIndex(GetPosition());
}

void HeavyRoller::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    movingDistance = GetWeaponLevel() < 2 ? firstLevelMovingDistance : secondLevelMovingDistance;
}

void HeavyRoller::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    ActivateOnStart();
}

bool HeavyRoller::MoveToLeft() const {
    return IsLeftOfOwner() != isBackRoller;
}

void HeavyRoller::PhysicActivity() {
    StartRoll(MoveToLeft(), WeaponActionType::DestroyTerrain);
}

void HeavyRoller::StartRoll(bool isToLeft, WeaponActionType actionAtEnd) {
    ShakeCamera();
    IsMoveLeft = isToLeft;
    _isMove = true;
    _x = GetPosition().x;
    IsDisablePhysic = true;
    SetCollidePosition({});
    actionType = actionAtEnd;
    const WeaponEffect* effect = GetWeaponEffect();
    if (const Ref<SceneObject> trail = effect ? effect->GetTrail() : nullptr)
        trail->transform.SetPosition(trail->transform.GetPosition() + Vec3{0, slideRollAfterCollision});
    SetActivatePosition(GetPosition() + Vec3{isToLeft ? -movingDistance : movingDistance, 0, 0});
}

void HeavyRoller::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (IsMove())
        GetMovementsPhysics()->MeetTankAround();  // Whoever it was thrown at.
    if (IsMove())
        Move(speed * deltaTime * deltaTimeMultiple);
    if (!IsMove())
        return;
    GetMovementsPhysics()->CheckIntersectionWithTankOverlap(GetSurfacePosition(_x).GetFlat() +
                                                            Vec2{0, RAYCAST_Y_OFFSET});
    CheckIntersectionWithAnimals();
}

// At either end of the ground it is gone.
void HeavyRoller::Move(float way) {
    const TerrainBase& ground = GetGround();
    const Vec2 normal = ground.GetOwner().Find<GroundCollider>()->GetNormal(_x);
    const float side = IsMoveLeft ? -1 : 1;
    _x += side * way * std::max(normal.y, SlowestShare);
    const int index = ground.GetRoutIndex(_x);
    if (index < 3 || index >= ground.GetSurfaceCount() - 1) {
        _isMove = false;
        return SetNeedDestroy();
    }
    SetPosition(GetSurfacePosition(_x) + Vec3::From(normal * height));
    SetWeaponAngle(ToDegrees(std::atan2(-side * normal.x, side * normal.y)));
}

void HeavyRoller::CheckIntersectionWithAnimals() {
    for (const Ref<ObjectOnTerrain>& object :
         std::vector(ObjectsOnTerrainManager::Instance().objectsOnTerrainList)) {
        auto* animal = object ? object->As<AnimalObject>() : nullptr;
        const Vec3 way = animal ? animal->GetTransform().GetWorldPosition() - GetPosition() : Vec3{};
        if (!animal || std::abs(way.x) > AnimalDistance || std::abs(way.y) > RAYCAST_Y_OFFSET)
            continue;
        animal->DestroyObject();
        DestroyAnimalActivity();
    }
}

void HeavyRoller::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    if (collision.Type != CollideObjectType::Tank)
        return;
    OnCollision(collision);
    OnCollisionWithTank();
}

void HeavyRoller::OnCollision(const CollisionInfo& collision) {
    Hit(collision.tank);
    DestroyTerrainActivity();
}

void HeavyRoller::OnCollisionWithTank() {
    PlayEffect(WeaponEffectType::OnHit);
}

void HeavyRoller::DestroyTerrainActivity() {
    Burst();
}

}
