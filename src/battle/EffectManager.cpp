/*
 * Plays visual effects from object pools. PlayEffectWith finds the template for a type and hands
 * it to CreateEffect, which takes an instance from the pool of that template and attaches it to
 * the parent. With a positive time, ReturnLater waits and then puts the instance back.
 */
#include "battle/EffectManager.h"

#include "foundation/CustomDebug.h"
#include "foundation/pool/ObjectPool.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "foundation/pool/PoolableObjectInfo.h"
#include "foundation/pool/PoolManager.h"

namespace GameFlow {

COMPONENT(EffectManager)

const std::map<EffectType, AssetLink>& EffectManager::GetEffectsTypeInfoDictionary() {
    // Built on first use. Once the map has entries, later changes to effectTypeInfos have no
    // effect on it.
    if (_effectsTypeInfoDictionary.empty())
        for (const EffectTypeInfo& info : effectTypeInfos)
            _effectsTypeInfoDictionary.emplace(info.effectType, info.effectTemplateLink);
    return _effectsTypeInfoDictionary;
}

SceneObject* EffectManager::PlayEffectWith(EffectType effectType, SceneObject& parent,
                                           const Vec3& localPosition, float timeToDestroy) {
    const auto& links = GetEffectsTypeInfoDictionary();
    const auto link = links.find(effectType);
    const SceneObject* effect = link == links.end() ? nullptr : link->second.GetAsset();
    if (!effect) {
        CustomDebug::Log("Not set link to effect prefab with type " + std::string(NameOf(effectType)));
        return nullptr;
    }
    return &CreateEffect(*effect, parent, localPosition, timeToDestroy);
}

SceneObject& EffectManager::CreateEffect(const SceneObject& effect, SceneObject& parent,
                                         const Vec3& localPosition, float timeToDestroy) {
    SceneObject& played = *PoolManager::Instance().PoolForObject(effect).Pop();
    played.SetParent(parent);
    played.transform.SetPosition(localPosition);
    // With 0 or less, no return is scheduled, and the effect stays until other code removes it.
    if (timeToDestroy > 0)
        ReturnLater(played, timeToDestroy);
    return played;
}

// Returns a visual effect to its pool after some seconds, unless the effect was returned and played again in
// the meantime.
Task<> EffectManager::ReturnLater(Ref<SceneObject> effect, float seconds) {
    // Read before the wait. A pooled object can outlive its use here, so a valid Ref alone doesn't
    // show that it still plays the same effect.
    const int usage = effect->Get<PoolableObjectInfo>().usageCount;
    co_await Seconds(seconds);
    if (effect && effect->Get<PoolableObjectInfo>().usageCount == usage)
        ObjectPoolHelper::ReturnToPool(*effect);
}

}
