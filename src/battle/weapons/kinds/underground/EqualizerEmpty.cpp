#include "battle/weapons/kinds/underground/EqualizerEmpty.h"

#include <cmath>

namespace GameFlow {

COMPONENT(EqualizerEmpty)

void EqualizerEmpty::StartMovingAction() {
    GroundElement::StartMovingAction();
    IsDisablePhysic = true;
    GetTransform().SetWorldRotation(0);  // It grows upwards, wherever it came from.
    Run(Pump());
}

Task<> EqualizerEmpty::Pump() {
    co_await Stretch(_info.maxScaleY, _info.initializeTime);
    for (bool isDown = true; IsHitsEnabled(); isDown = !isDown)
        co_await Stretch(isDown ? _info.minScaleY : _info.maxScaleY, _info.movingTime);
}

Task<> EqualizerEmpty::Stretch(float to, float seconds) {
    const float from = _height;
    const bool isWorking = IsHitsEnabled();
    for (float time = 0; time < seconds && isWorking == IsHitsEnabled(); time += float(Time::Step)) {
        _height = std::lerp(from, to, time / seconds);
        SetHeight(_height / 100);
        co_await Wait(0);
    }
}

void EqualizerEmpty::Hide() {
    GroundElement::Hide();
    Run(Sink());
}

Task<> EqualizerEmpty::Sink() {
    co_await Stretch(0, _info.hidingTime);
    SetNeedDestroy();
}

}
