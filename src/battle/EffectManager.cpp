#include "battle/EffectManager.h"

#include "foundation/CustomDebug.h"
#include "foundation/ObjectPool.h"
#include "foundation/ObjectPoolHelper.h"
#include "foundation/PoolManager.h"

namespace GameFlow {

COMPONENT(EffectManager)

SceneObject* EffectManager::PlayEffectWith(EffectType effectType, SceneObject& parent,
                                           const Vec3& localPosition, float timeToDestroy) {
    const auto info = effectTypeInfos.find(effectType);
    if (info == effectTypeInfos.end() || !info->second) {
        CustomDebug::Log("No effect for " + std::string(NameOf(effectType)));
        return nullptr;
    }
    return &PlayEffect(*info->second, parent, localPosition, timeToDestroy);
}

SceneObject& EffectManager::PlayEffect(const SceneObject& effect, SceneObject& parent,
                                       const Vec3& localPosition, float timeToDestroy) {
    SceneObject& played = PoolManager::Instance().PoolForObject(effect).Pop();
    played.SetParent(parent);
    played.transform.SetPosition(localPosition);
    if (timeToDestroy > 0)
        ReturnLater(played, timeToDestroy);
    return played;
}

Task<> EffectManager::ReturnLater(Ref<SceneObject> effect, float seconds) {
    co_await Seconds(seconds);
    if (effect)
        ObjectPoolHelper::ReturnToPool(*effect);
}

}
