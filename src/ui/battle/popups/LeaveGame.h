#pragma once

#include "engine/core/Enum.h"

#include <string>

namespace GameFlow {

DECLARE_ENUM(TankType)

/// The player's way out of a match that is not over.
class LeaveGame {
public:
    /// Leads to the menu. The match counts as left, not as lost.
    void Leave() const;

    /// The same, but analytics hears other names of the tanks.
    void Leave(std::string (*getTankName)(TankType)) const;
};

}
