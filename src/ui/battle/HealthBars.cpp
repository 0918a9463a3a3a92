/*
 * Draws each health bar in two layers: a front that jumps to the new value and a white back that
 * lags behind a loss. Health events set the front through Show and start a countdown, which raises
 * a flag when it ends. CustomUpdate then moves the backs towards their fronts until its factor has
 * passed 1, and lowers the flag. Both bars share the flag and the factor, so they slide together.
 */
#include "ui/battle/HealthBars.h"

#include "battle/LevelTournamentWave.h"
#include "battle/tanks/Tank.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/tweens/TweenPosition.h"
#include "gameflow/LevelManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(HealthBars)

namespace {

constexpr float Sliver = 0.03f;  // The bar of a living tank always shows at least this share of full health.

}

void HealthBars::OnEnable() {
    Listen(Tank::OnHealthChanged, &HealthBars::Tank_OnHealthChanged);
    Listen(LevelTournamentWave::OnPlayerTankCreate, &HealthBars::LevelTournamentWave_OnPlayerTankCreate);
    Listen(LevelTournamentWave::OnGeneralTankHealthChange,
           &HealthBars::LevelTournamentWave_OnGeneralTankHealthChange);
}

// Shows the health of a tank. Not for the right bar in a tournament, which belongs to the whole wave.
void HealthBars::Tank_OnHealthChanged(Tank& tank, bool isRight, float ratio) {
    if (!isRight || LevelManager::Instance().currentLevelType != LevelType::LevelTournament) {
        (isRight ? rightHealthLabel : leftHealthLabel)->SetText(std::to_string(tank.GetHealthPoints()));
        // A ratio of 0.01 is drawn as 0.03, while exactly 0 empties the bar.
        Show(isRight, ratio > 0 ? std::max(ratio, Sliver) : 0);
    }
    StartWaiting();
}

void HealthBars::LevelTournamentWave_OnPlayerTankCreate() {
    Show(false, 1);
}

// The bar shows the average of the wave's tanks, and the number the sum of their health points.
void HealthBars::LevelTournamentWave_OnGeneralTankHealthChange(float ratio) {
    int health = 0;
    for (const Ref<Tank>& tank : LevelManager::Instance().GetLevel()->secondTeamTanks)
        health += tank ? tank->GetHealthPoints() : 0;
    rightHealthLabel->SetText(std::to_string(health));
    Show(true, ratio);
    StartWaiting();
}

void HealthBars::Show(bool isRight, float ratio) {
    Sprite& front = isRight ? *rightTankProgressBar : *leftTankProgressBar;
    Sprite& back = isRight ? *rightTankProgressBarWhite : *leftTankProgressBarWhite;
    const float before = front.GetShare();
    front.SetShare(ratio);
    // A gain lifts the white layer at once. After a loss it keeps its old length, and the part
    // beyond the front shows what was lost.
    if (ratio > before)
        back.SetShare(ratio);
    else if (ratio < before)
        ShakeHealthBar(isRight);
}

void HealthBars::StartWaiting() {
    Run(WaitForSlide());
}

Task<> HealthBars::WaitForSlide() {
    co_await Seconds(whiteHealthBarDecreasePause);
    _isNeedDecreaseWhiteProgressBars = true;
}

void HealthBars::CustomUpdate(float deltaTime) {
    if (!_isNeedDecreaseWhiteProgressBars)
        return;
    // The step that passes 1 still slides, with a share clamped to 1 that lands on the front. The
    // reset follows one step later.
    if (_healthBarAnimationFactor > 1) {
        _isNeedDecreaseWhiteProgressBars = false;
        _healthBarAnimationFactor = 0;
        return;
    }
    _healthBarAnimationFactor += deltaTime * whiteHealthBarDecreaseSpeed;
    const auto slide = [share = std::clamp(_healthBarAnimationFactor, 0.0f, 1.0f)](Sprite& back, float end) {
        // The share applies to the remaining gap: with back 0.8, end 0.4 and share 0.25, the back
        // moves to 0.7.
        back.SetShare(back.GetShare() + share * (end - back.GetShare()));
    };
    slide(*rightTankProgressBarWhite, rightTankProgressBar->GetShare());
    slide(*leftTankProgressBarWhite, leftTankProgressBar->GetShare());
}

void HealthBars::ShakeHealthBar(bool isRight) const {
    TweenPosition& shake = isRight ? *rightTankHealthBarAnimation : *leftTankHealthBarAnimation;
    // A hit during a shake doesn't restart it.
    if (shake.IsRun())
        return;
    shake.endPosition = {isRight ? shakAmpl.x : -shakAmpl.x, shakAmpl.y, shakAmpl.z};
    shake.duration = shakeDuration;
    shake.ResetTween();
    shake.Play();
}

}
