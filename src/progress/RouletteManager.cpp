#include "progress/RouletteManager.h"

#include "engine/device/Journal.h"

namespace GameFlow {

COMPONENT(RouletteManager)

void RouletteManager::OpenChest(RouletteChestType type, bool isChestShown,
                                const std::function<void()>& callback) {
    Journal::Write("roulette", "OpenChest",
                   {{"type", std::string(NameOf(type))}, {"showChest", int(isChestShown)}});
    callback();
}

}
