#pragma once

#include "battle/terrain/DestructibleObject.h"

namespace GameFlow {

class TweenPosition;
class TweenRotation;

/// What an animal does. Suicide: between two tanks the animal panics, and runs on in one direction, even over
/// the end of the ground.
NAMED_ENUM(AnimalMoveState, int, None = 0, Move = 1, Run = 2, Suicide = 3, Idle = 4)

/// An animal that walks up and down a stretch of the ground, and runs away from tanks.
class AnimalObject : public DestructibleObject {
    FIELDS(AnimalObject, DestructibleObject, movingSpeed, movingIndexOffset, movingStep, runSpeed,
           radiusForRun, runIndexOffset, suicideRadius, suicideSpeed, tweenPosition, tweenRotation,
           animationTrackIndex)

public:
    float movingSpeed = 350;
    /// How many surface points the animal walks to each side of where it has landed or calmed down.
    int movingIndexOffset = 10;
    int movingStep = 1;  ///< Surface points that a step covers.
    float runSpeed = 500;
    float radiusForRun = 1500;   ///< A tank within this distance makes the animal run away.
    int runIndexOffset = 20;     ///< Number of surface points that the animal runs away.
    float suicideRadius = 3000;  ///< Two tanks within this distance make the animal panic.
    float suicideSpeed = 1000;
    Ref<TweenPosition> tweenPosition;  ///< The animation that moves the animal to the following point.
    Ref<TweenRotation> tweenRotation;  ///< The animation that turns the animal along the slope.
    int animationTrackIndex = 1;       ///< Track of the skeleton that plays the animal's animations.

    AnimalMoveState GetAnimalMoveState() const { return _state; }
    void StartMoving() { SetAnimalMoveState(AnimalMoveState::Move); }
    void StopMoving();
    int GetCurrentRoutIndex() const { return _currentRoutIndex; }
    bool IsOnRight() const { return _onRight; }

    /// The slope between two points in degrees: 180 if level, more if the ground rises to the right, less if
    /// it falls. Less than 5 degrees count as level, except on the way up to the right.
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
    int _currentRoutIndex = 0;  // The surface point at which the animal stands or to which it walks.
    int _movingMinRoutIndex = 1;
    int _movingMaxRoutIndex = 1;
    int _endRunIndex = 0;
};

}
