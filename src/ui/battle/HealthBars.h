#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;
class TweenPosition;

/// The health of both sides at the upper edge of the screen. What was lost stays white for a moment and then
/// slides away.
class HealthBars : public Component {
    FIELDS(HealthBars, Component, leftTankProgressBar, leftTankProgressBarWhite, leftHealthLabel,
           leftTankHealthBarAnimation, rightTankProgressBar, rightTankProgressBarWhite, rightHealthLabel,
           rightTankHealthBarAnimation, whiteHealthBarDecreasePause, whiteHealthBarDecreaseSpeed, shakAmpl,
           shakeDuration)

public:
    Ref<Sprite> leftTankProgressBar;
    Ref<Sprite> leftTankProgressBarWhite;
    Ref<Text> leftHealthLabel;
    Ref<TweenPosition> leftTankHealthBarAnimation;  ///< The shake.
    Ref<Sprite> rightTankProgressBar;
    Ref<Sprite> rightTankProgressBarWhite;
    Ref<Text> rightHealthLabel;
    Ref<TweenPosition> rightTankHealthBarAnimation;
    float whiteHealthBarDecreasePause = 1;  ///< Seconds.
    float whiteHealthBarDecreaseSpeed = 1;  ///< The slide gets so much faster each second.
    Vec3 shakAmpl = {10, 0, 0};             ///< Away from the clock.
    float shakeDuration = 0.3f;

    /// Moves on what slides.
    void CustomUpdate(float deltaTime);

    // What was lost waits before it slides. Nothing that waits will slide after a stop.
    void StartWaiting();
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
