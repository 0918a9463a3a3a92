#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;
class TweenPosition;

/// The health bars of both teams at the top of the screen. Lost health stays white for a moment and then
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
    Ref<TweenPosition> leftTankHealthBarAnimation;  ///< Shakes the bar when health is lost.
    Ref<Sprite> rightTankProgressBar;
    Ref<Sprite> rightTankProgressBarWhite;
    Ref<Text> rightHealthLabel;
    Ref<TweenPosition> rightTankHealthBarAnimation;
    float whiteHealthBarDecreasePause = 1;  ///< Seconds until lost health begins to slide away.
    /// In each step the white part moves by a share of the remaining way. That share grows by this much a
    /// second.
    float whiteHealthBarDecreaseSpeed = 1;
    /// How far the right bar shakes. The left bar shakes in the opposite direction.
    Vec3 shakAmpl = {10, 0, 0};
    float shakeDuration = 0.3f;

    /// Moves the white parts of the bars. Called in each step of the match.
    void CustomUpdate(float deltaTime);

    /// Lets the white parts slide after whiteHealthBarDecreasePause.
    void StartWaiting();
    /// Cancels slides that haven't begun yet.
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
