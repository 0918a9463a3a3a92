#include "battle/terrain/AnimalObject.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "engine/physics/RigidBody.h"
#include "gameflow/LevelManager.h"

#include <algorithm>
#include <array>

namespace GameFlow {

COMPONENT(AnimalObject)

namespace {

constexpr auto MOVE_ANIMATION_NAME_WALK = "walk";
constexpr auto MOVE_ANIMATION_NAME_RUN = "run";
constexpr auto MOVE_ANIMATION_NAME_IDLE = "idle";

}

void AnimalObject::OnStart() {
    SetOnRight(Random::Range(0, 2) == 0);
}

int AnimalObject::GetLastIndex() const {
    return TerrainManager::Instance().currentTerrain->GetSurfaceCount() - 1;
}

void AnimalObject::CalculateMovingDistance() {
    _movingMinRoutIndex = std::max(_currentRoutIndex - movingIndexOffset, 1);
    _movingMaxRoutIndex = std::min(_currentRoutIndex + movingIndexOffset, GetLastIndex());
}

// As long as it walks the ground carries it, without any physics; in the air it falls like everything else.
void AnimalObject::SetAnimalMoveState(AnimalMoveState state) {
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

void AnimalObject::FinishedJump() {
    DestructibleObject::FinishedJump();
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    _currentRoutIndex =
        std::clamp(terrain.GetRoutIndex(GetTransform().GetWorldPosition()) + 1, 1, GetLastIndex());
    CalculateMovingDistance();
    StartMoving();
}

// Nothing in a match depends on where it is, so it need not move in steps.
void AnimalObject::OnFrame() {
    DestructibleObject::OnFrame();
    if (_state == AnimalMoveState::None)
        return;
    if (HasLostGround())
        return Fall();
    LookForTanks();
    Walk();
}

bool AnimalObject::HasLostGround() const {
    constexpr float Reach = 40;  // Its feet find ground so far beside it, and so far below.
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    const auto [x, y, z] = GetTransform().GetPosition();
    return std::ranges::all_of(std::array{x, x - Reach, x + Reach}, [&, y = y](float place) {
        return y > Reach + terrain.GetSurfaceHeight(place);
    });
}

void AnimalObject::Fall() {
    StopMoving();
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
        if (_state != AnimalMoveState::Move)
            CalculateMovingDistance();
        SetAnimalMoveState(AnimalMoveState::Move);
    } else if (_currentRoutIndex < 3 || _currentRoutIndex >= GetLastIndex() - 1) {
        SetAnimalMoveState(AnimalMoveState::Idle);
    } else {
        SetOnRight(way.x > 0);
        SetAnimalMoveState(AnimalMoveState::Run);
        _endRunIndex =
            std::clamp(_currentRoutIndex + (_onRight ? runIndexOffset : -runIndexOffset), 1, GetLastIndex());
    }
}

float AnimalObject::GetSpeed() const {
    switch (_state) {
        case AnimalMoveState::Move:
            return movingSpeed;
        case AnimalMoveState::Run:
            return runSpeed;
        case AnimalMoveState::Suicide:
            return suicideSpeed;
        default:
            return 0;
    }
}

// From point to point of the surface, so that it goes down into craters too.
void AnimalObject::Walk() {
    const auto& points = TerrainManager::Instance().currentTerrain->startTerrainPoints;
    for (float rest = GetSpeed() * Time::Delta(); rest > 0;) {
        const Vec3& position = GetTransform().GetPosition();
        const Vec2 way = points[std::size_t(_currentRoutIndex)] - position.GetFlat();
        const float length = way.GetLength();
        if (length > rest) {
            GetTransform().SetPosition(position + Vec3::From(way * (rest / length)));
            return;
        }
        rest -= length;
        const Vec2 from = points[std::size_t(_currentRoutIndex)];
        GetTransform().SetPosition(Vec3::From(from, position.z));
        ChooseNextPoint();
        if (_currentRoutIndex < 1 || _currentRoutIndex > GetLastIndex())  // It has bolted off the stage.
            return ObjectsOnTerrainManager::Instance().RemoveObject(*this);
        TurnTo(from, points[std::size_t(_currentRoutIndex)]);
    }
}

void AnimalObject::ChooseNextPoint() {
    const bool isRunOver = _onRight ? _currentRoutIndex >= _endRunIndex : _currentRoutIndex <= _endRunIndex;
    if (_state == AnimalMoveState::Run && isRunOver) {
        CalculateMovingDistance();
        SetAnimalMoveState(AnimalMoveState::Move);
    }
    if (_state == AnimalMoveState::Move) {
        if (_currentRoutIndex <= _movingMinRoutIndex)
            SetOnRight(true);
        else if (_currentRoutIndex >= _movingMaxRoutIndex)
            SetOnRight(false);
    }
    _currentRoutIndex += _onRight ? movingStep : -movingStep;
}

// On nearly level ground it goes upright.
void AnimalObject::TurnTo(Vec2 from, Vec2 to) {
    const Vec2 right = _onRight ? to - from : from - to;
    const float slope = right.GetAngle();
    const float turn =
        std::remainder((std::abs(slope) < 5 ? 0 : slope) - GetTransform().GetRotation(), 360.0f);
    GetTransform().SetRotation(GetTransform().GetRotation() + turn * 0.4f);
}

}
