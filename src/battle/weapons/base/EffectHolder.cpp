/*
 * Takes a visual effect from an object pool, attaches it to the owner and turns the owner to the
 * slope below. OnDisable gives the effect back.
 */
#include "battle/weapons/base/EffectHolder.h"

#include "battle/terrain/GroundSlope.h"
#include "engine/physics/Physics.h"
#include "foundation/pool/ObjectPool.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "foundation/pool/PoolManager.h"

namespace GameFlow {

COMPONENT(EffectHolder)

void EffectHolder::PlayEffect() {
    _idleEffect = PoolManager::Instance().PoolForObject(*effectTemplate).Pop();
    _idleEffect->SetParent(GetOwner());
    _idleEffect->transform.SetPosition({0, 0, effectZOffset});
    SetAngleForTerrain();
}

void EffectHolder::SetAngleForTerrain() {
    // Starting higher lets the ray meet the surface even if the owner lies slightly inside the
    // ground.
    const Vec2 above = GetTransform().GetWorldPosition().GetFlat() + Vec2{0, RAYCAST_Y_OFFSET};
    const Vec2 down = Vec2{0, -1}.GetRotated(GetTransform().GetWorldRotation());
    GetTransform().SetRotation(GetGroundSlope(Physics::Get().CastRay(above, down, RAY_LENGTH, {"Terrain"})));
}

void EffectHolder::OnDisable() {
    if (_idleEffect)
        ObjectPoolHelper::ReturnToPool(*_idleEffect);
    // Otherwise a second OnDisable would return the same effect again.
    _idleEffect = {};
}

}
