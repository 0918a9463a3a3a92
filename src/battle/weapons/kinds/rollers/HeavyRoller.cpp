#include "battle/weapons/kinds/rollers/HeavyRoller.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/AnimalObject.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/terrain/TerrainBase.h"
#include "engine/physics/BoxCollider.h"
#include "engine/physics/GroundCollider.h"

#include <cmath>

namespace GameFlow {

COMPONENT(HeavyRoller)

namespace {

constexpr float ProbeHeight = 100;  // Where it looks for tanks, above its middle.
constexpr float AnimalDistance = 120;
constexpr float SlowestShare = 0.4f;  // Of its speed, on steep walls.

}

float HeavyRoller::GetMovingDistance() const {
    return GetWeaponLevel() < 2 ? firstLevelMovingDistance : secondLevelMovingDistance;
}

void HeavyRoller::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    if (ParentWeapon)
        PhysicActivity();
}

// It lands on the ground and rolls on, or on a tank.
void HeavyRoller::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    if (collision.tank)
        OnCollision(*collision.tank);
    else if (!_isMove)
        PhysicActivity();
}

void HeavyRoller::PhysicActivity() {
    const bool isLeftOfOwner = tankOwner && tankOwner->GetTransform().GetWorldPosition().x > GetPosition().x;
    StartRoll(isLeftOfOwner != isBackRoller);
}

void HeavyRoller::StartRoll(bool isToLeft) {
    ShakeCamera();
    IsMoveLeft = isToLeft;
    IsDisablePhysic = true;
    SetCollidePosition({});
    _isMove = true;
    _wayLeft = GetMovingDistance();
}

void HeavyRoller::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (!IsMoving())
        return;
    Roll(speed * deltaTime * deltaTimeMultiple);
    MeetOthers();
    if (IsMoving() && _wayLeft <= 0)
        EndRoll();
}

// At either end of the ground it is gone.
void HeavyRoller::Roll(float way) {
    const TerrainBase& ground = GetGround();
    const Vec2 normal = ground.GetOwner().Find<GroundCollider>()->GetNormal(GetPosition().x);
    const float side = IsMoveLeft ? -1 : 1;
    const float x = GetPosition().x + side * way * std::max(normal.y, SlowestShare);
    if (x <= ground.leftBorder || x >= ground.rightBorder)
        return SetNeedDestroy();
    _wayLeft -= std::abs(x - GetPosition().x);
    SetPosition(GetSurfacePosition(x) + Vec3::From(normal * height));
    SetWeaponAngle(std::atan2(-side * normal.x, side * normal.y) * 180 / std::numbers::pi_v<float>);
}

void HeavyRoller::MeetOthers() {
    const Vec2 point = GetPosition().GetFlat() + Vec2{0, ProbeHeight};
    for (const Ref<Tank>& tank : Team(GetLevel().tanks)) {
        const auto* hull = tank && tank->IsAlive() ? tank->GetOwner().FindInChildren<BoxCollider>() : nullptr;
        if (hull && hull->Contains(point) && IsMoving())
            OnCollision(*tank);
    }
    for (const Ref<ObjectOnTerrain>& object :
         std::vector(ObjectsOnTerrainManager::Instance().objectsOnTerrainList))
        if (auto* animal = dynamic_cast<AnimalObject*>(object.Get()))
            if ((animal->GetTransform().GetWorldPosition().GetFlat() - point).GetLength() < AnimalDistance)
                animal->DestroyObject();
}

void HeavyRoller::OnCollision(Tank& tank) {
    PlayEffect(WeaponEffectType::OnHit);
    Hit(tank);
    DestroyTerrainActivity();
}

void HeavyRoller::DestroyTerrainActivity() {
    IncreaseDecreaseTerrain();
    ExplosionActions();
    SetNeedDestroy();
}

}
