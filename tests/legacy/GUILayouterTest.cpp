/*
 * Checks how a GUILayouter divides its length among cells and how the cells pass their share on.
 * Fixed and relative sizes are taken off first, and flexible cells split what is left by their
 * weights. A cell hands its rectangle and anchor to the handlers in layoutHandlerObjects, which
 * may be another layouter, a collider, a mesh or the Content component of this test. Layouts are
 * brought up to date as time passes, so the tests call Advance between a change and its check.
 */
#include "tests/GameTest.h"

#include "engine/physics/BoxCollider.h"
#include "engine/ui/Canvas.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/GUILayouter.h"
#include "legacy/toolkit/GUIOrientationManager.h"
#include "legacy/toolkit/shapes/ColorQuad.h"
#include "legacy/toolkit/sizes/CellHandlers.h"
#include "legacy/toolkit/TweenGUICellSize.h"

namespace GameFlow {
namespace {

/// A component that remembers the cell that the layout gives to its object.
class Content : public Component, public ILayoutCellHandler {
    FIELDS(Content, Component)

public:
    void RepositionForCell(const LayoutCellInfo& info) override { cell = info; }
    LayoutCellInfo cell;
};
COMPONENT(Content)

/// A layout of 1000 x 100 units.
class GUILayouterTest : public engine::GameTest {
protected:
    GUILayouterTest() {
        // Of 1000 units, 100 are fixed and 0.2 * 1000 = 200 are relative. The other 700 are split
        // 1 to 3 into 175 and 525.
        layouter.GetOwner().Add<Rectangle>().SetSize({1000, 100});
        Add(GUILayoutCellType::FixedSize, 100);
        Add(GUILayoutCellType::Flexible, 1);
        Add(GUILayoutCellType::Flexible, 3);
        Add(GUILayoutCellType::RelativeFixedSize, 0.2f);
    }

    void Add(GUILayoutCellType type, float size) {
        auto& cell = layouter.GetOwner().AddChild("Cell").Add<GUILayoutCell>();
        cell.type = type;
        cell.SetSizeValue(size);
        cells.push_back(&cell);
    }

    /// Returns the middles of all cells, measured from the left or lower edge of the layout.
    std::vector<float> GetMiddles() {
        // Gives the layouter a step to take in the changes made before.
        Advance(1);
        std::vector<float> middles;
        for (const GUILayoutCell* cell : cells) {
            const Vec3& position = cell->GetTransform().GetPosition();
            const bool isHorizontal = layouter.type == GUILayouterType::Horizontal;
            // Positions count from the middle of the layout, so half its length, 500 or 50, is
            // added.
            middles.push_back(isHorizontal ? position.x + 500 : position.y + 50);
        }
        return middles;
    }

    GUILayouter& layouter =
        game.GetRoot().AddChild("Canvas").Add<engine::Canvas>().GetOwner().AddChild("Row").Add<GUILayouter>();
    std::vector<GUILayoutCell*> cells;
};

using Middles = std::vector<float>;

TEST_F(GUILayouterTest, SplitsItsRoomFromEitherEnd) {
    EXPECT_EQ(GetMiddles(), (Middles{50, 187.5f, 537.5f, 900}));
    // The third cell begins at 100 + 175 = 275. Unlike its position, the x of this rectangle
    // counts from the left edge.
    EXPECT_EQ(cells[2]->GetReceivedRect(), (Rect{275, -50, 525, 100}));
    layouter.isInversed = true;
    layouter.UpdateLayout();
    // The same cells mirrored: each middle is 1000 minus the earlier one.
    EXPECT_EQ(GetMiddles(), (Middles{950, 812.5f, 462.5f, 100}));
}

TEST_F(GUILayouterTest, TheLowestCellComesFirstAndAllBeginAtWholeUnits) {
    layouter.type = GUILayouterType::Vertical;
    cells[0]->SetSizeValue(33.75f);
    cells[1]->SetSizeValue(0);
    // The first cell keeps its 33.75 units, but the next begins at 33. So 100 - 33 - 20 = 47 are
    // left, and the cell of weight 3 takes them all, with its middle at 33 + 23.5.
    EXPECT_EQ(GetMiddles(), (Middles{16.875f, 33, 56.5f, 90})) << "47 units are spare";
}

TEST_F(GUILayouterTest, DividesAnotherAreaIfSet) {
    layouter.SetOccupiedPixels({0, 0, 600, 100});
    // The area covers 200 to 800 of the row. The relative cell now gets 0.2 * 600 = 120, which
    // leaves 380 for the flexible ones: 95 and 285.
    EXPECT_EQ(GetMiddles(), (Middles{250, 347.5f, 537.5f, 740})) << "around its middle";
    layouter.ResetLayouter();
    layouter.Initialize();
    EXPECT_EQ(GetMiddles(), (Middles{50, 187.5f, 537.5f, 900}));
    layouter.SetOccupiedPixels({0, 0, 600, 100});
    // Turning the device drops the area that was set, and the layouter divides its own rectangle
    // again.
    GUIOrientationManager::Instance().RotateToPortrait();
    EXPECT_EQ(GetMiddles(), (Middles{50, 187.5f, 537.5f, 900})) << "after the device was turned";
}

TEST_F(GUILayouterTest, FillsTheCellOfAnotherLayout) {
    auto& inner = cells[2]->GetOwner().AddChild("Inner").Add<GUILayouter>();
    inner.GetOwner().Add<Rectangle>();
    auto& half = inner.GetOwner().AddChild("Half").Add<GUILayoutCell>();
    half.type = GUILayoutCellType::RelativeFixedSize;
    half.SetSizeValue(0.5f);
    cells[2]->layoutHandlerObjects = {inner.GetOwner()};
    cells[2]->cellContentAnchor = AnchorType::Left;
    Advance(1);
    // The inner layout is 525 wide and its half 262.5. It begins at the left edge, -262.5, so its
    // middle lies at -131.25.
    EXPECT_EQ(half.GetTransform().GetPosition().x, -131.25f);
    EXPECT_EQ(half.GetReceivedRect().GetSize(), (Vec2{262.5f, 100}));
    cells[0]->SetSizeValue(300);
    Advance(1);
    // With 300 fixed units only 500 are spare; three quarters are 375, and half of that is 187.5.
    EXPECT_EQ(half.GetReceivedRect().GetSize(), (Vec2{187.5f, 100}));
    cells[2]->cellContentAnchor = AnchorType::Center;
    layouter.UpdateLayout();
    Advance(1);
    EXPECT_EQ(half.GetTransform().GetPosition().x, 93.75f) << "It begins in the middle of the cell.";
    GUIOrientationManager::Instance().RotateToPortrait();
    Advance(1);
    EXPECT_EQ(half.GetTransform().GetPosition().x, 93.75f) << "The outer layout gives it the cell again.";
}

TEST_F(GUILayouterTest, ACellWithoutHandlersMarksItsNameOnce) {
    const std::string name = cells[0]->GetOwner().name;
    cells[0]->layoutHandlerObjects = {cells[1]->GetOwner()};
    // Two different sizes make the layout run twice, and the mark must still be added to the name
    // only once.
    for (const float size : {50, 60}) {
        cells[0]->SetSizeValue(size);
        Advance(1);
    }
    EXPECT_EQ(cells[0]->GetOwner().name, name + "(NOT_FOUND_HANDLERS)");
}

TEST_F(GUILayouterTest, NeighboursMakeRoomForACellThatGrows) {
    auto& tween = cells[0]->GetOwner().Add<TweenGUICellSize>();
    tween.target = *cells[0];
    tween.beginSize = 100;
    tween.endSize = 300;
    tween.SetEndStateImmediately();
    // 300 fixed and 200 relative units leave 500, split into 125 and 375. The last cell stays
    // where it was.
    EXPECT_EQ(GetMiddles(), (Middles{150, 362.5f, 612.5f, 900}));
}

TEST_F(GUILayouterTest, PassesTheSizeOfACellToItsHandlers) {
    Content& content = cells[1]->GetOwner().AddChild("Video").Add<Content>();
    cells[1]->layoutHandlerObjects = {content.GetOwner()};
    cells[1]->cellContentAnchor = AnchorType::Left;
    Advance(1);
    EXPECT_EQ(content.cell.cellRect.GetSize(), (Vec2{175, 100}));
    EXPECT_EQ(content.cell.anchor, AnchorType::Left);
}

TEST_F(GUILayouterTest, IsActiveOnlyInItsOrientation) {
    SceneObject& canvas = *layouter.GetOwner().GetParent();
    SceneObject& upright = canvas.AddChild("Upright");
    // Inactive until its rotationType is set, so that the layouter does not start with another
    // orientation.
    upright.SetActive(false);
    upright.Add<GUILayouter>().rotationType = GUILayouterRotationType::Portrait;
    upright.SetActive(true);
    Advance(1);
    EXPECT_FALSE(upright.IsActiveSelf());
    // Higher than wide, which counts as portrait.
    game.screen.size = {540, 960};
    Advance(1);
    EXPECT_TRUE(upright.IsActiveSelf());
}

TEST_F(GUILayouterTest, HandlersAdaptToTheirCells) {
    const auto add = [this](std::size_t cell, auto& thing) {
        cells[cell]->layoutHandlerObjects.push_back(thing.GetOwner());
    };
    auto& touches = cells[0]->GetOwner().AddChild("Touches").Add<GUICellColliderSetter>();
    touches.GetOwner().Add<Rectangle>();
    // It is a handler of the first cell but follows the fourth, so its size is 200 x 100 times 2.
    touches.rePositionPlace = *cells[3];
    touches.sizeMultiplier = 2;
    add(0, touches);
    auto& wide = cells[1]->GetOwner().AddChild("Wide").Add<ColliderResizer>();
    wide.GetOwner().Add<Rectangle>();
    wide.xCoof = 2;
    add(1, wide);
    auto& shape = cells[2]->GetOwner().AddChild("Shape").Add<GUIMesh>();
    shape.GetOwner().Add<ColorQuad>().SetSize({50, 50});
    cells[2]->cellContentAnchor = AnchorType::Left;
    add(2, shape);
    Advance(3);
    EXPECT_EQ(touches.GetOwner().Find<Rectangle>()->GetSize(), (Vec2{400, 200}));
    EXPECT_EQ(touches.GetTransform().GetWorldPosition(), cells[3]->GetTransform().GetWorldPosition());
    EXPECT_EQ(wide.GetOwner().Find<Rectangle>()->GetSize(), (Vec2{350, 100}));
    // The quad of 50 x 50 would fit 10.5 times into the width of 525 but only twice into the
    // height of 100; the smaller factor counts.
    EXPECT_EQ(shape.GetTransform().GetScale().x, 2);
    EXPECT_EQ(shape.GetTransform().GetPosition().x, -262.5f);
}

TEST_F(GUILayouterTest, ABoxColliderFillsItsCellOrAnotherOne) {
    const auto addBox = [this](GUILayoutCell* place) -> BoxCollider& {
        SceneObject& object = cells[0]->GetOwner().AddChild("Box");
        // With null the collider takes the cell that handles it, otherwise the given one.
        object.Add<Collider2dSetter>().rePositionPlace = place;
        cells[0]->layoutHandlerObjects.push_back(object);
        return object.Add<BoxCollider>();
    };
    const BoxCollider& own = addBox(nullptr);
    const BoxCollider& other = addBox(cells[3]);
    Advance(3);
    EXPECT_EQ(own.GetSize(), (Vec2{100, 100}));
    EXPECT_EQ(own.GetOffset(), Vec2());
    EXPECT_EQ(other.GetSize(), (Vec2{200, 100}));
    // The object stays in the first cell, so the offset is the way between the two middles: 900 -
    // 50.
    EXPECT_EQ(other.GetOffset(), (Vec2{850, 0}));
}

}
}
