#pragma once

#include "battle/terrain/Surprise.h"

namespace GameFlow {

class WeaponGeneral;

/// An echo that softly repeats the sound of each shot. Once in a match the echo comes before its shot, as a
/// joke.
class Echo : public Surprise {
    FIELDS(Echo, Surprise, earlyTurn, earlyDelay, softness)

public:
    /// In the turn with this number the echo is heard before the shot is fired, as a joke.
    int earlyTurn = 3;
    float earlyDelay = 1.5;  ///< Seconds from the start of the turn to the echo that comes before its shot.
    float softness = 0.3;    ///< Volume of the echo as a share of the shot's volume.

protected:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous) override;

private:
    void ComeEarly();
    void Repeat(const WeaponGeneral& weapon);

    int _turns = 0;
    // Whether the echo of the next shot has already been played, as a joke. That shot then gets no second
    // echo.
    bool _isAhead = false;
};

}
