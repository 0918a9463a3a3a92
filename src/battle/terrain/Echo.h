#pragma once

#include "battle/terrain/Surprise.h"

namespace GameFlow {

class WeaponGeneral;

/// An echo that softly repeats the sound of each shot. Once in a match the echo comes before its shot, as a
/// joke.
class Echo : public Surprise {
    FIELDS(Echo, Surprise, earlyTurn, earlyDelay, softness)

public:
    int earlyTurn = 3;       ///< The turn in which the echo comes before its shot.
    float earlyDelay = 1.5;  ///< Seconds from the start of that turn to the echo.
    float softness = 0.3;    ///< Volume of the echo as a share of the shot's volume.

protected:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous) override;

private:
    void ComeEarly();
    void Repeat(const WeaponGeneral& weapon);

    int _turns = 0;
    bool _isAhead = false;  // Whether the echo of the next shot has already been played.
};

}
