#pragma once

#include "engine/core/Enum.h"
#include "foundation/assets/AssetLink.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(EffectType)

/// What an effect looks like.
struct EffectTypeInfo {
    FIELDS(EffectTypeInfo, void, effectType, effectTemplateLink)

    EffectType effectType{};
    AssetLink effectTemplateLink;
};

/// Plays visual effects by name:
///
///     EffectManager::Instance().PlayEffectWith(EffectType::TankDustTwo, GetOwner(), {}, 1.5);
class EffectManager : public SingletonComponent<EffectManager> {
    FIELDS(EffectManager, SingletonComponent<EffectManager>, effectTypeInfos)

public:
    std::vector<EffectTypeInfo> effectTypeInfos;  ///< The first one of a type counts.

    /// Plays it as a child of an object, and takes it away after some seconds if it is given any. Null and a
    /// report if nobody has drawn the effect.
    SceneObject* PlayEffectWith(EffectType effectType, SceneObject& parent, const Vec3& localPosition = {},
                                float timeToDestroy = 0);

    /// The same with the template of an effect.
    SceneObject& CreateEffect(const SceneObject& effect, SceneObject& parent, const Vec3& localPosition = {},
                              float timeToDestroy = 0);

private:
    const std::map<EffectType, AssetLink>& GetEffectsTypeInfoDictionary();
    Task<> ReturnLater(Ref<SceneObject> effect, float seconds);

    std::map<EffectType, AssetLink> _effectsTypeInfoDictionary;
};

}
