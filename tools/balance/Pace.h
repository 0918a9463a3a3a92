#pragma once

#include "engine/Game.h"
#include "foundation/kinds/LevelState.h"

#include <functional>
#include <vector>

namespace balance {

/// What a player waits for between a shot and the next aim, in this order.
enum class Phase {
    Flight,
    Effects,
    Pause,
    Crates,
    BotThinks,
    BotDrives,
    BotAims,
    BotFlight,
    BotEffects,
    BotPause,
    BotCrates,
    Camera,  ///< The player can aim already, but the picture still moves.
    Count
};

/// A shot of the player and the answer.
struct Round {
    float seconds[std::size_t(Phase::Count)] = {};  ///< Of the player's time.

    float GetSum() const;  ///< From the shot until the player can aim.
};

/// Looks at a clock while a match is played.
class Pace {
public:
    Pace(engine::Game& game, std::function<void(const Round&)> record);
    ~Pace();

    static void Print(const std::vector<Round>& rounds);

private:
    void Begin(Phase phase);
    void NoteState(GameFlow::LevelState state);
    void NoteBlast();
    void NoteBot();
    void NoteCamera();

    engine::Game& _game;
    std::function<void(const Round&)> _record;
    Round _round;
    Phase _phase = Phase::Count;  // Before the first shot.
    double _since = 0;
    engine::Vec2 _cameraPosition;
    float _cameraScale = 0;
};

}
