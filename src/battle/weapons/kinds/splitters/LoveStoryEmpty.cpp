#include "battle/weapons/kinds/splitters/LoveStoryEmpty.h"

#include "battle/weapons/kinds/splitters/LoveStory.h"
#include <algorithm>
#include <cmath>
#include <numbers>

namespace GameFlow {

COMPONENT(LoveStoryEmpty)

void LoveStoryEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    _side = IsFlyingLeft() ? -1.0f : 1.0f;
    size += sizeDelta * float(DivideNumber - 1);
    IsDisablePhysic = true;
}

// From the tip at 0 up to where both halves meet, at 1.
Vec2 LoveStoryEmpty::GetPointOfHeart(float share) const {
    const float t = (1 - share) * std::numbers::pi_v<float>;
    const float width = std::pow(std::sin(t), 3.0f);
    const float height =
        (13 * std::cos(t) - 5 * std::cos(2 * t) - 2 * std::cos(3 * t) - std::cos(4 * t) + 17) / 16;
    return Vec2{_side * width, height} * size;
}

void LoveStoryEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    _seconds += deltaTime;
    const float fallen = (_seconds - drawSeconds) / fallSeconds;
    const Vec2 place = GetPointOfHeart(std::min(_seconds / drawSeconds, 1.0f)) *
                       (1 - std::clamp(fallen * fallen, 0.0f, 1.0f) * float(fallen > 0));
    SetPosition(ParentWeaponCachedPosition + Vec3::From(place));
    if (fallen < 1)
        return;
    Burst();
}

void LoveStoryEmpty::BeforeDestroyActions() {
    if (auto* story = dynamic_cast<LoveStory*>(ParentWeapon.Get()))
        story->RemoveEmittedWeapon();
}

}
