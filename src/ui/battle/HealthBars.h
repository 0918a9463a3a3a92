#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;
class TweenPosition;

/// Both teams' health bars at the top of the screen. Lost health stays white for a moment and then shrinks.
class HealthBars : public Component {
    FIELDS(HealthBars, Component, leftTankProgressBar, leftTankProgressBarWhite, leftHealthLabel,
           leftTankHealthBarAnimation, rightTankProgressBar, rightTankProgressBarWhite, rightHealthLabel,
           rightTankHealthBarAnimation, whiteHealthBarDecreasePause, whiteHealthBarDecreaseSpeed, shakAmpl,
           shakeDuration)

public:
    Ref<Sprite> leftTankProgressBar;
    Ref<Sprite> leftTankProgressBarWhite;
    Ref<Text> leftHealthLabel;
    Ref<TweenPosition> leftTankHealthBarAnimation;  ///< Shakes the left bar when health is lost.
    Ref<Sprite> rightTankProgressBar;
    Ref<Sprite> rightTankProgressBarWhite;
    Ref<Text> rightHealthLabel;
    Ref<TweenPosition> rightTankHealthBarAnimation;
    float whiteHealthBarDecreasePause = 1;  ///< Seconds until the white part begins to shrink.
    /// At 1, the white part shrinks to nothing in about 0.4 seconds. Higher values are faster.
    float whiteHealthBarDecreaseSpeed = 1;
    Vec3 shakAmpl = {10, 0, 0};  ///< How far the right bar shakes. The left one shakes the opposite way.
    float shakeDuration = 0.3f;

    void CustomUpdate(float deltaTime);  ///< Shrinks the white parts. Called in each physics step.

    void StartWaiting();                 ///< Shrinks the white parts after whiteHealthBarDecreasePause.
    void StopWaiting() { StopTasks(); }  ///< White parts that are already shrinking go on.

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
