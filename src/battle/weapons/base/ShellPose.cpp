/*
 * Poses a projectile's picture in every frame, from its parent's heading and a clock of its own.
 * In flight the picture follows the heading. Once the weapon's physics is disabled, it can tilt
 * with the slope, or fall and stand upright. It must be on a child of the projectile.
 */
#include "battle/weapons/base/ShellPose.h"

#include "battle/terrain/GroundSlope.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Angle.h"
#include "engine/physics/GroundCollider.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace GameFlow {

COMPONENT(ShellPose)

void ShellPose::OnEnable() {
    // The scale is read only once, because OnFrame overwrites it and a reused picture would
    // otherwise start from a pulsed size.
    if (!std::exchange(_isCreated, true))
        _scale = GetTransform().GetScale();
    OnFrame();
}

void ShellPose::OnFrame() {
    _seconds += Time::Delta();
    const float heading = GetOwner().GetParent()->transform.GetWorldRotation();
    const bool isLeft = std::cos(ToRadians(heading)) < 0;
    const bool isOnGround = !IsWeaponInAir();
    const bool isAtRest = fallsAtRest && isOnGround;
    const float phase = _seconds / wobbleSeconds * 2 * std::numbers::pi_v<float>;
    const float turn = wobble * std::sin(phase) + (isAtRest ? 0 : spin * _seconds);
    const float size = 1 + pulse * std::sin(phase);
    Transform& transform = GetTransform();
    // Has to run before the rotation is set below, because StandOnSlope changes the rotation
    // itself.
    const float slope = heightOnGround > 0 && isOnGround && !fallsAtRest ? StandOnSlope() : 0;
    const bool isStanding = isUpright || isAtRest;
    if (isStanding)
        transform.SetWorldRotation(isLeft ? -turn : turn);
    else
        transform.SetRotation(slope + (isLeft ? turn : -turn));
    // A heading to the left already turns a flying picture upside down, so it is flipped
    // vertically. A standing one ignores the heading and is mirrored sideways.
    transform.SetFlip(isStanding && isLeft, !isStanding && isLeft);
    // Width grows as height shrinks, so the area stays the same: a size of 1.25 gives 1.25 by 0.8.
    transform.SetScale({_scale.x * size, _scale.y / size, _scale.z});
    if (isAtRest)
        FallOnGround();
}

bool ShellPose::IsWeaponInAir() const {
    const auto* weapon = GetOwner().GetParent()->Find<WeaponGeneral>();
    // A missing weapon or terrain counts as in the air, so the ground methods can use both without
    // a test.
    return !weapon || !weapon->IsDisablePhysic || !TerrainManager::Instance().currentTerrain;
}

// Only the picture falls. The projectile stays where it has stopped, so its explosion doesn't move.
void ShellPose::FallOnGround() {
    constexpr float Speed = 1400;
    GetOwner().GetParent()->Get<WeaponGeneral>().ClearTrail();
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    Vec3 place = GetTransform().GetWorldPosition();
    const float surface = terrain.GetOwner().Get<GroundCollider>().GetHeight(place.x);
    // Stops the fall at the resting height, even if one long frame would carry the picture below
    // it.
    place.y = std::max(surface + heightOnGround, place.y - Speed * Time::Delta());
    GetTransform().SetWorldPosition(place);
}

float ShellPose::StandOnSlope() {
    Transform& transform = GetTransform();
    // Removes the last frame's offset, so that it doesn't affect where the slope is measured.
    transform.SetPosition({});
    StandOnGround(transform);
    const float slope = transform.GetRotation();
    // Lifts the picture at a right angle to the slope, not straight up.
    transform.SetPosition(Vec3::From(Vec2{0, heightOnGround}.GetRotated(slope)));
    return slope;
}

}
