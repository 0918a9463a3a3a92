/*
 * Checks components that write numbers or words into a Text and fit the size of a GUILayoutCell to
 * them. The fixture supplies one text, one cell and one layouter, and a test wires them into the
 * component's fields. Components made with Add start working when their object is activated, so
 * the fields have to be set before that.
 */
#include "legacy/toolkit/devices/PlatformGUICellController.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUILayouter.h"
#include "legacy/toolkit/numbers/GUIDynamicCounter.h"
#include "legacy/toolkit/numbers/PopupsNumbersFlexCell.h"
#include "progress/ProgressManager.h"
#include "tests/GameTest.h"
#include "ui/legacy/widgets/GUICurrencies.h"

namespace GameFlow {
namespace {

class NumbersTest : public GameTest {
protected:
    /// Adds a component to a new object, which is inactive until the test has set all fields.
    template<typename T>
    T& Add() {
        SceneObject& object = game.GetRoot().AddChild("Number");
        object.SetActive(false);
        return object.Add<T>();
    }

    Text& text = game.GetRoot().AddChild("Text").Add<Text>();
    GUILayoutCell& cell = game.GetRoot().AddChild("Cell").Add<GUILayoutCell>();
    GUILayouter& layouter = game.GetRoot().AddChild("Layouter").Add<GUILayouter>();
};

TEST_F(NumbersTest, ACounterRollsUpAndJumpsDown) {
    auto& counter = game.GetRoot().AddChild("Counter").Add<GUIDynamicCounter>();
    counter.counterLabel = text;
    counter.isRoundCounter = true;
    int ends = 0;
    counter.OnCounterValueChangeEnded.Add(&counter, [&] { ++ends; });
    // With isRoundCounter the 12 becomes a target of 15. The first frame shows a tenth of it, 1.5,
    // rounded to 2.
    counter.SetValue(12, false, "x");
    Advance(1);
    EXPECT_EQ(text.GetText(), "x2") << "A tenth of 15.";
    Advance(60);
    EXPECT_EQ(text.GetText(), "x15");
    EXPECT_EQ(ends, 1);
    // Set at once, the value is only rounded to a whole number: 110.5 gives 111, not a multiple of
    // 5. The prefix "x" stays from the first call.
    counter.SetValue(110.5f, true);
    EXPECT_EQ(text.GetText(), "x111");
    counter.SetValue(40);
    Advance(1);
    EXPECT_EQ(text.GetText(), "x40");
}

TEST_F(NumbersTest, MoreDigitsTakeMoreRoom) {
    auto& price = Add<PopupsNumbersFlexCell>();
    price.textMesh = text;
    price.textCell = cell;
    price.layouter = layouter;
    text.SetText("450");
    price.GetOwner().SetActive(true);
    // Three characters at 21 each.
    EXPECT_EQ(cell.GetSizeValue(), 63);

    auto& coins = Add<GUICoinsCurrency>();
    coins.textMesh = text;
    coins.textCell = cell;
    coins.layouter = layouter;
    coins.maxTextLenght = 4;
    coins.GetOwner().SetActive(true);
    ProgressManager& progress = ProgressManager::Instance();
    // Adding the difference brings the balance to exactly 12480, whatever it was before.
    progress.AddCoins(12480 - progress.Coins, "test", "test");
    EXPECT_EQ(text.GetText(), "12480");
    // The text has five digits, but maxTextLenght stops the growth at four.
    EXPECT_EQ(cell.GetSizeValue(), 4 * 21);
}

TEST_F(NumbersTest, TextAndCellDependOnTheStore) {
    auto& words = Add<PlatformGUICellController>();
    words.textMesh = text;
    words.cell = cell;
    words.textKey = "{0} of {1}";
    words.platformGUICells = {{PlatformGUICellController::PlatformType::iOS, 10, {"a", "b"}},
                              {PlatformGUICellController::PlatformType::Android, 40, {"tea", "tanks"}}};
    words.GetOwner().SetActive(true);
    // The entry for Android is the one in force here, so its values fill the pattern and its 40
    // sizes the cell.
    EXPECT_EQ(text.GetText(), "tea of tanks");
    EXPECT_EQ(cell.GetSizeValue(), 40);

    words.platformGUICells[1].stringValues.pop_back();
    words.UpdateCell();
    EXPECT_EQ(text.GetText(), "tea of tanks") << "A value is missing, so the old words stay.";
    // Now no entry fits the platform, and the cell shrinks to 0.
    words.platformGUICells.pop_back();
    words.UpdateCell();
    EXPECT_EQ(cell.GetSizeValue(), 0);
}

}
}
