#pragma once

#include "engine/Game.h"
#include "foundation/kinds/LevelState.h"

#include <functional>
#include <vector>

namespace balance {

/// The phases from the player's shot to the player's next aim, in order.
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
    Camera,  ///< The player can aim, but the camera still moves.
    Count
};

/// A shot of the player and the opponent's answer.
struct Round {
    float seconds[std::size_t(Phase::Count)] = {};  ///< Of each phase.

    float GetSum() const;  ///< Seconds from the shot until the player can aim again.
};

/// Measures the duration of all phases while a match is played.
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
    // The phase that is measured now, such as the bot's aiming. Phase::Count before the player's first shot.
    Phase _phase = Phase::Count;
    double _since = 0;
    engine::Vec2 _cameraPosition;
    float _cameraScale = 0;
};

}
