/*
 * Prepares the roulettes and the number of chests, then opens one chest.
 */
#include "devtools/ChestTrial.h"

#include "gameflow/GUIScreenManager.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"

namespace GameFlow {

COMPONENT(ChestTrial)

void ChestTrial::OnStart() {
    GUIScreenManager::Instance();  // Creates the manager that opens the windows with prizes.
    RouletteManager& roulette = RouletteManager::Instance();
    // The comparison gives a weight of 1 to the wanted prize and 0 to the others, in each
    // roulette, so every entry with another prize loses its chance.
    for (RouletteInfo& info : roulette.infosByType)
        for (std::size_t i = 0; i < info.weights.size(); ++i)
            info.weights[i] = roulette.rewardsTypes[i] == prize;
    ProgressManager::Instance().SetChestsCountByType(RouletteManager::GetChestTypeFromRouletteType(chest),
                                                     count);
    roulette.OpenChest(chest, true);
}

}
