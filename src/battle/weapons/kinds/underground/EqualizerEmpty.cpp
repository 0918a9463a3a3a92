#include "battle/weapons/kinds/underground/EqualizerEmpty.h"

#include "battle/tanks/Tank.h"
#include <algorithm>
#include <cmath>
#include <numbers>

namespace GameFlow {

COMPONENT(EqualizerEmpty)

void EqualizerEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    GetTransform().SetWorldRotation(0);  // It grows upwards, wherever it came from.
}

// From 0 to 1, or a little more in the beginning.
float EqualizerEmpty::GetHeight(float seconds) const {
    if (seconds < initializeTime)
        return Ease(OutBack, seconds / initializeTime);
    if (seconds > workingTime)
        return 1 - (seconds - workingTime) / hidingTime;
    const float phase = (seconds - initializeTime) / movingTime * std::numbers::pi_v<float>;
    return std::lerp(minScaleY, 1.0f, 0.5f + std::cos(phase + float(DivideNumber - 1)) / 2);
}

void EqualizerEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    _seconds += float(Time::Step);
    GetTransform().SetScale({1, std::max(GetHeight(_seconds), 0.01f), 1});
    const Vec3 place = GetPosition();
    for (const float side : {-0.5f, 0.5f}) {
        SetPosition(place + Vec3{side * width, 0, 0});
        if (_seconds < workingTime)
            for (const Ref<Tank>& tank : FindTanksOnRay({0, 1}, rayLength))
                HitAgain(tank, damagePeriod);
    }
    SetPosition(place);
    if (_seconds < workingTime + hidingTime || IsNeedDestroy())
        return;
    Burst();
}

}
