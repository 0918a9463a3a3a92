#pragma once

#include "battle/LevelTeams.h"
#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(EmojiAnimationType)
DECLARE_ENUM(LevelState)
class Level;

/// Shows what belongs to each tank, such as its aim, while it is of use.
class MatchOverlays {
public:
    explicit MatchOverlays(Level& level) : _level(level) {}

    void InitHUDWithNicknames() const;

    /// Puts all tanks onto the ground, when that is there.
    Task<> UpdateTanksPositionAfterFrame() const;

    /// The layer of a tank says whether it is its turn: "CurrentTank" or "Tank".
    void SetTankLayer(const Team& team, const char* layer) const;
    void SetActiveGUIObjects(LevelState state) const;

    /// Shows it over the tank of that driver, if there is one.
    void ShowEmoji(EmojiAnimationType type, const std::string& driverId) const;

private:
    void SetActiveLabels(Tank& tank, bool isAiming) const;

    Level& _level;
};

}
