/*
 * Creates the configured effects at their places on a tank and gives them the rotation, scale and
 * drawing order that a menu needs. SpawnEffects walks through the settings and their roots, and
 * hands each new effect to the caller's list, if there is one. The component keeps no record of
 * them itself.
 */
#include "battle/tanks/TankEffectsSettings.h"

#include "battle/EffectManager.h"
#include "foundation/extensions/SceneObjectExtension.h"
#include "foundation/kinds/EffectType.h"

namespace GameFlow {

COMPONENT(TankEffectsSettings)

// The effects get the scale 1, because the canvas of their window already scales them.
void TankEffectsSettings::SpawnEffects(Layer layer, int orderInLayer, bool isUI,
                                       std::vector<Ref<SceneObject>>* tankEffects) const {
    // Outside the UI, a list that already has entries means that the effects exist, so a second
    // call adds no duplicates.
    if (!isUI && !(tankEffects && tankEffects->empty()))
        return;
    for (const auto& [type, roots, isFront] : tankDefaultEffectsSettings)
        for (const Ref<SceneObject>& root : roots) {
            SceneObject* effect =
                type == EffectType::None ? nullptr : EffectManager::Instance().PlayEffectWith(type, *root);
            if (!effect)
                continue;
            effect->transform.SetRotation(0);
            effect->transform.SetScale({1, 1, 1});
            // With orderInLayer 10, a front effect gets 15 and a back effect 10.
            const int order = orderInLayer + (isFront ? FRONT_EFFECT_ORDER_OFFSET : BACK_EFFECT_ORDER_OFFSET);
            SceneObjectExtension::SetSortingLayerRecursively(effect, layer, order);
            if (tankEffects)
                tankEffects->emplace_back(effect);
        }
}

}
