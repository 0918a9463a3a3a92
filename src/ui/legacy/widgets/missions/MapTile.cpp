/*
 * Sets the bar of a map tile at once, or fills it over time after a delay.
 */
#include "ui/legacy/widgets/missions/MapTile.h"

#include "legacy/toolkit/SpriteProgressBar.h"

#include <cmath>

namespace GameFlow {

COMPONENT(MapTile)

float MapTile::GetProgress() const {
    return progressBar->GetFillAmount();
}

void MapTile::SetProgress(float progress) {
    progressBar->SetFillAmount(progress);
}

void MapTile::FillProgress(float delay, float fillTime) {
    _timeLeft = delay + fillTime;
    _fillTime = fillTime;
}

void MapTile::OnFrame() {
    if (_timeLeft <= 0)
        return;
    _timeLeft -= Time::Delta();
    // Nothing moves during the delay. The fill then starts fast and slows down: after half of the
    // time it is at 1 - 0.125 = 0.875.
    if (_timeLeft < _fillTime)
        SetProgress(1 - std::pow(std::max(_timeLeft, 0.0f) / _fillTime, 3.0f));
}

}
