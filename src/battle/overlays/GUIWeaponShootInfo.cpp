/*
 * Shows a weapon's name that appears, moves up and vanishes. The move and the delayed fade run
 * side by side, and the end of the move destroys the object, whether or not the fade is done.
 */
#include "battle/overlays/GUIWeaponShootInfo.h"

#include "engine/ui/Rectangle.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GUIWeaponShootInfo)

namespace {

// Free space on both sides of a name, because two names side by side would read like one.
constexpr float Gap = 30;

}

void GUIWeaponShootInfo::Show(const std::string& name) {
    damageLabel->SetText(name);
    const Vec2 room = GetPlace().GetWantedSize();
    // A name 100 wide gets 100 + 2 * 30 = 160, but never more than the wanted width.
    GetPlace().SetSize({std::min(damageLabel->GetNaturalSize().x + 2 * Gap, room.x), room.y});
    tweenColorEnable->Restart();
    tweenPosition->endPosition = tweenPosition->beginPosition + Vec3{0, movementDist, 0};
    _flight = tweenPosition->endPosition.GetFlat();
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
