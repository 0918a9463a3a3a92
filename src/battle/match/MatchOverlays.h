#pragma once

#include "battle/LevelTeams.h"
#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(EmojiAnimationType)
DECLARE_ENUM(LevelState)
class Level;

/// What is shown at the tanks: names, health bars, aim and emojis.
class MatchOverlays {
public:
    explicit MatchOverlays(Level& level) : _level(level) {}

    void InitHUDWithNicknames() const;

    /// Puts all tanks onto the ground after the present frame, when the ground is ready.
    Task<> UpdateTanksPositionAfterFrame() const;

    /// Sets the layer of a team's tanks: "CurrentTank" if it is their turn, otherwise "Tank".
    void SetTankLayer(const Team& team, const char* layer) const;
    void SetActiveGUIObjects(LevelState state) const;

    /// Shows an emoji over the tank with this driver, if there is one.
    void ShowEmoji(EmojiAnimationType type, const std::string& driverId) const;

private:
    void SetActiveLabels(Tank& tank, bool isAiming) const;

    Level& _level;
};

}
