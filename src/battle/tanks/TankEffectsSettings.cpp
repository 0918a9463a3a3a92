#include "battle/tanks/TankEffectsSettings.h"

#include "battle/EffectManager.h"
#include "foundation/extensions/SceneObjectExtension.h"
#include "foundation/kinds/EffectType.h"

namespace GameFlow {

COMPONENT(TankEffectsSettings)

// In a window they are as large as its canvas makes them.
void TankEffectsSettings::SpawnEffects(std::vector<Ref<SceneObject>>& tankEffects, int orderInLayer) const {
    for (const auto& [type, roots, isFront] : tankDefaultEffectsSettings)
        for (const Ref<SceneObject>& root : roots) {
            SceneObject* effect =
                type == EffectType::None ? nullptr : EffectManager::Instance().PlayEffectWith(type, *root);
            if (!effect)
                continue;
            const int order = orderInLayer + (isFront ? FRONT_EFFECT_ORDER_OFFSET : BACK_EFFECT_ORDER_OFFSET);
            if (order != 0)  // Otherwise it lies where its own template wants it.
                SceneObjectExtension::SetSortingLayerRecursively(effect, root->layer, order);
            tankEffects.emplace_back(effect);
        }
}

}
