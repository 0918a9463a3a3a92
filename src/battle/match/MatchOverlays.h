#pragma once

#include "battle/LevelTeams.h"
#include "engine/core/Enum.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)

/// What is shown at the tanks: names, health bars and aim.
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
