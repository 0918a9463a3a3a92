#include "battle/weapons/base/ShellPose.h"

#include <cmath>

namespace GameFlow {

COMPONENT(ShellPose)

void ShellPose::OnEnable() {
    if (!std::exchange(_isCreated, true))
        _scale = GetTransform().GetScale();
    OnFrame();
}

void ShellPose::OnFrame() {
    _seconds += Time::Delta();
    const float heading = GetOwner().GetParent()->transform.GetWorldRotation();
    const bool isLeft = std::cos(heading * std::numbers::pi_v<float> / 180) < 0;
    const float phase = _seconds / wobbleSeconds * 2 * std::numbers::pi_v<float>;
    const float turn = wobble * std::sin(phase) + spin * _seconds;
    const float size = 1 + pulse * std::sin(phase);
    Transform& transform = GetTransform();
    if (isUpright)
        transform.SetWorldRotation(isLeft ? -turn : turn);
    else
        transform.SetRotation(isLeft ? turn : -turn);
    transform.SetFlip(isUpright && isLeft, !isUpright && isLeft);
    transform.SetScale({_scale.x * size, _scale.y / size, _scale.z});
}

}
