#include "battle/overlays/GUIWeaponShootInfo.h"

#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"

namespace GameFlow {

COMPONENT(GUIWeaponShootInfo)

void GUIWeaponShootInfo::Show(const std::string& name) {
    damageLabel->SetText(name);
    tweenColorEnable->Restart();
    tweenPosition->endPosition = tweenPosition->beginPosition + Vec3{0, movementDist, 0};
    tweenPosition->SetEndState(0, {this, &GUIWeaponShootInfo::TweenPosition_OnFinished});
    Run(Fade());
}

Task<> GUIWeaponShootInfo::Fade() {
    co_await Seconds(delayForStartTweenColor);
    tweenColorDisable->SetEndState();
}

void GUIWeaponShootInfo::TweenPosition_OnFinished(ITweener&) {
    GetOwner().Destroy();
}

}
