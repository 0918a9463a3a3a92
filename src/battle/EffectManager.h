#pragma once

#include "battle/EffectType.h"
#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace GameFlow {

/// Plays visual effects by name:
///
///     EffectManager::Instance().PlayEffectWith(EffectType::TankDustTwo, GetOwner(), {}, 1.5);
class EffectManager : public SingletonComponent<EffectManager> {
    FIELDS(EffectManager, SingletonComponent<EffectManager>, effectTypeInfos)

public:
    std::map<EffectType, Template<SceneObject>> effectTypeInfos;

    /// Plays it as a child of an object, and takes it away after some seconds if it is given any. Null and a
    /// report if nobody has drawn the effect.
    SceneObject* PlayEffectWith(EffectType effectType, SceneObject& parent, const Vec3& localPosition = {},
                                float timeToDestroy = 0);

    /// The same with the template of an effect.
    SceneObject& PlayEffect(const SceneObject& effect, SceneObject& parent, const Vec3& localPosition = {},
                            float timeToDestroy = 0);

private:
    Task<> ReturnLater(Ref<SceneObject> effect, float seconds);
};

}
