/*
 * Checks how StoryManager turns a story level number into a LevelSetup, using templates written
 * just for these tests. The fixture saves them to a folder, loads them and places a StoryManager
 * under root. GetLevel then sets the player's level and returns the name of the chosen setup. The
 * second test leaves the story aside and checks how a LevelSetup picks the opponent's shots.
 */
#include "foundation/kinds/WeaponType.h"
#include "tests/EngineTest.h"

#include "engine/core/Settings.h"
#include "engine/core/Templates.h"
#include "engine/device/Store.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "tests/TestFolder.h"

namespace GameFlow {

class StoryManagerTest : public engine::EngineTest {
protected:
    // The body runs after the fields below are initialised, so templates is already loaded here.
    StoryManagerTest() { engine::Instantiate(templates.Get("StoryManager"), root); }

    /// Sets which chapters are open, as JSON such as {"0":1,"1":0}, and starts the story as at the next start
    /// of the game.
    void SetChapters(const std::string& states) {
        progress.GetInGameAbTestData().stateStoryModeChapters = states;
        StoryManager::Instance().OnStart();
    }

    std::string GetLevel(int storyLevel) {
        progress.MainStoryLevel = storyLevel;
        return StoryManager::Instance().GetLevelSetup().GetName();
    }

    engine::Store store;
    // Keep folder, templates and settings in this order, since the later ones are built from the
    // earlier ones.
    engine::TestFolder folder{std::map<std::string, std::string>{
        {"Story", "LevelSetup: {}\nvariants: {A: {}, B: {}, C: {}, D: {}}"}, {"StoryManager", R"(
StoryManager:
    coefficientDifficultyLoopLevels: [2]
    chapterSetups: [{levelsChapter: [Story.A, Story.B]}, {levelsChapter: [Story.C]}, {levelsChapter: [Story.D]}]
    defaultChapterSetup: {levelsChapter: [Story.C]}
)"}}};
    engine::Templates templates{folder.path};
    engine::Settings settings{folder.path, templates};
    ProgressManager& progress = ProgressManager::Instance();
};

TEST_F(StoryManagerTest, PlaysTheOpenChaptersAndThenRepeatsSomeLevels) {
    // Level numbers start at 0 and run through the chapters: 0 and 1 are Story.A and Story.B, 2 is
    // Story.C and 3 is Story.D.
    EXPECT_EQ(GetLevel(1), "Story.B");
    EXPECT_EQ(GetLevel(3), "Story.D");
    EXPECT_FALSE(StoryManager::Instance().IsRandomStoryLevel());
    // Number 4 is the first one past the four levels.
    EXPECT_EQ(GetLevel(4), "Story.C");
    EXPECT_TRUE(StoryManager::Instance().IsRandomStoryLevel());

    for (const char* wrong :
         {R"({"0":)", "[]", "null", "5", R"({"0":"open"})", R"({"first":1})", R"({"0":[1]})"}) {
        SetChapters(wrong);
        EXPECT_EQ(GetLevel(2), "Story.C") << "all chapters are open in spite of " << wrong;
        EXPECT_EQ(errors.size(), 1u) << wrong;
        errors.clear();
    }
    // With chapter 1 closed, its Story.C drops out. The list is then A, B, D, and number 2 moves
    // on to Story.D.
    SetChapters(R"({"0":1,"1":0,"2":1})");
    EXPECT_EQ(GetLevel(2), "Story.D");
    EXPECT_EQ(errors.size(), 0u);
}

TEST_F(StoryManagerTest, OpponentsRepeatTheirListOfShots) {
    LevelSetup& level = root.Add<LevelSetup>();
    level.tankHp = 60;
    level.enemyAggressiveness = {
        {.weaponType = WeaponType::BigShot, .minSuccessfulValue = 30, .shootPositionError = 1500},
        {.weaponType = WeaponType::Rain, .minSuccessfulValue = 30, .shootPositionError = 500}};
    EXPECT_EQ(level.GetTankHp(), 120);
    // Shot 7 wraps round in a list of two: 7 % 2 = 1, the entry with Rain.
    EXPECT_EQ(level.GetWeaponType(7), WeaponType::Rain);
    // Below minSuccessfulValue the error is 0; from exactly 30 on, the entry's shootPositionError
    // applies.
    EXPECT_EQ(level.GetErrorPositionAttack(7, 29.9f), 0);
    EXPECT_EQ(level.GetErrorPositionAttack(0, 30), 1500);
    EXPECT_EQ(level.GetErrorPositionAttack(7, 30), 500);
}

}
