/*
 * Shows a rounded number that moves for the length of one tween, then raises an event and destroys
 * its object.
 */
#include "battle/overlays/GUIDamageInfoOverTank.h"

#include "battle/match/RoundHalfToEven.h"
#include "foundation/tweens/TweenPosition.h"

namespace GameFlow {

COMPONENT(GUIDamageInfoOverTank)

float GUIDamageInfoOverTank::GetShowingDuration() const {
    return tweenPositionUp->duration;
}

void GUIDamageInfoOverTank::ShowDamage(float damage) {
    pointsLabel->SetText(std::to_string(RoundHalfToEven(damage)));
    tweenPositionUp->SetEndState(0, {this, &GUIDamageInfoOverTank::TweenPositionUp_OnFinished});
}

void GUIDamageInfoOverTank::TweenPositionUp_OnFinished(ITweener&) {
    // Raised before Destroy, so subscribers run while the number's object is still there.
    OnDamagedOverTankShowed();
    GetOwner().Destroy();
}

}
