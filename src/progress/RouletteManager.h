#pragma once

#include "foundation/SingletonComponent.h"
#include "progress/RouletteChestType.h"

#include <functional>

namespace GameFlow {

/// Draws what is in a chest. As long as the game has no window for that, chests stay away, and whoever opens
/// one all the same finds nothing.
class RouletteManager : public SingletonComponent<RouletteManager> {
    FIELDS(RouletteManager, SingletonComponent<RouletteManager>)

public:
    /// Calls back when the player has taken it.
    void OpenChest(RouletteChestType type, bool isChestShown, const std::function<void()>& callback);
};

}
