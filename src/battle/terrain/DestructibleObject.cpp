/*
 * Decides what tanks, explosions and the ground do to a plant or prop. Trigger contacts report
 * tanks and lead to StartCollision, which breaks or pushes the object. Solid contacts with the
 * terrain end a hop or fall through Land. _isJump stays true from the start of a hop until the
 * landing animation is over, and _isLanding keeps that animation from starting twice.
 */
#include "battle/terrain/DestructibleObject.h"

#include "battle/EffectManager.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "engine/physics/Collider.h"
#include "engine/physics/RigidBody.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/tweens/TweenSpriteScale.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(DestructibleObject)

RigidBody* DestructibleObject::GetRigidBody() const {
    return GetOwner().Find<RigidBody>();
}

// Removes the plant or prop if it has fallen off the ground.
void DestructibleObject::OnFrame() {
    constexpr float Lowest = -5000;
    if (GetTransform().GetWorldPosition().y < Lowest)
        ObjectsOnTerrainManager::Instance().RemoveObject(*this);
}

void DestructibleObject::OnContactBegin(const Contact& contact) {
    // A collider without a rigid body can't belong to a tank here, so it is ignored.
    const RigidBody* other = contact.other.GetRigidBody();
    const Tank* tank = contact.isTrigger && other ? other->GetOwner().Find<Tank>() : nullptr;
    if (tank)
        StartCollision(*tank);
}

void DestructibleObject::StartCollision(const Tank& tank) {
    const float tankSpeed = tank.GetEngine().GetSpeed();
    const float speed = std::abs(tankSpeed);
    // The random number is drawn only for tanks faster than destroySpeed. With a probability of
    // 20, the draws from 0 to 19 break the object.
    _isNeedDestroy =
        isNeedDestroyAtOnce || (speed > destroySpeed && float(Random::Range(0, 100)) < destroyProbability);
    if (_isNeedDestroy)
        return DestroyObject();
    if (speed > playEffectSpeed)
        PlayDecomposeEffect();
    // The speed keeps its sign, so a tank in reverse pushes the other way, and the force follows
    // the tank's slope. A speed of 300 gives 300 * 14 = 4200 by default.
    if (RigidBody* rigidBody = GetRigidBody())
        rigidBody->AddForce(
            Vec2{tankSpeed * ObjectPushingCoefficient, 0}.GetRotated(tank.GetRealTankZAngle()));
    // A push may lift the object off the ground, so the next contact with the terrain counts as a
    // landing.
    _isJump |= isNeedJumping;
}

void DestructibleObject::OnContactStay(const Contact& contact) {
    if (contact.isTrigger || contact.other.GetOwner().layer != Layer("Terrain"))
        return;
    if (IsNeedDestroyWithCollidTerrain)
        return DestroyObject();
    // This contact is reported again and again while the object stands on the ground. The exchange
    // lets the first report through, and _isLanding blocks the others until Land has finished.
    if (_isJump && !std::exchange(_isLanding, true))
        Land();
}

void DestructibleObject::Land() {
    const auto finish = [this] {
        _isLanding = false;
        FinishedJump();
    };
    if (!body)
        return finish();
    // Read while no landing animation runs, so it is the normal scale and not a squashed one. By
    // default the body becomes 1.2 times as wide and 0.8 times as high in 0.15 seconds, and needs
    // as long to return.
    const Vec2 scale = body->transform.GetScale().GetFlat();
    const Vec2 squashed = scale * Vec2{1 + jumpScaleOffsetX, 1 + jumpScaleOffsetY};
    const Duration half(jumpDuration / 2);
    Tween(*body).Scale(squashed, half).Scale(scale, half).Then(finish);
}

void DestructibleObject::Jump(float distanceRatio) {
    // The order matters: an object that can't hop returns before _isJump is set.
    if (!isNeedJumping || std::exchange(_isJump, true))
        return;
    // The force falls evenly with distance. At a ratio of 0.25, a jumpForce of 15000 gives 11250,
    // and from 1 on it gives nothing.
    if (RigidBody* rigidBody = GetRigidBody())
        rigidBody->AddForce({0, jumpForce * (1 - std::clamp(distanceRatio, 0.0f, 1.0f))});
}

void DestructibleObject::DestroyObject() {
    PlayDecomposeSound();
    PlayDecomposeEffect();
    AddDecalOnTerrain();
    // Comes last, because the steps before it still need the object's position and parent.
    ObjectsOnTerrainManager::Instance().RemoveObject(*this);
}

void DestructibleObject::PlayDecomposeSound() const {
    if (!destroySoundKey.empty())
        SoundManager::Instance().PlayAudioWithKey(destroySoundKey, GetTransform().GetWorldPosition());
}

void DestructibleObject::PlayDecomposeEffect() {
    if (!destructibleEffectTemplate)
        return;
    const SceneObject& place = destructibleEffectPosition ? *destructibleEffectPosition : GetOwner();
    // The effect hangs on the parent, so it can outlast a broken object. Its world position is
    // therefore converted to the parent's coordinates.
    SceneObject& parent = *GetOwner().GetParent();
    EffectManager::Instance().CreateEffect(*destructibleEffectTemplate, parent,
                                           parent.transform.FromWorld(place.transform.GetWorldPosition()),
                                           1.5);
}

void DestructibleObject::AddDecalOnTerrain() {
    if (!decalOnTerrain)
        return;
    // Takes the local position unchanged, so the object's parent and decalsRoot need the same
    // coordinates.
    const Vec3& position = GetTransform().GetPosition();
    SceneObject& decal = Instantiate(*decalOnTerrain, *TerrainManager::Instance().currentTerrain->decalsRoot);
    decal.transform.SetPosition({position.x, position.y, -140});
    decal.transform.SetScale({1.5, 1.5, 1.5});
    if (auto* tween = decal.FindInChildren<TweenSpriteScale>())
        tween->SetEnabled(true);
}

}
