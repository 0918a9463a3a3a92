#pragma once

#include "battle/LevelTeams.h"
#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)

/// Shows names, health bars and the aim at the tanks of a match.
class MatchOverlays {
public:
    explicit MatchOverlays(const LevelTeams& teams) : _teams(teams) {}

    void InitHUDWithNicknames() const;
    void SetActiveGUIObjects(LevelState state) const;

private:
    void SetActiveLabels(Tank& tank, bool isAiming) const;

    const LevelTeams& _teams;
};

}
