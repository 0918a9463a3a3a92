#include "battle/terrain/Stone.h"

#include "battle/LevelObject.h"
#include "engine/physics/Collider.h"
#include "engine/physics/RigidBody.h"
#include "foundation/ObjectPoolHelper.h"
#include "foundation/PoolManager.h"

namespace GameFlow {

COMPONENT(Stone)

void Stone::OnContactBegin(const Contact& contact) {
    const LevelObject* other = contact.other.GetOwner().Find<LevelObject>();
    if (!other)
        return;
    if (!IsStartStone && other->collideObjectType == CollideObjectType::Terrain)
        Decompose();
}

void Stone::Decompose() {
    if (decomposeEffectTemplate) {
        const Ref<SceneObject> effect = PoolManager::Instance().PoolForObject(*decomposeEffectTemplate).Pop();
        effect->SetParent(*GetOwner().GetParent());
        effect->transform.SetPosition(GetTransform().GetPosition());
        After(1.5, [effect] {
            if (effect)
                ObjectPoolHelper::ReturnToPool(*effect);
        });
    }
    GetOwner().Destroy();
}

}
