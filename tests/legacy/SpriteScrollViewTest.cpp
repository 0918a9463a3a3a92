/*
 * Drags and scrolls a row of tiles and checks where the view comes to rest, what its snap events
 * report and how a scroll bar follows it. The view is made by a member initializer, so it exists
 * before the constructor fills it with tiles and listeners. The listeners write into one string,
 * which thereby proves both the events and their order.
 */
#include "engine/ui/Canvas.h"
#include "legacy/toolkit/SimpleScrollBar.h"
#include "legacy/toolkit/SpriteScrollView.h"
#include "tests/GameTest.h"

namespace GameFlow {
namespace {

/// A row of six items, 200 units each, in a view that shows two and a half of them.
class SpriteScrollViewTest : public engine::GameTest {
protected:
    SpriteScrollViewTest() {
        view.GetOwner().Add<Rectangle>().SetSize({500, 200});
        SceneObject& row = view.GetOwner().AddChild("Row");
        row.Add<Rectangle>().SetSize({1200, 200});
        for (int item = 0; item < 6; ++item) {
            SceneObject& tile = row.AddChild(std::to_string(item));
            tile.Add<Rectangle>().SetSize({200, 200});
            // Offsets count from the middle of the row to the middle of the tile: the row is 1200
            // wide, so the first tile lies at -600 + 100 = -500 and the last at 500.
            tile.Find<Rectangle>()->SetOffset({float(item) * 200 - 500, 0});
            items.push_back(&tile);
        }
        view.snap = true;
        view.OnStartSnap.Add(
            this, [this](const SceneObject* item) { heard += "to " + item->name; });
        // The item can be null here, which is heard as "touched" instead of a place.
        view.OnFinishedSnap.Add(
            this, [this](const SceneObject* item) { heard += item ? ", at " + item->name : "touched"; });
        Advance(1);
    }

    // Static because it runs while the fixture is still being built. The object stays inactive
    // until the direction is set, so the view starts up as a horizontal one.
    static SpriteScrollView& AddView(SceneObject& canvas) {
        canvas.Add<engine::Canvas>();
        SceneObject& object = canvas.AddChild("View");
        object.SetActive(false);
        auto& view = object.Add<SpriteScrollView>();
        view.scrollDirection = ScrollDirection::Horizontal;
        object.SetActive(true);
        return view;
    }

    SpriteScrollView& view = AddView(game.GetRoot().AddChild("Canvas"));
    std::vector<SceneObject*> items;
    std::string heard;
};

TEST_F(SpriteScrollViewTest, SnapsToAnItem) {
    // The length is the distance it can scroll: 1200 for the row minus 500 for the view.
    EXPECT_EQ(view.GetContentLength(), 700);
    // One step of the drag is two layout units, so the finger moves 240 units. The view then runs
    // on to tile 2, at -2 * 200 = -400, instead of stopping at the nearer tile 1.
    Drag({480, 270}, {-120, 0});
    EXPECT_LT(view.GetContentOffsetValue(), -150) << "It follows the finger.";
    Advance(120);
    EXPECT_EQ(heard, "to 2, at 2");
    EXPECT_EQ(view.GetContentOffsetValue(), -400);
    view.ScrollTo(*items[1]);
    Advance(60);
    EXPECT_EQ(view.GetContentOffsetValue(), -200);
}

TEST_F(SpriteScrollViewTest, ComesBackFromBeyondItsEnd) {
    // Pulls to the right at the very start of the row, where nothing lies further left, so the
    // offset turns positive until the view springs back to 0.
    Drag({400, 270}, {100, 0});
    const float pulled = view.GetContentOffsetValue();
    EXPECT_GT(pulled, 0);
    EXPECT_LT(pulled, 150) << "It moves less than the finger, which went 200 units.";
    Advance(60);
    EXPECT_EQ(view.GetContentOffsetValue(), 0);
}

TEST_F(SpriteScrollViewTest, AKnobShowsHowFarItHasMoved) {
    SceneObject& track = view.GetOwner().GetParent()->AddChild("Track");
    // Inactive until the view, both ends and the knob are set, so the bar doesn't start without
    // them.
    track.SetActive(false);
    auto& bar = track.Add<SimpleScrollBar>();
    bar.scrollView = view;
    bar.beginTransform = track.AddChild("Begin");
    bar.endTransform = track.AddChild("End");
    bar.beginTransform->Add<Rectangle>().SetOffset({-200, -300});
    bar.endTransform->Add<Rectangle>().SetOffset({200, -300});
    SceneObject& knob = track.AddChild("Knob");
    knob.Add<Rectangle>().SetSize({40, 20});
    bar.barSprite = knob.Add<Sprite>();
    track.SetActive(true);
    Advance(2);
    // The knob is 40 wide and stays inside the track from -200 to 200, so its middle runs from
    // -180 to 180. Half of the 700 units puts it at 0. No frame passes before the check, so the
    // knob must follow at once.
    for (const auto& [offset, place] : {std::pair{0.0f, -180.0f}, {-350, 0}, {-700, 180}}) {
        view.SetContentOffsetValue(offset);
        EXPECT_NEAR(knob.transform.GetWorldPosition().x, place, 0.01f) << offset;
        EXPECT_NEAR(knob.transform.GetWorldPosition().y, -300, 0.01f);
    }
}

TEST_F(SpriteScrollViewTest, IgnoresTouchesIfSwitchedOffOrWithoutMoreContent) {
    view.SetBackgroundBtnEnabled(false);
    Drag({480, 270}, {-85, 0});
    EXPECT_EQ(view.GetContentOffsetValue(), 0);
    view.SetBackgroundBtnEnabled(true);
    // The row is now narrower than the view (400 against 500), so there is nothing to scroll. The
    // frame after it lets the view notice the new size.
    view.GetOwner().FindChild("Row")->Find<Rectangle>()->SetSize({400, 200});
    Advance(1);
    Drag({480, 270}, {-85, 0});
    EXPECT_EQ(view.GetContentOffsetValue(), 0);
    EXPECT_EQ(heard, "");
}

}
}
