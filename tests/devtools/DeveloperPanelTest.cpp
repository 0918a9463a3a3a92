/*
 * Starts the game on the fixture's folder and checks what the developer cheats and the switches of
 * DebugManager do to it. Most tests build a Run, call Start, use a cheat or switch, and let game
 * time pass with Play before they look at the progress, the level or the scene. The list of errors
 * is shared with the fixture: errors logged by the game end up there, so a test can demand that it
 * stays empty.
 */
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "tests/GameRunTest.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/DamageInfo.h"
#include "devtools/DebugMatch.h"
#include "devtools/panel/CheatProvider.h"
#include "devtools/panel/DebugManager.h"
#include "devtools/panel/TouchSequenceView.h"
#include "foundation/extensions/LoggerExtension.h"
#include "foundation/kinds/TankType.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/GUIWeapon.h"
#include "progress/ProgressManager.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/WeaponBar.h"
#include "ui/battle/WeaponSlot.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"

namespace GameFlow {

class DeveloperPanelTest : public engine::GameRunTest {
protected:
    // Runs the first cheat with exactly this name from a newly created list. FAIL only leaves this
    // function, so after an unknown name the test still goes on, though it is marked as failed.
    static void Cheat(const std::string& name) {
        for (const CheatMethod& method : CheatProvider().CreateCheatMethods())
            if (method.MethodName == name)
                return method.MethodAction();
        FAIL() << "there is no " << name;
    }
};

TEST_F(DeveloperPanelTest, EveryCheatWorksInTheMenuAndInAMatch) {
    Run run(folder);
    run.Start();
    ProgressManager& progress = ProgressManager::Instance();
    Cheat("CoinsAppend1000");
    Cheat("CoinsAppend1000");
    Cheat("CoinsSpend10000");
    EXPECT_EQ(progress.Coins, 1000);
    // This cheat leaves the count at 10, not at 9, and moves the map level along with it.
    Cheat("BattleCount9");
    EXPECT_EQ(progress.GetBattleCount(), 10);
    EXPECT_EQ(progress.MapLevel, 10);
    EXPECT_EQ(errors, engine::Lines{});

    // The first pass runs the cheats in the menu, the second in a match. All share one run, so
    // each cheat meets the state that the earlier ones have left.
    for (const bool isInMatch : {false, true}) {
        if (isInMatch)
            DebugMatch::Start(LevelType::VsAILevel);
        run.Play(3);
        for (const CheatMethod& method : CheatProvider().CreateCheatMethods()) {
            // Wiping the progress would change the ground for the cheats after it, so ClearData
            // has a test of its own below.
            if (method.MethodName == "ClearData")
                continue;
            // Emptied before each cheat, so that the counts below belong to this cheat alone. The
            // short Play afterwards also catches errors that come some frames later.
            errors.clear();
            method.MethodAction();
            run.Play(0.3);
            if (method.MethodName == "UnlockTanks")
                EXPECT_EQ(errors.size(), ContentManager::Instance().allTanks.size())
                    << "the cheat logs the name of each tank";
            else if (method.MethodName == "CheckInitFB")
                EXPECT_EQ(errors.size(), 1u);
            else
                EXPECT_EQ(errors, engine::Lines{}) << method.MethodName;
        }
    }
}

TEST_F(DeveloperPanelTest, WinEndsTheMatch) {
    Run run(folder);
    run.Start();
    const Ref<Level> match = DebugMatch::Start(LevelType::VsAILevel);
    run.Play(3);
    Cheat("Win");
    run.Play(10);
    // The match may already be gone after ten seconds, so the reference is tested before it is
    // used. Both outcomes count as an end.
    EXPECT_TRUE(!match || match->GetCurrentLevelState() == LevelState::Finish);
}

TEST_F(DeveloperPanelTest, ClearDataLeavesNothingBehind) {
    {
        // The inner block destroys the run before the store is opened. Without it, values that the
        // game writes at its end would escape the check.
        Run run(folder);
        run.Start();
        Cheat("BattleCount9");
        run.Play(1);
        Cheat("ClearData");
    }
    const engine::Store store(folder);
    EXPECT_FALSE(store.Has("cons"));
    EXPECT_FALSE(store.Has("Spent_Minutes_InGame")) << "the game saves this value when it ends";
}

TEST_F(DeveloperPanelTest, OnlyTheRightTouchesShowTheSquare) {
    using enum Corner;
    // Feeds the touches to a new sequence and tells whether it was completed at any point.
    const auto touch = [](const std::vector<Corner>& corners) {
        TouchSequence sequence({{TopLeft}, {TopLeft}, {BottomRight}});
        bool isComplete = false;
        sequence.SequenceCompleted.Add(&sequence, [&] { isComplete = true; });
        for (const Corner corner : corners)
            sequence.TryIncreaseSequenceTouchCount(corner);
        return isComplete;
    };
    EXPECT_TRUE(touch({TopLeft, TopLeft, BottomRight}));
    // The third touch comes where BottomRight is due, which loses the progress, so the BottomRight
    // after it completes nothing. The next case shows that a full sequence still works after a
    // wrong touch.
    EXPECT_FALSE(touch({TopLeft, TopLeft, TopLeft, BottomRight}));
    EXPECT_TRUE(touch({TopLeft, BottomRight, TopLeft, TopLeft, BottomRight}));
    // A count of 6 is still accepted, while 7 is reported by the constructor itself, before any
    // touch.
    TouchSequence({{TopLeft, 6}});
    EXPECT_EQ(errors, engine::Lines{});
    TouchSequence({{TopLeft, 7}});
    EXPECT_EQ(errors, engine::Lines{"You have invalid config, debug panel will not work"});
    // The position is given in fractions of the screen, with y growing downwards: 0.99 is near the
    // bottom. The middle belongs to no corner.
    EXPECT_EQ(TouchSequenceView::FindCorner(0.01f, 0.99f), BottomLeft);
    EXPECT_EQ(TouchSequenceView::FindCorner(0.5f, 0.5f), std::nullopt);
}

TEST_F(DeveloperPanelTest, ListsEachClassThatWritesToTheLogOnce) {
    Run run(folder);
    run.Start();
    engine::Lines names;
    LoggerExtension::UniqueLoggerNameAdded.Add(&names,
                                               [&](const std::string& name) { names.push_back(name); });
    // The second message comes from the same class and must not announce its name again.
    for (int i = 0; i < 2; ++i)
        LoggerExtension::Log(ProgressManager::Instance(), "no tea");
    // The event is static and outlives this test, so a handler left in it would write to a
    // destroyed list.
    LoggerExtension::UniqueLoggerNameAdded.RemoveAll(&names);
    EXPECT_EQ(names, engine::Lines{"ProgressManager"});
}

TEST_F(DeveloperPanelTest, SettingsForDevelopersGiveCoinsAndWeapons) {
    Run run(folder);
    run.game.templates.AddFolder(ContentFolder / "developer");
    DebugManager& switches = DebugManager::Instance();
    // The switches are set before Start, because the coins and the unlocked weapons are given out
    // at the launch.
    switches.useStartCoins = switches.isNeedUnlockAllWeaponsOnLaunch = true;
    switches.isEnableDebugWeaponTypes = true;
    switches.debugWeaponTypes = {WeaponType::Grenade, WeaponType::AirStrike};
    run.Start();
    EXPECT_EQ(ProgressManager::Instance().Coins, 5000);
    for (const WeaponType weapon : ProgressManager::Instance().GetOpenedWeapons())
        EXPECT_GT(ProgressManager::Instance().GetWeaponLevel(weapon), 1) << NameOf(weapon);
    EXPECT_FALSE(ContentManager::Instance().GetTankByType(TankType::Halloween)->IsBought());

    EXPECT_EQ(LevelManager::Instance().GetWeaponTypes(), switches.debugWeaponTypes);
    // In the match, the chosen weapon has level 1, although the loop above finds the opened
    // weapons at higher levels.
    EXPECT_EQ(LevelManager::Instance().GetLevelWeaponByType(WeaponType::AirStrike), 1);
    DebugMatch::Start(LevelType::VsAILevel);
    run.Play(1);
    WeaponBar& bar = UiManager::Instance().Get<GameWindow>().GetWeaponBar();
    bar.SetNeedShowWeaponsBar(true);  // Opens the weapon bar, which then reads the tank's weapons again.
    std::vector<WeaponType> weapons;
    // Inactive slots are left out. The others must show the chosen weapons in the same order.
    for (const Ref<WeaponSlot>& slot : bar.WeaponSlots)
        if (slot->GetOwner().IsActiveSelf())
            weapons.push_back(slot->GetCachedWeaponInfo()->type);
    EXPECT_EQ(weapons, switches.debugWeaponTypes);
}

TEST_F(DeveloperPanelTest, SkipTutorialEndsTheTutorial) {
    Run run(folder);
    run.Start();
    // The cast throws if another kind of level starts. The reference may only be used until the
    // next Play, after which there is no level any more.
    const auto& tutorial = dynamic_cast<LevelTutorial&>(DebugMatch::Start(LevelType::LevelTutorial));
    run.Play(3);
    Cheat("SkipTutorial");
    EXPECT_EQ(tutorial.GetCurrentTutorialState(), TutorialState::_13_SecondTutorialTargetingAgain);
    run.Play(3);
    EXPECT_EQ(LevelManager::Instance().GetLevel(), nullptr);
    EXPECT_EQ(ProgressManager::Instance().GetBattleCount(), 2);
}

TEST_F(DeveloperPanelTest, ACircleShowsTheRangeOfAnExplosionForSomeSeconds) {
    Run run(folder);
    run.game.templates.AddFolder(ContentFolder / "developer");
    run.Start();
    DebugMatch::Start(LevelType::VsAILevel);
    run.Play(3);
    const SceneObject& ground = TerrainManager::Instance().currentTerrain->GetOwner();
    const std::size_t before = ground.GetChildren().size();
    // Circles become children of the terrain's object, so the children added since the start tell
    // how many are visible, including the one from this explosion.
    const auto explodeAndCount = [&] {
        Level::OnExplode(DamageInfo());
        return ground.GetChildren().size() - before;
    };
    DebugManager& switches = DebugManager::Instance();
    EXPECT_EQ(explodeAndCount(), 0u) << "content/developer switches the circles off";
    // A new DebugManager has the circles switched on, so it is the developer folder that switches
    // them off.
    EXPECT_TRUE(DebugManager().isEnableVisualDamage);
    switches.isEnableVisualDamage = true;
    EXPECT_EQ(explodeAndCount(), 1u);
    run.Play(3);
    EXPECT_EQ(explodeAndCount(), 2u);
    // Now the first circle is 6 seconds old and gone, the second is 3 seconds old and still there,
    // and the new one makes two again. A circle thus lasts between 3 and 6 seconds.
    run.Play(3);
    EXPECT_EQ(explodeAndCount(), 2u) << "the first circle has disappeared";
    // Without a template, an explosion adds no circle and logs no error.
    switches.damageCircleTemplate = {};
    EXPECT_EQ(explodeAndCount(), 2u);
    EXPECT_EQ(errors, engine::Lines{});
}

}
