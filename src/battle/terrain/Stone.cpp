/*
 * Decides what a stone does on contact: a temporary stone crumbles on the ground, and a start
 * stone is kicked by a moving tank.
 */
#include "battle/terrain/Stone.h"

#include "battle/CollideObjectType.h"
#include "battle/EffectManager.h"
#include "battle/LevelObject.h"
#include "battle/tanks/Tank.h"
#include "engine/physics/Collider.h"
#include "engine/physics/RigidBody.h"

namespace GameFlow {

COMPONENT(Stone)

void Stone::OnContactBegin(const Contact& contact) {
    const CollideObjectType other = LevelObject::KindOf(contact.other);
    if (other == CollideObjectType::None)
        return;
    if (!IsStartStone && other == CollideObjectType::Terrain)
        Decompose();
    const Tank* tank = contact.other.GetOwner().FindInParents<Tank>();
    // The kick adds straight up to the direction of the contact velocity. For a velocity to the
    // right this is (1, 1) * 1100.
    if (IsStartStone && tank && tank->GetMovingState() != MovingState::None)
        GetOwner().Get<RigidBody>().AddForce((Vec2{0, 1} + contact.velocity.GetNormalized()) * tankPushStone,
                                             ForceMode::Impulse);
}

void Stone::Decompose() {
    // The effect hangs on the stone's parent, so it outlives the stone.
    if (decomposeEffectTemplate)
        EffectManager::Instance().CreateEffect(*decomposeEffectTemplate, *GetOwner().GetParent(),
                                               GetTransform().GetPosition(), 1.5);
    GetOwner().Destroy();
}

}
