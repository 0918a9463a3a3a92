/*
 * Rolls a projectile along the surface points of the ground until it meets a tank, reaches its
 * distance or leaves the ground. StartRoll sets up the state, UpdateWeapon asks Move for the next
 * point whenever the last one is reached, and RollTo carries the roller there. Subclasses change
 * the behaviour through ActivateOnStart, OnCollision, OnCollisionWithTank, DestroyTerrainActivity
 * and DestroyAnimalActivity.
 */
#include "battle/weapons/kinds/rollers/HeavyRoller.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/AnimalObject.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/flight/MovementsPhysics.h"
#include "engine/physics/Physics.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(HeavyRoller)

namespace {

constexpr float RAY_LENGTH = 500;
constexpr Vec3 FromPoint = {2, -20, 0};

}

void HeavyRoller::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    // StartRoll reads this distance, so the level must be applied before the roll begins.
    movingDistance = GetWeaponLevel() < 2 ? firstLevelMovingDistance : secondLevelMovingDistance;
}

void HeavyRoller::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    ActivateOnStart();
}

bool HeavyRoller::MoveToLeft() const {
    // A roller to the left of its owner rolls further left, away from it. With isBackRoller the
    // result is reversed, so it rolls right, back towards the owner.
    return IsLeftOfOwner() != isBackRoller;
}

// Mirrors the projectile with all its child objects.
void HeavyRoller::SetMoveLeft(bool isMoveLeft) {
    _isMoveLeft = isMoveLeft;
    GetTransform().SetFlip(isMoveLeft, false);
}

void HeavyRoller::PhysicActivity() {
    StartRoll(MoveToLeft(), WeaponActionType::DestroyTerrain);
    GetTrailRoot().transform.SetPosition({0, slideRollAfterCollision, 0});
}

SceneObject& HeavyRoller::GetTrailRoot() const {
    // The projectile must have a child with this name.
    return *GetOwner().FindChild(WeaponEffect::TRAIL_ROOT_NAME);
}

void HeavyRoller::StartRoll(bool isToLeft, WeaponActionType actionAtEnd) {
    ShakeCamera();
    SetWeaponAngle(0);
    SetMoveLeft(isToLeft);
    _isMove = true;
    // Move only adds to this index, so it has to start at the surface point below the roller.
    CurrentRoutIndex = GetGround().GetRoutIndex(GetPosition());
    IsDisablePhysic = true;
    actionType = actionAtEnd;
    // Only x is shifted: from x 500 with a distance of 300, a roll to the left gives 200.
    SetActivatePosition(GetPosition() + Vec3{isToLeft ? -movingDistance : movingDistance, 0, 0});
    // Looks for a tank behind the roller: a roller that was thrown at a tank starts just outside the hull,
    // and would miss that tank if it rolled away.
    const Vec2 back = {isToLeft ? 15.0f : -15.0f, -15};
    // This comes last, because a tank found here can end the roll at once and needs the state
    // above.
    GetMovementsPhysics()->CheckIntersectionWithTankOverlap(GetPosition().GetFlat() + back);
}

void HeavyRoller::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (IsMove() && !_isBetweenPoints)
        Move();
    // Asked again, because Move stops the roller at a border.
    if (!IsMove())
        return;
    GetMovementsPhysics()->CheckIntersectionWithTankOverlap(GetPosition().GetFlat() +
                                                            Vec2{0, RAYCAST_Y_OFFSET});
    CheckIntersectionWithAnimals();
}

// The projectile ends at both borders of the ground.
void HeavyRoller::Move() {
    const int step = int(deltaTimeMultiple);
    CurrentRoutIndex += _isMoveLeft ? -step : step;
    // With 100 surface points, the roller may go to the indexes 3 to 98.
    if (CurrentRoutIndex < 3 || CurrentRoutIndex >= GetGround().GetSurfaceCount() - 1) {
        _isMove = false;
        return SetNeedDestroy();
    }
    Run(RollTo(GetPositionForTerrainIndex(CurrentRoutIndex) + FromPoint));
}

Task<> HeavyRoller::RollTo(Vec3 point) {
    // While this is set, UpdateWeapon doesn't call Move. Otherwise each update would start another
    // movement on top of this one.
    _isBetweenPoints = true;
    const Vec3 way = point - GetPosition();
    // Dividing the length by the speed keeps the roller equally fast on slopes, where the points
    // lie farther apart.
    co_await MoveBy(way, way.GetLength() / speed);
    _isBetweenPoints = false;
}

void HeavyRoller::CheckIntersectionWithAnimals() {
    // An animal has several colliders, but the roller hits it only once.
    std::vector<Ref<AnimalObject>> animals;
    for (const RayHit& hit : Physics::Get().CastRayThrough(
             GetPosition().GetFlat() + Vec2{0, RAYCAST_Y_OFFSET}, {0, -1}, RAY_LENGTH)) {
        const Ref<AnimalObject> animal = hit.collider->GetOwner().Find<AnimalObject>();
        // The ray also meets colliders that belong to no animal; for those the result is null.
        if (animal && !std::ranges::count(animals, animal))
            animals.push_back(animal);
    }
    for (const Ref<AnimalObject>& animal : animals) {
        animal->DestroyObject();
        DestroyAnimalActivity();
    }
}

void HeavyRoller::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    // Other collisions get only the base handling, so the hooks below can rely on a tank.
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
