#pragma once

#include "tools/player/Finger.h"

#include <random>

namespace GameFlow {

/// The progress of a simulated player.
struct Diary {
    int matches = 0;
    int won = 0;
    int coinsEarned = 0;
    int gemsEarned = 0;
    int chests = 0;
    int gifts = 0;
    int missions = 0;
    std::vector<int> matchesUntilTank;  ///< From the second tank on: matches until the player had it.
    int matchesUntilBestWeapon = 0;     ///< Matches until any weapon had its highest level.
    int coinsForTanks = 0;              ///< Coins spent on tanks so far.
};

/// Plays like somebody who has just found the game: touches what is on the screen, looks at every new badge
/// and goes where it leads. Reads managers, but never calls them to change something.
class Newcomer {
public:
    struct Habits {
        double miss = 1;  ///< Factor for the error of shots: 2 means that shots miss by twice as much.
        double savedForTanks = 0.6;  ///< The share of all coins that is saved for the next tank.
    };

    Newcomer(engine::Game& game, Diary& diary, unsigned seed, const Habits& habits);
    ~Newcomer();

    /// Plays some matches, and then does all that the menu offers. Throws if the player can't leave a window.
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
    void PlayTutorial();
    void TakeTurn();
    void Aim(float angle, float power);
    void Drive();

    int GetCoinsToSpend() const;  ///< The coins that the player may spend on anything but tanks.
    void CheckThatSomethingMoves();

    engine::Game& _game;
    Diary& _diary;
    const Habits _habits;
    std::mt19937 _random;
    Finger _finger;

    int _matchesToPlay = 0;
    int _shots = 0;  // The number of shots that the player has fired in this match.

    // Whether the player has looked at these since the last match.
    bool _hasSeenGift = false;
    bool _hasSeenMissions = false;
    bool _hasSeenShop = false;
    bool _hasSeenCards = false;
    bool _hasSeenHangar = false;
    std::vector<Ref<Component>> _seenTanks;

    int _coins = 0;
    int _gems = 0;
    int _battles = 0;
    std::string _place;      // The open window and the player's money when they were last checked.
    double _placeSince = 0;  // When _place last changed, or when the player was last in a match.
};

}
