/*
 * Forwards two requests about a tank: effects go to its TankEffectsSettings, and the analytics
 * name comes from ContentManager by tankType.
 */
#include "unused/battle/TankSetup.h"

#include "battle/tanks/TankEffectsSettings.h"
#include "progress/ContentManager.h"

namespace GameFlow {

void TankSetup::CreateStaticEffects(Layer layer, int orderInLayer,
                                    std::vector<Ref<SceneObject>>* tankEffects) const {
    // Without settings, nothing is added to tankEffects.
    if (tankDefaultEffectsSettings)
        tankDefaultEffectsSettings->SpawnEffects(layer, orderInLayer, true, tankEffects);
}

std::string TankSetup::GetNameTankForAnalytics() const {
    return ContentManager::GetNameTankForAnalytics(tankType);
}

}
