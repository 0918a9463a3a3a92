/*
 * Moves an animal from one surface point of the ground to the next with tweens, and hands it over
 * to physics while it jumps or falls. _state steers this: OnStep does nothing in None; otherwise
 * it checks for lost ground, lets the tanks change the state, and starts another step once the
 * position tween has ended. The steps share _currentRoutIndex as the place on the surface, so it
 * has to be found again after physics has moved the animal. The states other than None need a
 * current terrain.
 */
#include "battle/terrain/AnimalObject.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Angle.h"
#include "engine/core/Random.h"
#include "engine/physics/RigidBody.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"
#include "gameflow/LevelManager.h"

#include <algorithm>
#include <array>

namespace GameFlow {

COMPONENT(AnimalObject)

namespace {

constexpr auto MOVE_ANIMATION_NAME_WALK = "walk";
constexpr auto MOVE_ANIMATION_NAME_RUN = "run";
constexpr auto MOVE_ANIMATION_NAME_IDLE = "idle";

constexpr float TurnSeconds = 0.1f;

}

void AnimalObject::OnStart() {
    if (!TerrainManager::Instance().currentTerrain)
        return;  // Tools can show an animal without a ground.
    FindRoutIndex();
    CalculateMovingDistance();
    SetOnRight(Random::Range(0, 2) == 0);
}

void AnimalObject::FindRoutIndex() {
    _currentRoutIndex =
        TerrainManager::Instance().currentTerrain->GetRoutIndex(GetTransform().GetWorldPosition());
}

int AnimalObject::GetLastIndex() const {
    return TerrainManager::Instance().currentTerrain->GetSurfaceCount() - 1;
}

// The range is cut to the surface. With an offset of 10 on a long ground, index 40 gives 30 to 50,
// and index 5 gives 1 to 15.
void AnimalObject::CalculateMovingDistance() {
    _movingMinRoutIndex = std::max(_currentRoutIndex - movingIndexOffset, 1);
    _movingMaxRoutIndex = std::min(_currentRoutIndex + movingIndexOffset, GetLastIndex());
}

void AnimalObject::StopMoving() {
    // None also enables the rigid body, so the tween has to stop, or both would move the animal.
    SetAnimalMoveState(AnimalMoveState::None);
    tweenPosition->SetEnabled(false);
}

// Physics moves the animal only in the state None, for example during a fall.
void AnimalObject::SetAnimalMoveState(AnimalMoveState state) {
    // Setting the same state again must not restart its animation: LookForTanks sets Run in each
    // step while a tank is near.
    if (std::exchange(_state, state) == state)
        return;
    if (RigidBody* rigidBody = GetRigidBody())
        rigidBody->SetEnabled(state == AnimalMoveState::None);
    if (state == AnimalMoveState::Move)
        EnableAnimation(true, MOVE_ANIMATION_NAME_WALK);
    else if (state == AnimalMoveState::Idle)
        EnableAnimation(true, MOVE_ANIMATION_NAME_IDLE);
    else if (state != AnimalMoveState::None)
        EnableAnimation(true, MOVE_ANIMATION_NAME_RUN);
}

void AnimalObject::EnableAnimation(bool loop, const char* name) {
    if (const auto animation = GetOwner().FindInChildren<SkeletonAnimation>())
        animation->GetSkeleton().Play(name, {.track = animationTrackIndex, .loop = loop});
}

// Mirrors only on a real change, because MirrorAnimal flips the sign of the scale whatever it was
// before.
void AnimalObject::SetOnRight(bool onRight) {
    if (std::exchange(_onRight, onRight) != onRight)
        MirrorAnimal();
}

void AnimalObject::MirrorAnimal() {
    const Vec3& scale = GetTransform().GetScale();
    GetTransform().SetScale({-scale.x, scale.y, scale.z});
}

void AnimalObject::Jump(float distanceRatio) {
    if (isNeedJumping)
        StopMoving();
    DestructibleObject::Jump(distanceRatio);
}

// Finds the surface point again, because the animal may have slid down a slope.
void AnimalObject::FinishedJump() {
    DestructibleObject::FinishedJump();
    FindRoutIndex();
    StartMoving();
}

void AnimalObject::OnStep() {
    if (_state == AnimalMoveState::None)
        return;
    if (HasLostGround())
        return Fall();
    LookForTanks();
    if (_state != AnimalMoveState::Idle && !tweenPosition->IsRun())
        TakeStep();
}

bool AnimalObject::HasLostGround() const {
    constexpr float Reach = 40;  // The feet look for ground within this distance to each side and below.
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    const auto [x, y, z] = GetTransform().GetPosition();
    // One place with ground in reach is enough to hold the animal. Above level ground at height
    // 100, it still stands at 140 and falls from anything higher.
    return std::ranges::all_of(std::array{x, x - Reach, x + Reach}, [&, y = y](float place) {
        return y > Reach + terrain.GetSurfaceHeight(place);
    });
}

// Lets the animal fall upright. If it landed on its nose, as after climbing a cliff, its feet would find no
// ground, and it would fall and land for ever.
void AnimalObject::Fall() {
    StopMoving();
    GetTransform().SetRotation(0);
    DestructibleObject::Fall();
}

bool AnimalObject::IsBetweenTanks() const {
    const Level* level = LevelManager::Instance().GetLevel();
    const Vec3 position = GetTransform().GetWorldPosition();
    return level && std::ranges::count_if(level->tanks, [&](const Ref<Tank>& tank) {
                        return tank && IsTankHasSuicideOptions(*tank, position);
                    }) >= 2;
}

bool AnimalObject::IsTankHasSuicideOptions(const Tank& tank, const Vec3& position) const {
    const Vec2 way = (tank.GetTransform().GetWorldPosition() - position).GetFlat();
    return tank.IsAlive() && way.GetLength() < suicideRadius;
}

void AnimalObject::LookForTanks() {
    const Level* level = LevelManager::Instance().GetLevel();
    // Panic starts only from Run or Idle, so a walking animal first has to notice a tank. It ends
    // when the level lists fewer than two tanks.
    if (_state != AnimalMoveState::Move && IsBetweenTanks())
        SetAnimalMoveState(AnimalMoveState::Suicide);
    else if (_state == AnimalMoveState::Suicide && (!level || level->tanks.size() < 2))
        SetAnimalMoveState(AnimalMoveState::Move);
    if (!level || _state == AnimalMoveState::Suicide)
        return;
    const Vec3 position = GetTransform().GetWorldPosition();
    const Tank* tank = level->GetNearestAliveTank(position);
    if (!tank)
        return;

    const Vec2 way = (position - tank->GetTransform().GetWorldPosition()).GetFlat();
    if (way.GetLength() > radiusForRun) {
        if (_state != AnimalMoveState::Move) {
            // Takes a step at once instead of waiting for the tween, whose duration still belongs
            // to the old state.
            CalmDown();
            TakeStep();
        }
    } else if (_currentRoutIndex < 3 || _currentRoutIndex >= GetLastIndex() - 1) {
        // Near an end there is no room to run, so the animal waits until the tank is far away or a
        // second one makes it panic.
        SetAnimalMoveState(AnimalMoveState::Idle);
        tweenPosition->SetEnabled(false);
    } else {
        // The way leads from the tank to the animal, so a positive x means that the tank is on the
        // left and the animal flees to the right.
        SetOnRight(way.x > 0);
        SetAnimalMoveState(AnimalMoveState::Run);
        // The goal moves along while the tank is near. From index 50 to the right, an offset of 20
        // gives 70.
        _endRunIndex =
            std::clamp(_currentRoutIndex + (_onRight ? runIndexOffset : -runIndexOffset), 1, GetLastIndex());
    }
}

void AnimalObject::CalmDown() {
    CalculateMovingDistance();
    StartMoving();
}

// With a range of 30 to 50, a walking animal that faces right at 50 turns and goes to 49. In
// Suicide neither check applies, so the index runs on past the ends.
void AnimalObject::TakeStep() {
    const bool isRunOver = _onRight ? _currentRoutIndex > _endRunIndex : _currentRoutIndex < _endRunIndex;
    if (_state == AnimalMoveState::Run && isRunOver)
        CalmDown();
    const bool isAtEnd =
        _onRight ? _currentRoutIndex >= _movingMaxRoutIndex : _currentRoutIndex <= _movingMinRoutIndex;
    if (_state == AnimalMoveState::Move && isAtEnd)
        SetOnRight(!_onRight);
    GoTo(_currentRoutIndex + (_onRight ? movingStep : -movingStep));
}

float AnimalObject::GetSpeed() const {
    if (_state == AnimalMoveState::Suicide)
        return suicideSpeed;
    return _state == AnimalMoveState::Run ? runSpeed : movingSpeed;
}

// Beyond the ends of the surface, the outline of the ground leads down the cliff.
void AnimalObject::GoTo(int index) {
    _currentRoutIndex = index;
    const auto& points = TerrainManager::Instance().currentTerrain->startTerrainPoints;
    const Vec3 from = GetTransform().GetPosition();
    const Vec2 to = points[std::size_t(std::clamp(index, 0, int(points.size()) - 1))];
    tweenPosition->beginPosition = from;
    tweenPosition->endPosition = Vec3::From(to, from.z);
    // The duration follows from the distance to keep the speed even: 175 units at a speed of 350
    // take 0.5 seconds.
    tweenPosition->duration = (to - from.GetFlat()).GetLength() / GetSpeed();
    tweenPosition->ResetTween();
    tweenPosition->Play();

    // Brings the rotation into -180 to 180, or the tween could turn the animal almost full circle:
    // 350 becomes -10.
    tweenRotation->beginRotation = std::remainder(GetTransform().GetRotation(), 360.0f);
    tweenRotation->endRotation = CalculateAngle(from.GetFlat(), to) - 180;
    tweenRotation->duration = TurnSeconds;
    tweenRotation->ResetTween();
    tweenRotation->Play();
}

// Both directions give the same angle on the same slope, because the animal is mirrored and not
// turned round. Up a rise of 45 degrees to the right, the result is -135 + 360 = 225; back down to
// the left, it is 45 + 180 = 225. GoTo subtracts 180 and tilts the animal by 45.
float AnimalObject::CalculateAngle(Vec2 from, Vec2 to) {
    const float angle = ToDegrees(std::atan2(from.y - to.y, from.x - to.x)) + (to.x <= from.x ? 180.0f : 0);
    if (angle > 175 && angle < 185)
        return 180;
    return angle < 0 ? angle + 360 : angle;
}

}
