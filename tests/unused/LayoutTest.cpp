/*
 * Checks components that size and move interface elements, by building small scenes under one
 * canvas and comparing sizes, positions or colours after some frames. The helpers give a new
 * object its Rectangle first and the requested component after it. Tests then connect the
 * references by hand and advance the game, so that the components can start and update before the
 * results are read.
 */
#include "tests/GameTest.h"

#include "engine/ui/Canvas.h"
#include "foundation/tweens/TweenPosition.h"
#include "unused/windows/AdaptiveGridLayout.h"
#include "unused/windows/GridLayoutGroupScaler.h"
#include "unused/windows/ScrollPointsController.h"
#include "unused/windows/SkeletonGraphicRescaler.h"
#include "unused/windows/TextScroller.h"

namespace GameFlow {

/// A test with a canvas of 1920 x 1080 units on a screen of 960 x 540 pixels.
class LayoutTest : public engine::GameTest {
protected:
    template<typename T>
    static T& AddChild(SceneObject& parent, const char* name) {
        SceneObject& child = parent.AddChild(name);
        child.Add<Rectangle>();
        return child.Add<T>();
    }

    Grid& AddGrid(SceneObject& parent, int cells) {
        Grid& grid = AddChild<Grid>(parent, "Grid");
        for (int i = 0; i < cells; ++i)
            grid.GetOwner().AddChild("Cell").Add<Rectangle>();
        return grid;
    }

    /// Adds a scroll view that is 200 units wide, with a content of 800 units: 4 pages.
    ScrollView& AddPages() {
        ScrollView& view = AddChild<ScrollView>(canvas.GetOwner(), "View");
        view.isHorizontal = true;
        view.GetOwner().Find<Rectangle>()->SetSize({200, 100});
        view.GetOwner().AddChild("Pages").Add<Rectangle>().SetSize({800, 100});
        return view;
    }

    // The base class has created the game before this initializer runs, so a test body can use the
    // canvas at once.
    engine::Canvas& canvas = game.GetRoot().AddChild("Screen").Add<engine::Canvas>();
};

TEST_F(LayoutTest, CellsFillTheScreenBetweenItsMargins) {
    game.screen.size = {1080, 1920};
    canvas.width = 1080;
    canvas.height = 1920;
    Grid& grid = AddGrid(canvas.GetOwner(), 10);
    grid.columns = 3;
    GridLayoutGroupScaler& scaler = grid.GetOwner().Add<GridLayoutGroupScaler>();
    scaler.grid = grid;
    scaler.leftIndent = scaler.rightIndent = scaler.topIndent = scaler.bottomIndent = 0.05f;
    scaler.cellsCount = 10;
    Advance(1);
    // The margins take a tenth of each dimension, which leaves 972 x 1728, and a third of that is
    // 324 x 576. The second cell is in the middle column. Its centre lies below the top edge at
    // 960 by the margin of 96 and half a cell, 288.
    const SceneObject& second = *grid.GetOwner().GetChildren()[1];
    EXPECT_EQ(second.Find<Rectangle>()->GetSize(), (Vec2{324, 576}));
    EXPECT_EQ(second.transform.GetWorldPosition(), (Vec3{0, 960 - 96 - 288, 0}));
}

TEST_F(LayoutTest, TwoColumnsOrRowsFillAScrollView) {
    ScrollView& view = AddPages();
    SceneObject& pages = *view.GetOwner().FindChild("Pages");
    Grid& grid = AddGrid(pages, 5);
    grid.gap = 10;
    grid.cellSize = {300, 300};
    AdaptiveGridLayout& layout = grid.GetOwner().Add<AdaptiveGridLayout>();
    layout.scrollRect = view;
    layout.gridLayout = grid;
    layout.content = *pages.Find<Rectangle>();
    Advance(1);
    // Two rows share the height of 100: (100 - 2 * 10) / 2 = 40. Five cells in two rows need three
    // columns, and the cell width stays as it was.
    EXPECT_EQ(grid.cellSize, (Vec2{300, 40}));
    EXPECT_EQ(grid.columns, 3);
    view.isHorizontal = false;
    // Changing the direction does not update the grid by itself, so the start is repeated. Two
    // columns now share the width of the content: (800 - 2 * 10) / 2 = 390.
    layout.OnStart();
    EXPECT_EQ(grid.cellSize.x, 390);
    EXPECT_EQ(grid.columns, 2);
}

TEST_F(LayoutTest, DotsShowThePageToWhichTheViewScrolls) {
    ScrollView& view = AddPages();
    ScrollRectEndHandler& handler = view.GetOwner().Add<ScrollRectEndHandler>();
    ScrollPointsController& dots = view.GetOwner().Add<ScrollPointsController>();
    // The component stays disabled until its references and dots are set, so that it does not
    // start without them.
    dots.SetEnabled(false);
    dots.scrollView = view;
    dots.scrollRectEndHandler = handler;
    for (int i = 0; i < 4; ++i)
        dots.points.emplace_back(AddChild<Sprite>(canvas.GetOwner(), "Dot"));
    dots.offsetMove = 0.05f;
    dots.SetEnabled(true);
    Advance(1);

    struct Case {
        float position;
        const char* lit;
        float rest;
    };
    // The four pages rest at 0, 1/3, 2/3 and 1, and the inner ones stop 0.05 before their place.
    // At 0.5 the view is halfway between two pages, so both dots are lit, and on release it goes
    // to the later page.
    for (const auto& [position, lit, rest] : {Case{0.1f, "*...", 0}, Case{0.3f, ".*..", 1 / 3.0f - 0.05f},
                                              Case{0.5f, ".**.", 2 / 3.0f - 0.05f}, Case{0.9f, "...*", 1}}) {
        handler.OnPress({});
        view.SetNormalizedPosition(position);
        // No frame passes between the move and this check, so the dots have to change together
        // with the position.
        std::string seen;
        for (const auto& point : dots.points)
            seen += point->color == dots.enableColor ? '*' : '.';
        EXPECT_EQ(seen, lit);
        handler.OnRelease({});
        Advance(20);
        EXPECT_NEAR(view.GetNormalizedPosition(), rest, 1e-4);
    }
}

TEST_F(LayoutTest, LongTextsScrollAgainAndAgain) {
    ScrollView& view = AddPages();
    Advance(1);
    TextScroller& scroller = view.GetOwner().Add<TextScroller>();
    // The field is reached by its name through reflection, so renaming it breaks this test at run
    // time and not when compiling.
    scroller.GetType().FindField("scrollRect")->In<Ref<ScrollView>>(&scroller) = view;
    scroller.ScrollingText();
    // The view moves by 0.3 in 90 frames and starts over at the end: 0.9 + 0.3 = 1.2 becomes 0.2.
    for (const float position : {0.3f, 0.6f, 0.9f, 0.2f}) {
        Advance(90);
        EXPECT_NEAR(view.GetNormalizedPosition(), position, 0.01f);
    }
    scroller.SetEnabled(false);
    Advance(90);
    EXPECT_NEAR(view.GetNormalizedPosition(), 0.2f, 0.01f);
}

TEST_F(LayoutTest, AFigureGrowsAndShrinksWithItsFrame) {
    Rectangle& frame = canvas.GetOwner().AddChild("Frame").Add<Rectangle>();
    frame.SetSize({540, 100});
    SceneObject& figure = frame.GetOwner().AddChild("Figure");
    SkeletonGraphicRescaler& rescaler = frame.GetOwner().Add<SkeletonGraphicRescaler>();
    rescaler.targetTransform = figure;
    rescaler.referencedTransform = frame;
    rescaler.defaultResolution = {1080, 100};
    rescaler.initialSize = {2, 2};
    Advance(2);
    // The frame has half of the default width, so the initial size of 2 is halved. Later the width
    // equals the default and gives 2 again, and the doubled height does not enlarge the figure
    // further.
    EXPECT_EQ(figure.transform.GetScale(), (Vec3{1, 1, 1}));
    frame.SetSize({1080, 200});
    Advance(2);
    EXPECT_EQ(figure.transform.GetScale(), (Vec3{2, 2, 1}));
}

TEST_F(LayoutTest, TheLayoutKeepsThePositionThatATweenHasSet) {
    Rectangle& plate = canvas.GetOwner().AddChild("Plate").Add<Rectangle>();
    plate.SetSize({100, 100});
    Advance(1);
    TweenPosition::SetPosition(plate.GetOwner(), {50, 20, 0}, 0.1f);
    Advance(10);
    // A new size gives the layout a reason to place the plate again, which must not bring back the
    // position from before the tween.
    plate.SetSize({200, 100});
    Advance(1);
    EXPECT_EQ(plate.GetTransform().GetPosition(), (Vec3{50, 20, 0}));
}

}
