/*
 * Fills a bar at once or over several frames, and holds it above the tank it belongs to. Callers
 * use a fill from 0 to 1, which UpdateFill maps to the range from minFill to maxFill of the sprite
 * and ActualFill maps back.
 */
#include "ui/legacy/widgets/result/ProgressBar.h"

#include "battle/tanks/Tank.h"
#include "legacy/toolkit/SpriteProgressBar.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(ProgressBar)

float ProgressBar::ActualFill() const {
    // With a range from 0.1 to 0.9, a sprite amount of 0.3 is a fill of 0.25. The two limits must
    // differ, or this divides by 0.
    return (progressBar->GetFillAmount() - minFill) / (maxFill - minFill);
}

void ProgressBar::UpdateFill(float fill) {
    progressBar->SetFillAmount(minFill + (maxFill - minFill) * fill);
}

float ProgressBar::SpeedFill() const {
    constexpr float Slowest = 0.01f;
    // The lower limit keeps the speed above 0, because FillTo divides by it.
    return fillTime > 0 ? std::max((maxFill - minFill) / fillTime, Slowest) : Slowest;
}

void ProgressBar::SetFillAmount(float fill, bool immediately, const Callback& onFinished) {
    fill = std::clamp(fill, 0.0f, 1.0f);
    const bool isThere = std::abs(fill - ActualFill()) < 1e-6f;
    if (!isThere) {
        // Stops an earlier FillTo, which would otherwise pull the bar towards its old target.
        StopTasks();
        // FillTo calls onFinished itself when it ends, so this path returns before the call below.
        if (!immediately && IsActive())
            return Run(FillTo(fill, onFinished));
        UpdateFill(fill);
    }
    if (onFinished)
        onFinished();
}

Task<> ProgressBar::FillTo(float fill, Callback onFinished) {
    for (float time = std::abs(fill - ActualFill()) / SpeedFill(); time > 0; time -= Time::Delta()) {
        const float step = SpeedFill() * Time::Delta();
        // The clamp allows movement both up and down, and shortens the last step so that the bar
        // doesn't pass its target.
        UpdateFill(ActualFill() + std::clamp(fill - ActualFill(), -step, step));
        co_await NextFrame();
    }
    UpdateFill(fill);
    if (onFinished)
        onFinished();
}

void ProgressBar::OnAfterFrame() {
    constexpr Vec3 AboveTank = {0, 300, 0};
    const Tank* tank = GetOwner().FindInParents<Tank>();
    if (!tank)
        return;
    GetTransform().SetWorldPosition(tank->GetTransform().GetWorldPosition() + AboveTank);
    // The bar stays upright even when the tank above it in the hierarchy turns.
    GetTransform().SetWorldRotation(0);
}

}
