/*
 * Shows a name, raises it through its rectangle's offset, fades it, and then destroys its own
 * object.
 */
#include "ui/battle/GUIWeaponShootInfo.h"

#include "engine/ui/Rectangle.h"

namespace GameFlow {

COMPONENT(GUIWeaponShootInfo)

void GUIWeaponShootInfo::Show(const std::string& name) {
    damageLabel->SetText(name);
    damageLabel->color = simpleWeaponColor;
    const Ref<Rectangle> place = damageLabel->GetOwner().Find<Rectangle>();
    // With the default delay of 1, the fade ends at 1.4 seconds, within the 1.5-second climb.
    Tween(*damageLabel)
        .Value(0.0f, movementDist, 1.5s,
               [place](float height) {
                   place->SetOffset({0, height});
               })
        .At(Duration(delayForStartTweenColor))
        .Alpha(0, 0.4s)
        .Then([this] { GetOwner().Destroy(); });
}

}
