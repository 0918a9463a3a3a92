#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;
class TweenPosition;

/// The health bars of both teams at the top of the screen. The part of a bar for lost health stays white for
/// a moment and then shrinks.
class HealthBars : public Component {
    FIELDS(HealthBars, Component, leftTankProgressBar, leftTankProgressBarWhite, leftHealthLabel,
           leftTankHealthBarAnimation, rightTankProgressBar, rightTankProgressBarWhite, rightHealthLabel,
           rightTankHealthBarAnimation, whiteHealthBarDecreasePause, whiteHealthBarDecreaseSpeed, shakAmpl,
           shakeDuration)

public:
    Ref<Sprite> leftTankProgressBar;
    Ref<Sprite> leftTankProgressBarWhite;
    Ref<Text> leftHealthLabel;
    Ref<TweenPosition> leftTankHealthBarAnimation;  ///< A tween that shakes the left bar when health is lost.
    Ref<Sprite> rightTankProgressBar;
    Ref<Sprite> rightTankProgressBarWhite;
    Ref<Text> rightHealthLabel;
    Ref<TweenPosition> rightTankHealthBarAnimation;
    /// Seconds for which a bar shows lost health in white, before the white part begins to shrink.
    float whiteHealthBarDecreasePause = 1;
    /// The white part of a bar shrinks to nothing in 1 / whiteHealthBarDecreaseSpeed seconds, faster and
    /// faster.
    float whiteHealthBarDecreaseSpeed = 1;
    /// How far the right bar shakes when health is lost. The left bar shakes in the opposite direction.
    Vec3 shakAmpl = {10, 0, 0};
    float shakeDuration = 0.3f;

    /// Shrinks the white parts of the bars. Called in each physics step.
    void CustomUpdate(float deltaTime);

    /// Begins to shrink the white parts of the bars after whiteHealthBarDecreasePause.
    void StartWaiting();
    /// Cancels what StartWaiting has begun. White parts that are already shrinking go on.
    void StopWaiting() { StopTasks(); }

    void OnEnable() override;

private:
    void Tank_OnHealthChanged(Tank& tank, bool isRight, float ratio);
    void LevelTournamentWave_OnPlayerTankCreate();
    void LevelTournamentWave_OnGeneralTankHealthChange(float ratio);
    void Show(bool isRight, float ratio);
    void ShakeHealthBar(bool isRight) const;
    Task<> WaitForSlide();

    bool _isNeedDecreaseWhiteProgressBars = false;
    float _healthBarAnimationFactor = 0;
};

}
