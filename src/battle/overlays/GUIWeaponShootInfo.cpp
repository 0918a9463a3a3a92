#include "battle/overlays/GUIWeaponShootInfo.h"

#include "engine/Game.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Rectangle.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GUIWeaponShootInfo)

namespace {

// The name of the weapon stays below the bars at the upper edge of the screen, which are this high.
constexpr float HeightOfBars = 160;
// Smallest distance between the weapon's name and the left and right edges of the screen.
constexpr float Margin = 24;

}

void GUIWeaponShootInfo::Show(const std::string& name) {
    damageLabel->SetText(name);
    tweenColorEnable->Restart();
    tweenPosition->endPosition = tweenPosition->beginPosition + Vec3{0, movementDist, 0};
    tweenPosition->SetEndState(0, {this, &GUIWeaponShootInfo::TweenPosition_OnFinished});
    Run(Fade());
}

// Keeps the weapon's name on the screen, even if the tank is at the edge of the picture or high up.
void GUIWeaponShootInfo::OnAfterFrame() {
    WorldSpaceUiBase::OnAfterFrame();
    Rectangle& place = GetPlace();
    const float width = std::min(damageLabel->GetNaturalSize().x, place.GetSize().x);
    const engine::Canvas& canvas = GetOwner().GetInParents<engine::Canvas>();
    const Vec2 corner = canvas.FromPixels({engine::Game::Get().screen.size.x, 0});
    const float reach = corner.x - Margin - width / 2;
    const float top = corner.y - HeightOfBars - place.GetSize().y / 2;
    const Vec2 wanted = place.GetOffset();
    place.SetOffset({std::clamp(wanted.x, -reach, reach), std::min(wanted.y, top)});
}

Task<> GUIWeaponShootInfo::Fade() {
    co_await Seconds(delayForStartTweenColor);
    tweenColorDisable->SetEndState();
}

void GUIWeaponShootInfo::TweenPosition_OnFinished(ITweener&) {
    GetOwner().Destroy();
}

}
