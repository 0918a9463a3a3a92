/*
 * Presses a single button and checks how its scale, size and content react. The fixture builds a
 * canvas with the button and its content, and each of its tests adds the component under test,
 * sets it up and then activates the object. Presses come either from the button's own events or
 * from finger events sent to the game, which also exercise finding the button under the finger.
 * The last test needs no scene and checks the rounding of curves.
 */
#include "engine/ui/Canvas.h"
#include "legacy/toolkit/AnimationCurveExtention.h"
#include "legacy/toolkit/buttons/GUIButtonStateSwitcher.h"
#include "legacy/toolkit/buttons/UIButtonScaler.h"
#include "legacy/toolkit/GUIButton.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUILayouter.h"
#include "tests/GameTest.h"

namespace GameFlow {
namespace {

/// A test with a button of 300 x 100 units. The button is inactive until the test has set it up.
class ButtonsTest : public GameTest {
protected:
    ButtonsTest() {
        object.SetActive(false);
        object.Add<Rectangle>().SetSize({300, 100});
        object.Add<Sprite>().SetDrawing("button-green-normal");
        content.Add<Rectangle>().SetSize({50, 50});
    }

    // Has to be declared before content and item, because members are initialised in this order
    // and both are created from it.
    SceneObject& object =
        game.GetRoot().AddChild("Canvas").Add<engine::Canvas>().GetOwner().AddChild("Button");
    SceneObject& content = object.AddChild("Content");
    GUIButton& item = object.Add<GUIButton>();
};

TEST_F(ButtonsTest, ShrinksWhileItIsPressedAndSpringsBackFromThere) {
    object.Add<UIButtonScaler>();
    object.SetActive(true);
    const auto getScale = [this] { return object.transform.GetScale().x; };
    item.onDown();
    // After four frames the button is still shrinking. Releasing it now has to start the way back
    // from the current scale, not from the fully pressed one.
    Advance(4);
    EXPECT_LT(getScale(), 0.97f);
    EXPECT_GT(getScale(), 0.9f);
    item.onUp();
    Advance(10);
    EXPECT_LT(getScale(), 1);
    Advance(30);
    EXPECT_EQ(getScale(), 1);
}

TEST_F(ButtonsTest, AFingerAtItsEdgeStaysOnItWhileItShrinks) {
    object.Add<UIButtonScaler>().downScale = {0.5f, 0.5f};
    object.SetActive(true);
    Advance(2);
    int presses = 0;
    item.onDown.Add(this, [&] { ++presses; });
    const Vec2 edge = GetMiddle(object) + Vec2{60, 0};
    Send(SDL_FINGERDOWN, edge);
    Advance(10);
    // This small movement comes after the button has shrunk. The finger must still count as being
    // on it.
    Send(SDL_FINGERMOTION, edge + Vec2{1, 0});
    Advance(10);
    EXPECT_EQ(object.transform.GetScale().x, 0.5f) << "it has not slipped off";
    Send(SDL_FINGERUP, edge);
    // No frame runs between lifting and pressing, so the button is still at half its size when the
    // second press arrives.
    Send(SDL_FINGERDOWN, edge);
    EXPECT_EQ(presses, 2) << "nor does it miss a button that is still small";
    // The handler refers to a local counter and must not outlive it.
    item.onDown.RemoveAll(this);
}

TEST_F(ButtonsTest, MovesDownWithItsContentWhilePressed) {
    auto& switcher = object.Add<GUIButtonStateSwitcher>();
    switcher.buttonSprite = *object.Find<Sprite>();
    switcher.contentRoot = *content.Find<Rectangle>();
    switcher.pressedSpriteName = "button-green-pressed";
    switcher.pressedOffset = -8;
    object.SetActive(true);
    switcher.SetNormalSpriteName("button-green-normal");
    Advance(1);

    const Rectangle& slab = *object.Find<Rectangle>();
    item.onDown();
    Advance(1);
    EXPECT_EQ(switcher.GetCurrentState(), GUIButtonStateSwitcher::ButtonState::Pressed);
    // An offset of -8 takes 8 off the height of the slab, from 100 to 92, but moves the content by
    // just 6.
    EXPECT_EQ(content.Find<Rectangle>()->GetOffset().y, -6);
    EXPECT_EQ(slab.GetSize(), (Vec2{300, 92}));
    item.onRelease();
    Advance(1);
    EXPECT_EQ(content.Find<Rectangle>()->GetOffset().y, 0);
    EXPECT_EQ(slab.GetSize(), (Vec2{300, 100}));
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ButtonsTest, KeepsItsSizeInALargerCell) {
    SceneObject& row = object.GetParent()->AddChild("Row");
    row.Add<Rectangle>().SetSize({800, 160});
    row.Add<GUILayouter>();
    SceneObject& place = row.AddChild("Cell");
    place.Add<Rectangle>();
    auto& cell = place.Add<GUILayoutCell>();
    cell.SetSizeValue(800);
    cell.layoutHandlerObjects = {object};
    // The button has to sit under the cell that lists it in layoutHandlerObjects.
    object.SetParent(place);
    auto& switcher = object.Add<GUIButtonStateSwitcher>();
    switcher.buttonSprite = *object.Find<Sprite>();
    switcher.pressedSpriteName = "button-green-pressed";
    switcher.pressedOffset = -8;
    object.SetActive(true);
    switcher.SetNormalSpriteName("button-green-normal");
    Advance(1);
    item.onDown();
    Advance(2);
    item.onRelease();
    Advance(2);
    // The cell is 800 wide, and a press changes the height for a while. Neither the layout nor the
    // release may leave the button with another size.
    EXPECT_EQ(object.Find<Rectangle>()->GetSize(), (Vec2{300, 100}));
}

TEST(AnimationCurveExtention, RoundsHalvesToTheEvenNeighbour) {
    // 7.5 / 5 = 1.5 goes up to 2 and 12.5 / 5 = 2.5 goes down to 2, so both give 10.
    EXPECT_EQ(AnimationCurveExtention::RoundTo(7.5f, 5), 10);
    EXPECT_EQ(AnimationCurveExtention::RoundTo(12.5f, 5), 10);
    engine::Curve curve({{0.1f, 7.5f, 0, 0, 0, 0, 0}, {0.8f, 12, 0, 0, 0, 0, 0}});
    // The keys lie at 0.1 and 0.8, but the rounded values must hold at the edges 0 and 1. 7.5
    // becomes 10, and 12 / 5 = 2.4 goes down to 2, which is 10 again.
    AnimationCurveExtention::RoundEdges(curve, 0, 1, 5);
    EXPECT_EQ(curve.At(0), 10);
    EXPECT_EQ(curve.At(1), 10);
}

}
}
