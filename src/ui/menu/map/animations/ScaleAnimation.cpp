/*
 * Gives FinishableAnimation one number for the scale: it reads x but writes all three axes, so the
 * target becomes evenly scaled.
 */
#include "ui/menu/map/animations/ScaleAnimation.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Scale {

COMPONENT(ScaleAnimation)

float ScaleAnimation::Get() const {
    return target->transform.GetScale().x;
}

void ScaleAnimation::Set(const float& value) {
    target->transform.SetScale({value, value, value});
}

}
