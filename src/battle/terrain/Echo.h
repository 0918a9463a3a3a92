#pragma once

#include "battle/terrain/Surprise.h"

namespace GameFlow {

class WeaponGeneral;

/// Repeats each shot softly. Once a match it is too early, and comes before the shot.
class Echo : public Surprise {
    FIELDS(Echo, Surprise, earlyTurn, earlyDelay, softness)

public:
    int earlyTurn = 3;
    float earlyDelay = 1.5;  ///< Seconds of that turn.
    float softness = 0.3;    ///< How loud it is, measured by the shot.

protected:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous) override;

private:
    void ComeEarly();
    void Repeat(const WeaponGeneral& weapon);

    int _turns = 0;
    bool _isAhead = false;  // The shot that it has repeated is still to come.
};

}
