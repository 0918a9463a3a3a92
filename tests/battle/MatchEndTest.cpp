/*
 * Plays whole matches up to their end and checks who wins, when a death counts, and how the offer
 * to revive the player's tank delays the defeat. Tests start a match, run it to a chosen state,
 * and then kill tanks with huge damage instead of aiming. Deaths reach the fixture through a
 * static event of the level, so a count of zero while the popup is open shows that the defeat is
 * still pending. The popup's callbacks are called directly, as if its buttons were tapped. After
 * that, the tests read the level state and the type of the last result.
 */
#include "battle/WeaponOnTerrainInfo.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/NetworkReachabilityHandler.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/popups/YouDiedPopup.h"

namespace GameFlow {

class MatchEndTest : public MatchTest {
protected:
    // The event is static and keeps a pointer to this fixture, so the destructor has to remove the
    // handler again. Otherwise the next death would call a destroyed object.
    MatchEndTest() { Level::OnTankDeathEvent.Add(this, &MatchEndTest::CountDeath); }
    ~MatchEndTest() override { Level::OnTankDeathEvent.Remove(this, &MatchEndTest::CountDeath); }

    // Goes through the match's normal hit handling, so the revival offer can step in. With
    // terrainWeaponInfo set in the cause, the ground deals the damage instead of a shot.
    void Kill(Tank& tank, const HitCause& cause = {}) {
        DamageInfo hit;
        hit.hitDamage = 10000;
        GetMatch().ApplyHit(tank, hit, cause);
    }

    void KillBoth() {
        DamageInfo blast;
        blast.radius = 100000;
        blast.explosionDamage = 100000;
        GetMatch().Explode(blast);
    }

    // The popup may not have been created yet, hence the null check. One that exists but is
    // inactive counts as closed.
    bool IsPopupOpen() const {
        const auto* popup = UiManager::Instance().IsWidgetCreated<YouDiedPopup>();
        return popup && popup->IsActive();
    }
    // Returns false if the result state isn't reached within 15 seconds of game time.
    bool PlayToTheResult() {
        return PlayUntil([] { return GameManager::Instance().GetCurrentGameState() == GameState::Result; },
                         15);
    }

    int deaths = 0;

private:
    void CountDeath(Tank&) { ++deaths; }
};

TEST_F(MatchEndTest, ThePlayerCanReviveTheTankOnceForGems) {
    ProgressManager::Instance().AddGems(20, "", "");
    Start(LevelType::StoryLevel);
    // Nobody fires for the player here: the first turn runs out, and then the opponent shoots by
    // itself. That takes longer than a fired turn, hence 120 seconds instead of the default 60.
    PlayUntil(LevelState::SecondTeamShoot, 120);
    GetLeft().maxHealthAiStoryMode = 55;
    GetLeft().IsAiStoryMode = true;
    Kill(GetLeft());
    ASSERT_TRUE(PlayUntil([&] { return IsPopupOpen(); }, 2));
    // The death isn't reported while the offer is open, so the match goes on.
    EXPECT_EQ(deaths, 0);
    // A copy of the callback can be called a second time even if the first call closes the popup.
    // The second tap must not charge again: 20 gems were added, and 10 must be left.
    const auto pay = UiManager::Instance().Get<YouDiedPopup>().coinsCallback;
    for (int tap = 0; tap < 2; ++tap)
        pay();
    EXPECT_TRUE(GetMatch().GetWeapons().empty()) << "the shot can't kill the tank again";
    EXPECT_EQ(GetLeft().GetHealthPoints(), 16);
    EXPECT_EQ(ProgressManager::Instance().Gems, 10);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    Fire(45, 0.3f);
    EXPECT_EQ(GetMatch().GetCurrentLevelState(), LevelState::FirstTeamShoot);

    // The revival is used up, so this kill counts at once: no frame is played between it and the
    // checks of the death and of PreFinish.
    Kill(GetLeft());
    EXPECT_EQ(deaths, 1);
    EXPECT_EQ(GetMatch().GetCurrentLevelState(), LevelState::PreFinish);
    EXPECT_TRUE(PlayToTheResult());
    EXPECT_EQ(LevelManager::Instance().LastLevelResultType, ResultScreenType::Defeat);
}

TEST_F(MatchEndTest, TheSoundOfAShotEndsWithTheMatch) {
    Start(LevelType::OneVsOneLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    Fire(45, 0.5f);
    // Two frames are enough for the sound of the flight to start, and the shell is still in the
    // air.
    Play(0.2);
    const SoundManager& sounds = SoundManager::Instance();
    ASSERT_TRUE(sounds.IsPlaying("BigShot_fly"));
    EndMatch();
    EXPECT_FALSE(sounds.IsPlaying("BigShot_fly"));
}

TEST_F(MatchEndTest, WithoutAnAnswerToTheReviveOfferThePlayerLoses) {
    Start(LevelType::StoryLevel);
    PlayUntil(LevelState::SecondTeamShoot, 120);
    Kill(GetLeft());
    // The offer must still stand 8 seconds after the hit, and run out in the 5 seconds after that.
    Play(8);
    EXPECT_EQ(deaths, 0);
    EXPECT_TRUE(PlayUntil([&] { return deaths == 1; }, 5));
    EXPECT_TRUE(PlayToTheResult());
}

TEST_F(MatchEndTest, TheRevivalIsOfferedOnlyAgainstBots) {
    for (const auto& [type, isOffered] :
         {std::pair(LevelType::StoryLevel, true), std::pair(LevelType::VsAILevel, true),
          std::pair(LevelType::OneVsOneLevel, false)}) {
        Start(type);
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        Fire(45, 0.3f);
        Kill(GetLeft());
        // Waits a fixed time instead of using PlayUntil, because in the last case the popup must
        // not appear at all.
        Play(2);
        EXPECT_EQ(IsPopupOpen(), isOffered) << NameOf(type);
        EndMatch();
    }
}

// The time to answer the offer to revive the tank stops only while a video runs.
TEST_F(MatchEndTest, AFailedVideoLeavesTheRestOfTheTime) {
    Start(LevelType::StoryLevel);
    PlayUntil(LevelState::SecondTeamShoot, 120);
    Kill(GetLeft());
    ASSERT_TRUE(PlayUntil([&] { return IsPopupOpen(); }, 2));
    // Has to come before adCallback, so that the video fails for lack of a network.
    NetworkReachabilityHandler::Instance().SetNetworkStatus(Reachability::None);
    UiManager::Instance().Get<YouDiedPopup>().adCallback();
    // The failed video neither ends the offer nor renews its time: the death comes between 8 and
    // 12 seconds after the callback.
    Play(8);
    EXPECT_EQ(deaths, 0);
    EXPECT_TRUE(PlayUntil([&] { return deaths == 1; }, 4));
}

TEST_F(MatchEndTest, TheBackKeyDeclinesTheRevivalButATapOutsideDoesNot) {
    Start(LevelType::StoryLevel);
    PlayUntil(LevelState::SecondTeamShoot, 120);
    Kill(GetLeft());
    ASSERT_TRUE(PlayUntil([&] { return IsPopupOpen(); }, 2));
    Advance(60);
    Tap({20, 520});
    Advance(30);
    EXPECT_TRUE(IsPopupOpen());
    PressKey(SDLK_AC_BACK);
    Advance(30);
    EXPECT_FALSE(IsPopupOpen());
    EXPECT_EQ(deaths, 1);
}

// It stays the player's turn, but its time stops until the player has answered the offer of a revival.
TEST_F(MatchEndTest, TheGroundCanKillATankWhenItsTurnBegins) {
    ProgressManager::Instance().AddGems(10, "", "");
    Start(LevelType::StoryLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    // Uses up a large part of the turn. If the clock merely went on after the revival, the 7
    // seconds played below would bring it to 32.
    Play(25);
    Kill(GetLeft(), {.terrainWeaponInfo = std::make_shared<WeaponOnTerrainInfo>()});
    ASSERT_TRUE(PlayUntil([&] { return IsPopupOpen(); }, 2));
    Play(8);
    UiManager::Instance().Get<YouDiedPopup>().coinsCallback();
    Play(7);
    EXPECT_EQ(GetMatch().GetCurrentLevelState(), LevelState::FirstTeamTargeting)
        << "the player has the full time again";
    Fire(45, 0.3f);
    EXPECT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));

    Kill(GetRight(), {.terrainWeaponInfo = std::make_shared<WeaponOnTerrainInfo>()});
    // Reports the death of the same tank again. The count stays at 1, which also shows that the
    // revived left tank was never counted.
    GetMatch().ForceTankDeath(GetRight());
    EXPECT_EQ(deaths, 1) << "each death counts once";
    Play(5);
    EXPECT_EQ(GetMatch().graves.size(), 1u);
    EXPECT_TRUE(PlayToTheResult());
    EXPECT_EQ(LevelManager::Instance().LastLevelResultType, ResultScreenType::Win);
}

TEST_F(MatchEndTest, ThePlayerHasTheNextTurnAfterARevival) {
    const HitCause ground = {.terrainWeaponInfo = std::make_shared<WeaponOnTerrainInfo>()};
    for (const auto& [state, cause] :
         {std::pair(LevelState::SecondTeamTargeting, ground),
          std::pair(LevelState::SecondTeamShoot, HitCause()), std::pair(LevelState::BonusTime, HitCause()),
          std::pair(LevelState::BonusTime, ground)}) {
        // A revival costs 10 gems, so each of the four matches gets its own.
        ProgressManager::Instance().AddGems(10, "", "");
        Start(LevelType::StoryLevel);
        // PlayUntil stops at the first match of a state, so going through the opponent's targeting
        // first makes sure that BonusTime is the one after it. If the wanted state is
        // SecondTeamTargeting itself, the next call returns without playing a frame.
        PlayUntil(LevelState::SecondTeamTargeting, 120);
        PlayUntil(state);
        Kill(GetLeft(), cause);
        ASSERT_TRUE(PlayUntil([&] { return IsPopupOpen(); }, 2));
        Play(5);
        UiManager::Instance().Get<YouDiedPopup>().coinsCallback();
        EXPECT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 2)) << NameOf(state);
        Fire(45, 0.3f);
        EXPECT_TRUE(PlayUntil(LevelState::SecondTeamTargeting)) << NameOf(state);
        EndMatch();
    }
}

TEST_F(MatchEndTest, AVictoryStaysEvenIfThePlayersTankDiesAfterwards) {
    Start(LevelType::StoryLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    Fire(45, 0.3f);
    Kill(GetRight());
    // Three frames pass between the two deaths, so the victory is already decided when the left
    // tank is hit.
    Play(0.3);
    Kill(GetLeft());
    Play(2);
    EXPECT_FALSE(IsPopupOpen());
    EXPECT_TRUE(PlayToTheResult());
    EXPECT_EQ(LevelManager::Instance().LastLevelResultType, ResultScreenType::Win);
}

TEST_F(MatchEndTest, ThePlayerWhoFiredWinsIfBothTanksDie) {
    for (const auto& [shot, result] : {std::pair(LevelState::FirstTeamShoot, ResultScreenType::Win),
                                       std::pair(LevelState::SecondTeamShoot, ResultScreenType::Defeat)}) {
        // The fixture lives through both matches, so the count of the first would otherwise add up
        // to 4 in the second.
        deaths = 0;
        Start(LevelType::OneVsOneLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        Fire(45, 0.5f);
        if (shot == LevelState::SecondTeamShoot) {
            PlayUntil(LevelState::SecondTeamTargeting);
            // The right tank faces left, so 135 degrees mirrors the 45 degrees of the left one.
            Fire(135, 0.5f);
        }
        KillBoth();
        EXPECT_EQ(deaths, 2);
        EXPECT_TRUE(PlayToTheResult());
        EXPECT_EQ(LevelManager::Instance().LastLevelResultType, result);
        EndMatch();
    }
}

}
