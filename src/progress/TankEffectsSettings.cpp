/*
 * Starts each effect at each of its places and appends it to the caller's list, keeping what is
 * already there. The type None and null results are skipped, so no null entries are added.
 */
#include "progress/TankEffectsSettings.h"

#include "battle/EffectManager.h"

namespace GameFlow {

COMPONENT(TankEffectsSettings)

void TankEffectsSettings::SpawnEffects(std::vector<Ref<SceneObject>>& tankEffects) const {
    for (const auto& [type, roots] : tankDefaultEffectsSettings)
        for (const Ref<SceneObject>& root : roots)
            if (SceneObject* effect = type == EffectType::None
                                          ? nullptr
                                          : EffectManager::Instance().PlayEffectWith(type, *root))
                tankEffects.emplace_back(effect);
}

}
