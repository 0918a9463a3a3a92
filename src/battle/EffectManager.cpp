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
    SceneObject& effect = PoolManager::Instance().PoolForObject(*info->second).Pop();
    effect.SetParent(parent);
    effect.transform.SetPosition(localPosition);
    if (timeToDestroy > 0)
        ReturnLater(effect, timeToDestroy);
    return &effect;
}

Task<> EffectManager::ReturnLater(Ref<SceneObject> effect, float seconds) {
    co_await Seconds(seconds);
    if (effect)
        ObjectPoolHelper::ReturnToPool(*effect);
}

}
