#include "battle/overlays/GUIWeaponShootInfo.h"

#include "engine/Game.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Rectangle.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace GameFlow {

COMPONENT(GUIWeaponShootInfo)

namespace {

// Smallest distance between the weapon's name and the left and right edges of the screen.
constexpr float Margin = 24;

constexpr float Height = 70;  // Of a name.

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
    MoveBelowBars(std::numeric_limits<float>::max());
    Rectangle& place = GetPlace();
    const float width = std::min(damageLabel->GetNaturalSize().x, place.GetSize().x);
    const engine::Canvas& canvas = GetOwner().GetInParents<engine::Canvas>();
    const float edge = canvas.FromPixels({engine::Game::Get().screen.size.x, 0}).x;
    // If the window has just become much narrower, the canvas still has the old size for a frame.
    const float reach = std::max(edge - Margin - width / 2, 0.0f);
    const Vec2 wanted = place.GetOffset();
    place.SetOffset({std::clamp(wanted.x, -reach, reach), wanted.y});
    AvoidOthers();
}

// Two opponents of a cup often fire at once, side by side. The later name moves above or below the other one.
void GUIWeaponShootInfo::AvoidOthers() {
    Rectangle& place = GetPlace();
    for (const GUIWeaponShootInfo* other : GetOwner().GetParent()->FindAllInChildren<GUIWeaponShootInfo>()) {
        if (other == this)
            return;
        const Vec2 there = other->GetPlace().GetOffset();
        const Vec2 way = place.GetOffset() - there;
        const float width = (damageLabel->GetNaturalSize().x + other->damageLabel->GetNaturalSize().x) / 2;
        if (std::abs(way.x) >= width || std::abs(way.y) >= Height)
            continue;
        place.SetOffset({place.GetOffset().x, there.y + Height});
        if (way.y <= 0 || MoveBelowBars(Height) > 0)
            place.SetOffset({place.GetOffset().x, there.y - Height});
    }
}

Task<> GUIWeaponShootInfo::Fade() {
    co_await Seconds(delayForStartTweenColor);
    tweenColorDisable->SetEndState();
}

void GUIWeaponShootInfo::TweenPosition_OnFinished(ITweener&) {
    GetOwner().Destroy();
}

}
