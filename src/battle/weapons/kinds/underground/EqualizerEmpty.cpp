#include "battle/weapons/kinds/underground/EqualizerEmpty.h"

#include <cmath>

namespace GameFlow {

COMPONENT(EqualizerEmpty)

void EqualizerEmpty::StartMovingAction() {
    GroundElement::StartMovingAction();
    Run(Pump());
}

Task<> EqualizerEmpty::Pump() {
    co_await Stretch(_info.maxScaleY, _info.initializeTime);
    for (bool isDown = true; IsHitsEnabled(); isDown = !isDown)
        co_await Stretch(isDown ? _info.minScaleY : _info.maxScaleY, _info.movingTime);
}

Task<> EqualizerEmpty::Stretch(float to, float seconds) {
    const Vec3 from = equalizerSprite->GetTransform().GetScale();
    return Animate(seconds, [=, this](float share) {
        equalizerSprite->GetTransform().SetScale({from.x, std::lerp(from.y, to, share), from.z});
    });
}

void EqualizerEmpty::CastRaycast() {
    for (const Ref<SceneObject>& root : rayCastRoots)
        BlastOnRay(*root, {0, 1}, rayLength);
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
