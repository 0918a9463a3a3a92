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
    return Animate(seconds, [=, this](float share) {
        _height = std::lerp(from, to, share);
        SetHeight(_height / 100);
    });
}

void EqualizerEmpty::Hide() {
    GroundElement::Hide();
    StopTasks();
    Run(Sink());
}

Task<> EqualizerEmpty::Sink() {
    co_await Stretch(0, _info.hidingTime);
    SetNeedDestroy();
}

}
