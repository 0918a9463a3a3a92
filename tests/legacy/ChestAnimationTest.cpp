/*
 * Plays the chest animation on a bare canvas and checks what it reports and what it leaves in the
 * scene. Both tests make a copy of the same template, listen to its static events, start it and
 * let time pass with Advance. The chest's path leads below chestTransform of the GUIManager and on
 * to the RouletteManager, whose callback at the end of the scroll lets it finish.
 */
#include "engine/ui/Canvas.h"
#include "gameflow/GUIManager.h"
#include "progress/ChestsType.h"
#include "progress/RouletteManager.h"
#include "tests/GameTest.h"
#include "ui/legacy/widgets/ChestAnimation.h"

namespace GameFlow {
namespace {

TEST_F(GameTest, AChestComesToTheMiddleOpensAndGoesBack) {
    SceneObject& canvas = game.GetRoot().AddChild("Canvas").Add<engine::Canvas>().GetOwner();
    const SceneObject& original = game.templates.Get("ChestAnimation");
    ChestAnimation& chest = *Instantiate(original, canvas).Find<ChestAnimation>();
    chest.SetChestType(ChestsType::Gold);
    std::string heard;
    ChestAnimation::OnChestOpening.Add(&chest,
                                       [&](bool isOpening) { heard += isOpening ? "opening " : "open "; });
    ChestAnimation::OnChestEnd.Add(&chest, [&](ChestsType type) {
        heard += NameOf(type);
        heard += ' ';
    });

    chest.PlayChestAnimation();
    SceneObject& middle = *GUIManager::Instance().chestTransform;
    EXPECT_EQ(middle.GetChildren().size(), 1);
    EXPECT_FALSE(chest.freeChestAnimation->GetOwner().IsActiveSelf());
    Advance(300);
    EXPECT_EQ(RouletteManager::Instance().ChestType, RouletteChestType::Gold);
    EXPECT_TRUE(RouletteManager::Instance().IsChestShown);
    // Tells the game that the player has taken all prizes of a chest.
    RouletteManager::Instance().CallBackAfterScrollEnd();
    Advance(10);
    // The first two words come from the same event, called with true and then with false; the type
    // follows from OnChestEnd.
    EXPECT_EQ(heard, "opening open Gold ");
    // Inactive objects are included, so a chest that was merely switched off there would fail the
    // test too.
    EXPECT_FALSE(middle.FindInChildren<ChestAnimation>(Inactive::Include));
    EXPECT_TRUE(chest.freeChestAnimation->GetOwner().IsActiveSelf());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(GameTest, AChestWhoseWindowClosesMeanwhileLeavesNothingBehind) {
    SceneObject& canvas = game.GetRoot().AddChild("Canvas").Add<engine::Canvas>().GetOwner();
    ChestAnimation& chest = *Instantiate(game.templates.Get("ChestAnimation"), canvas).Find<ChestAnimation>();
    int opening = 0;
    // The sum is 1 while an opening has begun but not ended, and 0 once both calls have come, even
    // if the chest was destroyed in between.
    ChestAnimation::OnChestOpening.Add(&canvas, [&](bool isOpening) { opening += isOpening ? 1 : -1; });
    chest.PlayChestAnimation();
    chest.PlayChestAnimation();
    EXPECT_EQ(opening, 1) << "It opens once, however often it is pressed.";
    Advance(10);
    chest.GetOwner().Destroy();
    Advance(2);
    EXPECT_EQ(opening, 0);
    EXPECT_TRUE(GUIManager::Instance().chestTransform->GetChildren().empty());
    EXPECT_EQ(errors, Lines{});
}

}
}
