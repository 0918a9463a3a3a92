#pragma once

#include "engine/core/Enum.h"
#include "foundation/assets/AssetLink.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

DECLARE_ENUM(EffectType)

struct EffectTypeInfo {
    FIELDS(EffectTypeInfo, void, effectType, effectTemplateLink)

    EffectType effectType{};
    AssetLink effectTemplateLink;
};

/// Plays visual effects by their type:
///
///     EffectManager::Instance().PlayEffectWith(EffectType::TankDustTwo, GetOwner(), {}, 1.5);
class EffectManager : public SingletonComponent<EffectManager> {
    FIELDS(EffectManager, SingletonComponent<EffectManager>, effectTypeInfos)

public:
    /// If a type is listed twice, the first entry counts.
    std::vector<EffectTypeInfo> effectTypeInfos;

    // Play a visual effect as a child of the parent, and remove it after timeToDestroy seconds, or never if
    // that is 0. PlayEffectWith returns null and logs a message if the type has no template.
    SceneObject* PlayEffectWith(EffectType effectType, SceneObject& parent, const Vec3& localPosition = {},
                                float timeToDestroy = 0);
    SceneObject& CreateEffect(const SceneObject& effect, SceneObject& parent, const Vec3& localPosition = {},
                              float timeToDestroy = 0);

private:
    const std::map<EffectType, AssetLink>& GetEffectsTypeInfoDictionary();
    Task<> ReturnLater(Ref<SceneObject> effect, float seconds);

    std::map<EffectType, AssetLink> _effectsTypeInfoDictionary;
};

}
