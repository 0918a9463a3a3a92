#pragma once

#include "battle/terrain/DestructibleObject.h"

namespace GameFlow {

class TweenPosition;
class TweenRotation;

/// What an animal does. With a tank on each side it bolts.
NAMED_ENUM(AnimalMoveState, int, None = 0, Move = 1, Run = 2, Suicide = 3, Idle = 4)

/// An animal that minds its own business: it walks up and down a stretch of the ground, and runs from tanks.
class AnimalObject : public DestructibleObject {
    FIELDS(AnimalObject, DestructibleObject, movingSpeed, movingIndexOffset, movingStep, runSpeed,
           radiusForRun, runIndexOffset, suicideRadius, suicideSpeed, tweenPosition, tweenRotation,
           animationTrackIndex)

public:
    float movingSpeed = 350;
    int movingIndexOffset = 10;  ///< It walks so many points of the surface to each side of its place.
    int movingStep = 1;          ///< From so many points to the next it goes straight.
    float runSpeed = 500;
    float radiusForRun = 1500;   ///< A tank so near makes it run,
    int runIndexOffset = 20;     ///< so many points far.
    float suicideRadius = 3000;  ///< Two tanks so near make it bolt.
    float suicideSpeed = 1000;
    Ref<TweenPosition> tweenPosition;  ///< Takes it to the next point,
    Ref<TweenRotation> tweenRotation;  ///< and lays it along the slope.
    int animationTrackIndex = 1;       ///< Of its skeleton.

    AnimalMoveState GetAnimalMoveState() const { return _state; }
    void StartMoving() { SetAnimalMoveState(AnimalMoveState::Move); }
    void StopMoving();
    int GetCurrentRoutIndex() const { return _currentRoutIndex; }
    bool IsOnRight() const { return _onRight; }

    /// The slope of a way, whether it leads left or right. Level ground is 180, and so is most that is
    /// nearly.
    static float CalculateAngle(Vec2 from, Vec2 to);

    void Jump(float distanceRatio) override;
    void OnStart() override;
    void OnStep() override;

protected:
    void FinishedJump() override;

private:
    void SetAnimalMoveState(AnimalMoveState state);
    void EnableAnimation(bool loop, const char* name);
    void SetOnRight(bool onRight);
    void MirrorAnimal();
    void FindRoutIndex();
    void CalculateMovingDistance();
    bool HasLostGround() const;
    void Fall();
    void LookForTanks();
    bool IsBetweenTanks() const;
    bool IsTankHasSuicideOptions(const Tank& tank, const Vec3& position) const;
    void CalmDown();
    void TakeStep();
    float GetSpeed() const;
    void GoTo(int index);
    int GetLastIndex() const;

    AnimalMoveState _state = AnimalMoveState::None;
    bool _onRight = true;
    int _currentRoutIndex = 0;  // The point of the surface it stands on or walks to.
    int _movingMinRoutIndex = 1;
    int _movingMaxRoutIndex = 1;
    int _endRunIndex = 0;
};

}
