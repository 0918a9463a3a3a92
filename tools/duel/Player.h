#pragma once

#include "engine/Game.h"
#include "engine/render/Window.h"
#include "foundation/GameFlow.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/WeaponType.h"
#include "tools/duel/TouchScreen.h"

#include <chrono>
#include <random>

namespace GameFlow {

class DamageInfo;
class Level;
class Tank;
class UniversalPopup;

/// The options of one of the two players.
struct PlayerOptions {
    std::string name = "A";
    std::string server = {};
    std::string data = {};
    int matches = 1;
    unsigned seed = 1;
    double speed = 1;      ///< How many times faster than real time the game runs.
    bool isSlow = false;   ///< If true, the game draws 30 frames a second, some of them late.
    bool isTough = false;  ///< If true, tanks have 30 times their usual health, so that matches last longer.
    int firstWeapon = -1;  ///< If not negative, fires all weapons in order, beginning with this one.
    std::vector<WeaponType> weapons = {};  ///< If not empty, fires only these weapons.
    int longest = 1000;                    ///< The player leaves a match after this many rounds.
    bool tellsSteps = false;
};

/// Starts a game and plays online matches by touching its screen. Prints each turn, each shot and each
/// correction of the match's state, for the Comparison.
class Player {
public:
    explicit Player(const PlayerOptions& options);
    ~Player();

    void Play();

private:
    void Frame(bool isDrawn);
    void Wait(double seconds);
    bool WaitUntil(const std::function<bool()>& condition, double longest);

    std::string ListWindows();
    void EnterMatch();
    void PlayMatch();
    void Read(const UniversalPopup& message);
    void TakeTurn(Level& match);
    void Drive();
    void Aim(Level& match);
    void ReturnToMenu();

    void ReportTurn(const Level& match);
    void ReportMending();
    void ReportStep();
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Note(Vec2 place) { _places.push_back(place); }

    float Draw(float from, float to) { return std::uniform_real_distribution<float>(from, to)(_random); }

    const PlayerOptions _options;
    Window _window{"Duel", 640, 360};
    engine::Game _game;
    TouchScreen _screen;
    std::mt19937 _random;
    std::vector<WeaponType> _weapons;
    std::size_t _nextWeapon = 0;
    std::vector<Vec2> _places;   // The positions of all explosions and craters of the current shot.
    std::size_t _readLines = 0;  // How many lines of the game's journal were already read.
    int _frames = 0;
    std::chrono::steady_clock::time_point _next = std::chrono::steady_clock::now();
};

}
