/*
 * Moves the front health bar at once and lets the back one follow: SetHealthRatio restarts a
 * timer, OnFrame waits for it, and RunOut then lowers the back bar in steps.
 */
#include "battle/overlays/TankInfo.h"

namespace GameFlow {

COMPONENT(TankInfo)

void TankInfo::OnCreate() {
    SetActiveHealthBar(true);
}

void TankInfo::SetNickName(const std::string& name) {
    nickNameLabel->SetText(name);
}

void TankInfo::SetActiveHealthBar(bool isActive) {
    healthBarRootObject->SetActive(isActive);
}

void TankInfo::SetHealthBarColor(bool isPlayer) {
    frontHealthBar->color = isPlayer ? playerColor : enemyColor;
    frontHealthBar->SetShare(1);
}

void TankInfo::SetHealthRatio(float ratio) {
    _healthRatio = ratio;
    frontHealthBar->SetShare(ratio);
    // A RunOut still under way from an earlier hit would go on lowering the back bar during the
    // new wait.
    StopTasks();
    SetTimerActive(true);
}

void TankInfo::SetTimerActive(bool isActive) {
    _isTimerActive = isActive;
    _currentTimerTime = 0;
}

void TankInfo::OnFrame() {
    if (!_isTimerActive)
        return;
    _currentTimerTime += Time::Delta();
    if (_currentTimerTime < timerDuration)
        return;
    SetTimerActive(false);
    BackHealthBarApplyDamage();
}

void TankInfo::BackHealthBarApplyDamage() {
    const float gap = backHealthBar->GetShare() - _healthRatio;
    // Rounded down: a gap of 0.255 with a delta of 0.01 gives 25 steps of 0.0102. A gap below one
    // delta, or a negative one, starts nothing.
    const int steps = int(gap / decreaseBackHealthBarDelta);
    if (steps > 0)
        Run(RunOut(steps, gap / float(steps)));
}

Task<> TankInfo::RunOut(int steps, float drop) {
    for (int step = 0; step < steps; ++step) {
        backHealthBar->SetShare(backHealthBar->GetShare() - drop);
        co_await Seconds(decreaseBackHealthBarTime / float(steps));
    }
}

}
