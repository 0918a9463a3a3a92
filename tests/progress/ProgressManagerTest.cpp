/*
 * Checks the saved progress of the player: coins, cards, levels, tanks, tournaments, match
 * counters and time of play. The tests write a state through ProgressManager or straight into the
 * store, perform one operation and read the result back from either side. Changes are also
 * announced as events, which Witness joins into one string so that their order can be compared.
 * Tests about time set the clock and raise the events of GameManager by hand. The last test builds
 * its own loop and store twice to play two starts of the game.
 */
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/ChestsType.h"
#include "progress/TankAchievementType.h"
#include "tests/progress/ProgressTest.h"

#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/TankStoreItem.h"

#include <filesystem>
#include <unistd.h>

namespace GameFlow {

using ProgressManagerTest = ProgressTest;

/// Records events of ProgressManager in their order.
class Witness : public Component {
    FIELDS(Witness, Component)

public:
    void OnCreate() override {
        ProgressManager::CoinsUpdate.Add(this, &Witness::OnCoins);
        ProgressManager::OnWeaponUpgraded.Add(this, &Witness::OnWeapon);
        ProgressManager::OnTankAdded.Add(this, &Witness::OnTank);
        ProgressManager::OnMatchWin.Add(this, &Witness::OnWin);
    }
    // Empties the record as it returns it, so the next call shows only what has happened since.
    std::string Take() { return std::exchange(seen, ""); }
    std::string seen;

private:
    // Each event ends with a space, so the expected strings end with one too.
    void OnCoins(bool isMore) { seen += isMore ? "coins+ " : "coins- "; }
    void OnWeapon(int level) { seen += "weapon" + std::to_string(level) + " "; }
    void OnTank(TankType type) { seen += std::string(NameOf(type)) + " "; }
    void OnWin(int wins, LevelType) { seen += "win" + std::to_string(wins) + " "; }
};
COMPONENT(Witness)

TEST_F(ProgressManagerTest, UpgradesWithCardsAndCoins) {
    Witness& witness = root.Add<Witness>();
    // The upgrade to level 3 costs 10 cards and 400 coins. The cards are enough from the
    // beginning, so the first refusal is due to the 300 coins.
    progress.SetWeaponInfo(WeaponType::BigShot, 2, 12);
    SetCoins(300);
    EXPECT_FALSE(progress.UpgradeWeapon(WeaponType::BigShot));
    SetCoins(900);
    // Drops the events of SetCoins, so that only those of the upgrade are compared.
    witness.Take();
    EXPECT_TRUE(progress.UpgradeWeapon(WeaponType::BigShot));
    EXPECT_EQ(witness.Take(), "coins- weapon3 ");
    // The record holds the level and then the cards: 12 less 10 leaves 2.
    EXPECT_EQ(store.GetText("weapon_level_10"), "3;2");
    EXPECT_EQ(progress.Coins, 500);
    EXPECT_EQ(progress.TotalSpendCoins, 400);
    // The next upgrade needs 20 cards, and only 2 are left.
    EXPECT_FALSE(progress.UpgradeWeapon(WeaponType::BigShot));

    // A weapon of a tank that the player doesn't have can't be upgraded.
    progress.SetWeaponInfo(WeaponType::Rain, 1, 50);
    EXPECT_FALSE(progress.UpgradeWeapon(WeaponType::Rain));
    EXPECT_FALSE(progress.IsWeaponUpgradeAvailableAtTank(TankType::Koalitsia, true));
}

TEST_F(ProgressManagerTest, UpgradesOnlyTanksThatThePlayerHasAndCanPay) {
    struct Case {
        TankType type;
        int level, cards, coins;
        bool isPossible;
    };
    // The cases lie on both sides of each limit: 9 cards or 99 coins are too few, 10 and 100 are
    // just enough. Level 3 is the highest, and Koalitsia doesn't belong to the player, so neither
    // can be upgraded with any amount.
    for (const Case& test :
         {Case{TankType::Abrams, 0, 9, 100, false}, Case{TankType::Abrams, 0, 10, 99, false},
          Case{TankType::Abrams, 0, 10, 100, true}, Case{TankType::Abrams, 1, 10, 1000, false},
          Case{TankType::Abrams, 1, 25, 200, true}, Case{TankType::Abrams, 3, 999, 9999, false},
          Case{TankType::Koalitsia, 0, 999, 9999, false}}) {
        progress.SetTankInfo(test.type, test.level, test.cards);
        SetCoins(test.coins);
        // Each upgrade of a tank costs 10 cards and 100 coins more than the upgrade before.
        const int steps = test.isPossible ? test.level + 1 : 0;
        EXPECT_EQ(progress.UpgradeTank(test.type), test.isPossible);
        // The bool counts as 1 after a successful upgrade and as 0 after a refusal.
        EXPECT_EQ(progress.GetTankLevel(test.type), test.level + test.isPossible);
        // From level 1 with 25 cards and 200 coins, steps is 2: 5 cards and no coins remain. After
        // a refusal steps is 0, so nothing may have been taken.
        EXPECT_EQ(progress.GetTankCardsCount(test.type), test.cards - steps * 10);
        EXPECT_EQ(progress.Coins, test.coins - steps * 100);
    }
}

TEST_F(ProgressManagerTest, SellsATankOnlyIfThePlayerCanPay) {
    const TankStoreItem& item = *GetTank(TankType::Koalitsia).GetTankStoreItem();
    // Empty until the callback runs, so comparing it with false also fails if there was no answer
    // at all.
    std::optional<bool> answer;
    const auto note = [&](bool isBought) { answer = isBought; };
    SetCoins(511);
    item.BuyForCoins(note);
    EXPECT_EQ(answer, false);
    EXPECT_EQ(progress.Coins, 511);

    SetCoins(512);
    // Added after SetCoins, so the record begins with the purchase.
    Witness& witness = root.Add<Witness>();
    item.BuyForCoins(note);
    EXPECT_EQ(answer, true);
    EXPECT_EQ(witness.Take(), "coins- Koalitsia ");
    EXPECT_EQ(progress.Coins, 0);
    EXPECT_EQ(progress.GetOpenedTanks(), (std::vector{TankType::Abrams, TankType::Koalitsia}));
    // Rain belongs to Koalitsia and opens together with it. A new weapon starts at level 1, but a
    // new tank at level 0.
    EXPECT_EQ(progress.GetOpenedWeapons(),
              (std::vector{WeaponType::BigShot, WeaponType::Homing, WeaponType::Rain}));
    EXPECT_EQ(progress.GetTankLevel(TankType::Koalitsia), 0);
    EXPECT_EQ(progress.GetWeaponLevel(WeaponType::Rain), 1);

    EXPECT_TRUE(progress.GetNewOpenNotPlayedWeapons().empty()) << "the weapons of a new tank are not marked";

    // Single new weapons are marked as new until the player has fired them.
    const std::vector weapons = {WeaponType::Rain, WeaponType::Nuke, WeaponType::BigShot};
    for (const WeaponType weapon : weapons)
        progress.AddNewNotPlayedWeapon(weapon);
    EXPECT_EQ(progress.GetNewOpenNotPlayedWeapons(), weapons);
    // The order of the names given here doesn't matter; Nuke keeps its mark because it isn't among
    // them.
    progress.RemoveNewPlayedWeapon({WeaponType::BigShot, WeaponType::Rain});
    EXPECT_EQ(progress.GetNewOpenNotPlayedWeapons(), std::vector{WeaponType::Nuke});
    progress.RemoveNewPlayedWeapon(weapons);
    EXPECT_TRUE(progress.GetNewOpenNotPlayedWeapons().empty());
}

TEST_F(ProgressManagerTest, AMatchKeepsTheLevelsThatItsWeaponsHadAtTheStart) {
    LevelManager& match = LevelManager::Instance();
    progress.SetWeaponInfo(WeaponType::Homing, 3, 0);
    EXPECT_EQ(match.GetWeaponTypes(), progress.GetOpenedWeapons());
    EXPECT_EQ(match.GetLevelWeaponByType(WeaponType::Homing), 3);
    // The player doesn't have this weapon, which the match reports as -1.
    EXPECT_EQ(match.GetLevelWeaponByType(WeaponType::Rain), -1);

    // Changes the saved level during the match. The match goes on with its own copy.
    progress.SetWeaponInfo(WeaponType::Homing, 4, 0);
    EXPECT_EQ(match.GetLevelWeaponByType(WeaponType::Homing), 3);
    // Leaving the state Game ends the match, so the levels are read again for the next one.
    GameManager::OnGameStateChanged(GameState::Game, GameState::Result);
    EXPECT_EQ(match.GetLevelWeaponByType(WeaponType::Homing), 4);
}

TEST_F(ProgressManagerTest, CountsTheCardsThatAreStillMissing) {
    progress.SetTankInfo(TankType::Abrams, 0, 15);
    // All upgrades from level 0 take 70 cards, and 15 of them are already there.
    EXPECT_EQ(GetTank(TankType::Abrams).GetEnoughCardsForRemainingUpgrade(), 55);
    progress.SetTankInfo(TankType::Abrams, 3, 15);
    // Nothing is left to upgrade, so the result is negative and tells how many cards are spare.
    EXPECT_EQ(GetTank(TankType::Abrams).GetEnoughCardsForRemainingUpgrade(), -15);
    EXPECT_TRUE(GetTank(TankType::Abrams).IsMaxLevel());

    const GUIWeapon& weapon = *ContentManager::Instance().GetWeaponByType(WeaponType::BigShot);
    // From level 1 the three upgrades take 5, 10 and 20 cards, so with 15 cards 20 are missing.
    // From level 3 only the last one counts, and 5 are missing.
    for (const auto& [level, missing] :
         {std::pair(1, 5 + 10 + 20 - 15), std::pair(3, 20 - 15), std::pair(4, -15)}) {
        progress.SetWeaponInfo(WeaponType::BigShot, level, 15);
        EXPECT_EQ(weapon.GetEnoughCardsForRemainingUpgrade(), missing) << "level " << level;
        EXPECT_EQ(weapon.IsMaxLevel(), level == 4);
    }
}

TEST_F(ProgressManagerTest, ReadsDamagedRecordsAsNew) {
    // A weapon's record without a semicolon is rejected as a whole and gives level 1, not 3. If
    // the semicolon is there, the two parts are read separately, and a damaged part doesn't spoil
    // the other.
    store.SetText("weapon_level_10", "3");
    store.SetText("tank_level_1", "2;x");
    EXPECT_EQ(progress.GetWeaponLevel(WeaponType::BigShot), 1);
    EXPECT_EQ(progress.GetTankLevel(TankType::Abrams), 2);
    EXPECT_EQ(progress.GetTankCardsCount(TankType::Abrams), 0);

    store.SetText("weapon_level_10", "3;");
    EXPECT_EQ(progress.GetWeaponLevel(WeaponType::BigShot), 3);
    store.SetText("weapon_level_10", "x;5");
    const GUIWeapon& weapon = *ContentManager::Instance().GetWeaponByType(WeaponType::BigShot);
    // The level can't be read and counts as new, but the 5 cards are still subtracted.
    EXPECT_EQ(weapon.GetEnoughCardsForRemainingUpgrade(), weapon.GetAllCardCount() - 5);
}

TEST_F(ProgressManagerTest, CountsMatches) {
    root.Add<Witness>();
    struct Case {
        LevelType type;
        bool isWinner;
        int wins, story, chest;
    };
    // The expected numbers are running totals. OneVsOneLevel raises the wins from 1 to 2 without a
    // winner, while LevelTournament and Conquest leave them at 3. Only a story level that is won
    // moves the story on, and the last column grows with each match but the first.
    for (const Case& expected : {Case{LevelType::StoryLevel, false, 0, 0, 0},
                                 {LevelType::StoryLevel, true, 1, 1, 1},
                                 {LevelType::OneVsOneLevel, false, 2, 1, 2},
                                 {LevelType::VsAILevel, true, 3, 1, 3},
                                 {LevelType::LevelTournament, true, 3, 1, 4},
                                 {LevelType::Conquest, true, 3, 1, 5}}) {
        const int battles = progress.GetBattleCount();
        progress.BattleFinish(expected.type, expected.isWinner);
        EXPECT_EQ(progress.GetBattleCount(), battles + 1);
        EXPECT_EQ(progress.BattleWinCount, expected.wins);
        EXPECT_EQ(progress.MainStoryLevel, expected.story);
        EXPECT_EQ(progress.MapLevel, expected.story + 1);
        EXPECT_EQ(progress.BattleCountWithSubscribtion, expected.chest);
    }
    // Each of the six matches has taken one from this counter.
    EXPECT_EQ(progress.BattlesCountBetweenOffset, -6);
    EXPECT_TRUE(progress.IsFriendModeUnlocked());
    EXPECT_FALSE(progress.IsOnlineModeUnlocked());
}

TEST_F(ProgressManagerTest, ReportsOnceThatAModeIsOpen) {
    EXPECT_FALSE(progress.IsFriendModeUnlockedInFirst());
    progress.SetBattleCount(5);
    // Asking changes the state: the answer is true once and is then remembered, so a second call
    // for the same mode gets false.
    EXPECT_TRUE(progress.IsFriendModeUnlockedInFirst());
    EXPECT_FALSE(progress.IsFriendModeUnlockedInFirst());
    EXPECT_FALSE(progress.IsOnlineModeUnlockedInFirst());
    EXPECT_TRUE(progress.IsFirstOpenHangar());
    EXPECT_FALSE(progress.IsFirstOpenHangar());
}

TEST_F(ProgressManagerTest, AnotherStartKeepsTheLevelsOfFreeTanksAndWeapons) {
    const TankStoreItem& item = *GetTank(TankType::T34).GetTankStoreItem();
    // Marks T34 as bought in the shop, as it isn't among the free tanks below.
    store.SetInt(item.GetShopItemID(), 1);
    progress.startOpenedTankTypes = {TankType::Abrams, TankType::Koalitsia};
    progress.startOpenedWeaponTypes = {WeaponType::BigShot};
    progress.SetWeaponInfo(WeaponType::BigShot, 4, 2);
    progress.SetTankInfo(TankType::Abrams, 2, 1);
    progress.SetTankInfo(TankType::T34, 3, 0);
    // With a first launch on record, the next frame handles this as a later start and has to keep
    // the levels set above.
    progress.FirstLaunchTime = DateTime::Today();
    Advance(1);
    // Only the date of the first launch was set, and the start has filled in the exact time.
    EXPECT_NE(progress.FirstLaunchExactTime.Get(), DateTime());
    EXPECT_EQ(progress.GetWeaponLevel(WeaponType::BigShot), 4);
    EXPECT_EQ(progress.GetTankLevels().at(TankType::Abrams).level, 2);
    EXPECT_EQ(progress.GetTankLevels().at(TankType::T34).level, 3);
    // Nothing here has given Rocket a level, yet it has an entry.
    EXPECT_TRUE(progress.GetTankLevels().contains(TankType::Rocket));
    EXPECT_EQ(progress.TotalUnlockedTanksCount, 1) << "an update has made Koalitsia free";
}

TEST_F(ProgressManagerTest, KeepsCountersForEachTank) {
    progress.SetTankAchievementLevel(TankAchievementType::Destroy, TankType::Seige, 2);
    // The key ends with the number of the achievement followed by that of the tank, which is 7 for
    // Seige, as in the key of its wins below.
    EXPECT_EQ(store.GetInt("tank_achieve_level__37"), 2);
    progress.IncTankWins(TankType::Seige);
    progress.IncTankWins(TankType::Seige);
    EXPECT_EQ(store.GetInt("tank_wins_7"), 2);
    EXPECT_EQ(progress.GetTankWins(TankType::Abrams), 0);
}

TEST_F(ProgressManagerTest, DoesNotCountTheTimeInTheBackground) {
    Advance(20);
    const float before = progress.GetTimeInCurrentSession();
    // Getting the focus without having lost it must not change the time. Only the 50 frames
    // between false and the next true are left out.
    GameManager::OnGameFocus(true);
    GameManager::OnGameFocus(false);
    Advance(50);
    GameManager::OnGameFocus(true);
    EXPECT_NEAR(progress.GetTimeInCurrentSession(), before, 0.01);
    EXPECT_EQ(progress.GetCurrentTimeState(), TimeState::Normal);
}

TEST_F(ProgressManagerTest, BlocksTanksDuringThePauseAfterATournament) {
    DateTime::SetNow(DateTime(2024, 5, 1, 12, 0, 0, DateTime::Kind::Local));
    // IsUsedInTournamentTank takes no number of a tournament, so the current one is set up here.
    LevelManager::Instance().tournamentInfo.emplace_back().number = 1;
    EXPECT_TRUE(progress.IsAvailableTournament(1));
    progress.SetLastDateTournament(DateTime::Now(), 1);
    progress.SetUsedTank({TankType::Abrams, TankType::T34}, 1);
    EXPECT_FALSE(progress.IsAvailableTournament(1));
    EXPECT_TRUE(ContentManager::Instance().IsUsedInTournamentTank(TankType::T34));
    // The pause lasts a day, and this is one second more. The tanks become free without any call
    // that clears them.
    DateTime::SetNow(DateTime(2024, 5, 2, 12, 0, 1, DateTime::Kind::Local));
    EXPECT_TRUE(progress.IsAvailableTournament(1));
    EXPECT_FALSE(ContentManager::Instance().IsUsedInTournamentTank(TankType::T34));
}

TEST_F(ProgressManagerTest, EachTournamentHasItsOwnSettings) {
    InGameAbTestData& tuning = progress.GetInGameAbTestData();
    // All settings of a tournament get its own number, so a getter that reads the setting of
    // another tournament returns a wrong value.
    tuning.TankCountForUnlockFirstTournamentMode = tuning.tournamentFirstCooldownInHour =
        tuning.tournamentFirstPriceReset = 1;
    tuning.TankCountForUnlockSecondTournamentMode = tuning.tournamentSecondCooldownInHour =
        tuning.tournamentSecondPriceReset = 2;
    tuning.TankCountForUnlockThirdTournamentMode = tuning.tournamentThirdCooldownInHour =
        tuning.tournamentThirdPriceReset = 3;
    for (const int number : {1, 2, 3}) {
        EXPECT_EQ(progress.TanksNeedToUnlockTournamentMode(number), number);
        // The setting is in hours and the result in seconds: 2 hours give 7200.
        EXPECT_EQ(progress.GetTimeFromLevelTournament(number), number * 3600);
        EXPECT_EQ(progress.GetPriceResetLevelTournament(number), number);
    }
}

TEST_F(ProgressManagerTest, TheNumberOfChestsIsNeverNegative) {
    progress.AddChestsCountByType(ChestsType::Gold, 1, "test", "chest", "test");
    progress.AddChestsCountByType(ChestsType::Gold, -3, "test", "chest", "test");
    // 1 less 3 would be -2, but 0 is stored. The default of -1 tells a stored 0 from a missing
    // record.
    EXPECT_EQ(store.GetInt("Gold_chest", -1), 0);
}

TEST_F(ProgressManagerTest, CountsMinutesOfPlayWithoutPauses) {
    // A minute is 300 frames of 0.2 seconds.
    const auto wait = [this](int minutes) { Advance(minutes * 300, 0.2); };
    GameManager::OnGameLoaded();
    wait(10);
    // Moves the clock back by a year in the middle of play. The time of play comes from the frames
    // and must stay at 10 minutes.
    DateTime::SetNow(DateTime::Now().AddDays(-365));
    EXPECT_NEAR(progress.GetTotalGameMinutes(), 10, 0.01) << "the clock of the device doesn't matter";
    GameManager::OnGamePause(true);
    wait(20);
    GameManager::OnGamePause(false);
    wait(5);
    GameManager::OnGamePause(true);
    wait(180);
    GameManager::OnGameUnload();
    Advance(1);
    // The 10 minutes before the first pause and the 5 between the pauses count; the 20 and 180
    // minutes within them don't.
    EXPECT_NEAR(progress.SavedGameMinutes, 15, 0.01);
    EXPECT_EQ(progress.TotalSessionsCount, 1);
}

TEST_F(ProgressManagerTest, NoticesThatThePlayerReturnsTheNextDay) {
    progress.FirstLaunchExactTime = DateTime(2024, 5, 1, 23, 0);
    progress.FirstLaunchTime = DateTime(2024, 5, 1);
    // Two hours after the first launch the date is a new one, but this isn't a return yet. At 5:00
    // on the same date it is, so the date alone doesn't decide.
    DateTime::SetNow(DateTime(2024, 5, 2, 1, 0, 0, DateTime::Kind::Local));
    GameManager::OnGameReturned();
    EXPECT_EQ(progress.LastSendedRetentionDay, 0);
    DateTime::SetNow(DateTime(2024, 5, 2, 5, 0, 0, DateTime::Kind::Local));
    GameManager::OnGameReturned();
    EXPECT_EQ(progress.LastSendedRetentionDay, 1);
}

TEST(ProgressOfTwoDays, IsStillThereAtTheNextStart) {
    // The number of the process keeps test runs at the same time out of each other's folder.
    const std::string folder =
        std::filesystem::temp_directory_path() / ("progress" + std::to_string(getpid()));
    const DateTime firstDay(2024, 5, 1, 18, 30, 0, DateTime::Kind::Local);
    for (int day = 0; day < 2; ++day) {
        DateTime::SetNow(firstDay.AddDays(day));
        // The loop and the store end with each round, so progress reaches the second day through
        // the files in the folder. Both must exist before ProgressManager is used.
        engine::Loop loop;
        engine::Store store(folder);
        ProgressManager& progress = ProgressManager::Instance();
        GameManager::OnGameLoaded();
        loop.Advance(0.1);
        EXPECT_EQ(progress.TotalSessionsCount, day + 1);
        EXPECT_EQ(progress.FirstLaunchTime.Get(), firstDay.GetDate());
        EXPECT_EQ(progress.IsFirstOpenHangar(), day == 0);
        // The 120 coins and the won story level come from the end of the previous round: the first
        // day starts with 0 coins on level 1, the second with 120 on level 2.
        EXPECT_EQ(progress.Coins, day * 120);
        EXPECT_EQ(progress.MapLevel, 1 + day);
        progress.AddCoins(120, "match", "ResultPopup");
        progress.BattleFinish(LevelType::StoryLevel, true);
    }
    std::filesystem::remove_all(folder);
}

}
