#include "battle/overlays/GUIWeaponShootInfo.h"

#include "engine/Game.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Rectangle.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GUIWeaponShootInfo)

void GUIWeaponShootInfo::Show(const std::string& name) {
    damageLabel->SetText(name);
    tweenColorEnable->Restart();
    tweenPosition->endPosition = tweenPosition->beginPosition + Vec3{0, movementDist, 0};
    tweenPosition->SetEndState(0, {this, &GUIWeaponShootInfo::TweenPosition_OnFinished});
    Run(Fade());
}

// It is read to its end, also when the tank stands at the edge of the picture.
void GUIWeaponShootInfo::OnAfterFrame() {
    WorldSpaceUiBase::OnAfterFrame();
    Rectangle& place = GetPlace();
    const float width = std::min(damageLabel->GetNaturalSize().x, place.GetSize().x);
    const engine::Canvas& canvas = *GetOwner().FindInParents<engine::Canvas>();
    const float reach = canvas.FromPixels(engine::Game::Get().screen.size).x - width / 2;
    const Vec2 wanted = place.GetOffset();
    place.SetOffset({std::clamp(wanted.x, -reach, reach), wanted.y});
}

Task<> GUIWeaponShootInfo::Fade() {
    co_await Seconds(delayForStartTweenColor);
    tweenColorDisable->SetEndState();
}

void GUIWeaponShootInfo::TweenPosition_OnFinished(ITweener&) {
    GetOwner().Destroy();
}

}
