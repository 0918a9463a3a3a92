#pragma once

#include "tools/player/Finger.h"

#include <random>

namespace GameFlow {

/// What somebody remembers of the days with this game.
struct Diary {
    int matches = 0;
    int won = 0;
    int coinsEarned = 0;
    int gemsEarned = 0;
    int chests = 0;
    int gifts = 0;
    int missions = 0;
    std::vector<int> matchesUntilTank;  ///< Of the second one, the third and so on.
    int matchesUntilBestWeapon = 0;     ///< Until the first one was at its highest level.
    int coinsForTanks = 0;              ///< Spent so far.
};

/// Plays like somebody who has just found the game: touches what is on the screen, looks at every new badge
/// and goes where it leads. Managers are only read, never told what to do.
class Newcomer {
public:
    struct Habits {
        double miss = 1;             ///< 2 is a hand that misses by twice as much.
        double savedForTanks = 0.6;  ///< This share of all coins is kept for the next tank.
    };

    Newcomer(engine::Game& game, Diary& diary, unsigned seed, const Habits& habits);
    ~Newcomer();

    /// Until so many are over and everything at home is done. Throws if a window lets nobody out.
    void PlayMatches(int count);

private:
    void Look();
    bool AnswerViews();
    bool AnswerWindows();
    void LookAtMenu();
    void LookAtHangar();
    bool UpgradeSomething();
    bool LookAtNextTank();
    void ChooseBestTank();
    void LookAtShop();
    bool BuyCard();
    void LookAtMissions();
    void LookAtGifts();
    void LookAtChest();
    void LookAtResult();
    void NoteProgress();

    void LookAtMatch();
    void TakeLesson();
    void TakeTurn();
    void Aim(float angle, float power);
    void Drive();

    int GetCoinsToSpend() const;  ///< On anything but tanks.
    void CheckThatSomethingMoves();

    engine::Game& _game;
    Diary& _diary;
    const Habits _habits;
    std::mt19937 _random;
    Finger _finger;

    int _matchesToPlay = 0;
    int _shots = 0;  // In this match.

    // What has been looked at since the last match.
    bool _hasSeenGift = false;
    bool _hasSeenMissions = false;
    bool _hasSeenShop = false;
    bool _hasSeenCards = false;
    bool _hasSeenHangar = false;
    std::vector<Ref<Component>> _seenTanks;

    int _coins = 0;
    int _gems = 0;
    int _battles = 0;
    std::string _place;      // What was on the screen at the last look,
    double _placeSince = 0;  // and since when.
};

}
