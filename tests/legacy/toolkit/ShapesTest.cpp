/*
 * Checks drawn shapes, tweens and layout helpers, mostly by rendering a frame and reading single
 * pixels back. The fixture puts a camera into the scene, Add places a component on a new active
 * object, and Look turns a place in the scene into a pixel. Many tests first take the colour of
 * the bare background, called wall, and then tell from it whether a shape covers a place. Shapes
 * stay in the scene until the test ends, so later ones in the same test are drawn along with them.
 */
#include "engine/render/Camera.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/extensions/SceneObjectExtension.h"
#include "foundation/tweens/TweenColor.h"
#include "legacy/toolkit/data/SpriteCollectionRetainCount.h"
#include "legacy/toolkit/data/SpriteRoundShiftExtentions.h"
#include "legacy/toolkit/shapes/CircleColoredMesh.h"
#include "legacy/toolkit/shapes/GradientQuad.h"
#include "legacy/toolkit/shapes/SpriteRenderInitializer.h"
#include "legacy/toolkit/shapes/TorMesh.h"
#include "legacy/toolkit/shapes/TrapezoidMesh.h"
#include "legacy/toolkit/shapes/TweenTextureOffset.h"
#include "legacy/toolkit/sizes/GUIGrid.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "tests/GameTest.h"
#include "ui/legacy/widgets/GUIEffectsScale.h"
#include "unused/animations/tweens/TweenAmbientLight.h"
#include "unused/animations/tweens/TweenCameraHeight.h"

namespace GameFlow {
namespace {

/// A component that draws another object once more at its own position, half as large.
class Mirror : public Drawable {
    FIELDS(Mirror, Drawable)

public:
    void Draw(const Brush& brush) override {
        // Draw dereferences shown unchecked, so the field must be set before the next frame is
        // drawn.
        SceneObjectExtension::Render(*shown, brush, {}, 0, {0.5f, 0.5f});
    }
    const SceneObject* shown = nullptr;
};
COMPONENT(Mirror)

class ShapesTest : public GameTest {
protected:
    ShapesTest() { game.GetRoot().AddChild("Camera").Add<engine::Camera>(); }

    template<typename T>
    T& Add() {
        return game.GetRoot().AddChild("Shape").Add<T>();
    }

    // Reads the colour at a place measured from the middle of the screen, with y upwards. Two
    // units make one pixel, so (50, 20) is read at pixel (505, 260), and the view is 1080 units
    // high. The frame is advanced first, because a change made just before would otherwise not be
    // in the picture yet.
    Color Look(Vec2 place) {
        Advance(1);
        return GetPixel(int(480 + place.x / 2), int(270 - place.y / 2));
    }
};

TEST_F(ShapesTest, ABarIsFilledFromAnySide) {
    auto& bar = Add<SpriteProgressBar>();
    for (const FillDirection direction :
         {FillDirection::Horizontal, FillDirection::Vertical, FillDirection::Radial180}) {
        bar.SetFillDirection(direction);
        EXPECT_EQ(bar.GetFillDirection(), direction);
    }
    // The inversion survives a change of direction: horizontal then fills from the right and
    // vertical from the top.
    bar.SetInvert(true);
    EXPECT_TRUE(bar.IsInvert());
    bar.SetFillDirection(FillDirection::Horizontal);
    EXPECT_EQ(bar.GetFilling(), engine::Filling::FromRight);
    bar.SetFillDirection(FillDirection::Vertical);
    EXPECT_EQ(bar.GetFilling(), engine::Filling::FromTop);
}

TEST_F(ShapesTest, AQuadHasAnAnchorAndAColor) {
    auto& quad = Add<ColorQuad>();
    quad.SetSize({100, 40});
    quad.SetAnchor(ColorQuad::AnchorEnum::UpperRight);
    // The anchor is the corner that lies on the object's position, so the quad reaches to the left
    // and down from it. Its middle is (-50, -20), while (50, 20) lies outside.
    EXPECT_EQ(quad.GetArea(), (Rect{-100, -40, 100, 40}));
    const Color wall = Look({50, 20});
    TweenColor::SetColor(quad.GetOwner(), Color::Hex(0xFF0000), 0).SetEndStateImmediately();
    EXPECT_EQ(Look({-50, -20}), Color::Hex(0xFF0000));
    EXPECT_EQ(Look({50, 20}), wall);
    // Channels run to 255, so an alpha of 1 leaves practically nothing of the red.
    quad.SetTintColor({255, 0, 0, 1});
    EXPECT_EQ(Look({-50, -20}), wall);
}

TEST_F(ShapesTest, AGradientBlendsFromLeftToRight) {
    auto& quad = Add<GradientQuad>();
    quad.gradientColors.colorKeys = {{0, Color::Hex(0x000000)}, {1, Color::Hex(0xFF0000)}};
    quad.SetSize({400, 100});
    // The quad reaches from -200 to 200, so -100 is a quarter of the way: 255 / 4 is about 64. At
    // 100 it is three quarters, about 191.
    EXPECT_NEAR(Look({-100, 0}).red, 64, 4);
    EXPECT_NEAR(Look({100, 0}).red, 191, 4);
}

TEST_F(ShapesTest, ADiscHasNoCorners) {
    auto& disc = Add<CircleColoredMesh>();
    disc.SetSize({200, 200});
    disc.color = Color::Hex(0xFF0000);
    EXPECT_EQ(Look({0, 90}), Color::Hex(0xFF0000));
    // This place is inside the square of 200 x 200, but about 127 from the middle, beyond the
    // radius of 100.
    EXPECT_NE(Look({90, 90}), Color::Hex(0xFF0000));
}

TEST_F(ShapesTest, APatternRepeatsWithTheScaleAndMoves) {
    auto& quad = Add<ColorQuad>();
    quad.drawing = "opera-bay-sky";
    quad.SetSize({100, 400});
    const int top = Look({0, 196}).red;
    const int foot = Look({0, -196}).red;
    // If top and foot looked alike, the comparisons below would prove nothing, so the test stops
    // here.
    ASSERT_GT(std::abs(top - foot), 40);
    quad.SetScale({1, 2});
    // The quad now reaches from -400 to 400 and shows the drawing twice. The copies meet at 0:
    // just below is the top of the lower one, just above the foot of the upper one.
    EXPECT_NEAR(Look({0, -4}).red, top, 8);
    EXPECT_NEAR(Look({0, 4}).red, foot, 8);
    quad.SetScale({1, 1.5f});
    // One copy and a half fill -300 to 300. Were the half copy at the bottom, this place near the
    // lower edge would not show the foot.
    EXPECT_NEAR(Look({0, -266}).red, foot, 8) << "The pattern begins at the foot.";
    quad.SetScale({1, 1});
    auto& drift = quad.GetOwner().Add<TweenTextureOffset>();
    drift.endOffset = {0, 0.5f};
    drift.SetEndStateImmediately();
    // Shifted by half its height, the pattern has its seam in the middle of the quad.
    EXPECT_NEAR(Look({0, -4}).red, top, 8);
}

TEST_F(ShapesTest, EachObjectCountsOnceForACollection) {
    using Count = SpriteCollectionRetainCount;
    const auto& quad = Add<ColorQuad>();
    // The first quad is added twice but counts once, so the two objects give 2. Removing it twice
    // likewise takes away only 1.
    for (const ColorQuad* user : {&quad, &quad, &std::as_const(Add<ColorQuad>())})
        Count::AddRetain("people", *user);
    EXPECT_EQ(Count::GetRetainCount("people"), 2);
    for (int i = 0; i < 2; ++i)
        Count::RemoveRetain("people", quad);
    EXPECT_EQ(Count::GetRetainCount("people"), 1);
    // Rounds down, not towards zero: -0.2 becomes -1.
    EXPECT_EQ(SpriteRoundShiftExtentions::FloorVector({1.7f, -0.2f, 3}), (Vec3{1, -1, 3}));
}

TEST_F(ShapesTest, WithoutAColorQuadNoPatternMoves) {
    auto& drift = Add<TweenTextureOffset>();
    drift.SetEndState();
    // Long enough for the tween to run out by itself; with no quad to move it must still end, and
    // without an error.
    Advance(70);
    EXPECT_TRUE(drift.IsEndStateSet());
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ShapesTest, TheAnchorPlacesADrawingOfACollection) {
    using enum ColorQuad::AnchorEnum;
    const Color wall = Look({0, 0});
    auto& sprite = Add<SpriteRenderInitializer>();
    // At 1 the drawing is large enough to cover a place 40 units away. It is set before SetSprite,
    // which builds the mesh with it.
    sprite.targetPixelsPerMeter = 1;
    for (const auto& [anchor, inside] :
         {std::pair{LowerLeft, Vec2{40, 40}}, {UpperLeft, {40, -40}}, {UpperRight, {-40, -40}}}) {
        sprite.SetSprite({"coin", "tile-blue"}, "tile-blue", anchor);
        // Of the four places around the anchor, just the one on the drawing's side may differ from
        // the wall.
        for (const Vec2 place : {Vec2{40, 40}, {40, -40}, {-40, 40}, {-40, -40}})
            EXPECT_EQ(Look(place) != wall, place == inside) << NameOf(anchor);
    }
    // The field alone changes nothing on the screen; the old mesh stays until ForceBuild makes one
    // a hundredth as large.
    sprite.targetPixelsPerMeter = 100;
    EXPECT_NE(Look({-40, -40}), wall);
    sprite.ForceBuild();
    EXPECT_EQ(Look({-40, -40}), wall) << "It is tiny now.";
}

TEST_F(ShapesTest, ADrawingIsAlwaysOneOfItsCollection) {
    const SpriteRenderInitializer::Collection money = {"coin", "gem"};
    auto& sprite = Add<SpriteRenderInitializer>();
    EXPECT_EQ(sprite.GetSpriteName(), "");
    // An index outside the collection is clamped: -3 becomes the first entry and 7 the last.
    sprite.SetSprite(money, -3);
    EXPECT_EQ(sprite.GetSpriteName(), "coin");
    sprite.SetSprite(money, 7);
    EXPECT_EQ(sprite.GetSpriteName(), "gem");
    // The name is not in the new collection, so the call is dropped as a whole: both the drawing
    // and the old collection stay.
    sprite.SetSprite({"star"}, "coin");
    EXPECT_EQ(sprite.GetSpriteName(), "gem");
    EXPECT_TRUE(sprite.UsesSpriteCollection(money));
}

TEST_F(ShapesTest, ARingHasAHoleAndATrapezoidAnAnchor) {
    auto& ring = Add<TorMesh>();
    ring.smallRadius = 50;
    ring.SetBigRadius(100);
    ring.SetColor(Color::Hex(0x00FF00));
    // The middle is in the hole, so the background can be read although the ring is already there.
    const Color wall = Look({0, 0});
    EXPECT_NE(wall, Color::Hex(0x00FF00));
    // 75 lies halfway between the radii 50 and 100.
    EXPECT_EQ(Look({0, 75}), Color::Hex(0x00FF00));
    ring.SetSegmentAngle(90);  // Shows only a quarter of the ring, from the right to the top.
    EXPECT_EQ(Look({-75, 0}), wall);

    auto& beam = Add<TrapezoidMesh>();
    beam.SetHeight(100);
    beam.SetBottomWidth(80);
    beam.vertAnchor = DrawableMesh::VerticalAnchor::Top;
    // With the top edge at the anchor, the points lie at 0 or a full height below it.
    for (const auto& point : beam.GetMesh().points)
        EXPECT_TRUE(point.position.y == 0 || point.position.y == -100);
}

TEST_F(ShapesTest, AGridGoesToTheRightAndDown) {
    struct Case {
        GUIGrid::Arrangement arrangement;
        int maxPerLine;
        std::vector<Vec2> places;
    };
    using enum GUIGrid::Arrangement;
    // Cells are 200 apart in these cases. With 3 per line the fourth cell starts a new row, or a
    // new column if vertical; 0 means there is no limit, so it stays in the row.
    for (const auto& [arrangement, maxPerLine, places] :
         {Case{Horizontal, 3, {{0, 0}, {200, 0}, {400, 0}, {0, -200}}},
          Case{Horizontal, 0, {{0, 0}, {200, 0}, {400, 0}, {600, 0}}},
          Case{Vertical, 3, {{0, 0}, {0, -200}, {0, -400}, {200, 0}}}}) {
        auto& grid = Add<GUIGrid>();
        grid.arrangement = arrangement;
        grid.maxPerLine = maxPerLine;
        for (std::size_t i = 0; i < places.size(); ++i)
            grid.GetOwner().AddChild("Cell");
        // The cells have to exist by now, since this call places the children present.
        grid.Reposition();
        for (std::size_t i = 0; i < places.size(); ++i)
            EXPECT_EQ(grid.GetOwner().GetChildren()[i]->transform.GetPosition().GetFlat(), places[i]);
    }
}

TEST_F(ShapesTest, AGridSortsLikeADictionary) {
    auto& grid = Add<GUIGrid>();
    grid.sorted = true;
    const SceneObject& biscuit = grid.GetOwner().AddChild("Biscuit");
    grid.GetOwner().AddChild("apple");
    grid.Reposition();
    // Case is ignored: by character codes "B" would come before "a", but here "apple" goes first
    // and Biscuit moves one cell to the right.
    EXPECT_EQ(biscuit.transform.GetPosition().x, grid.cellWidth);
}

TEST_F(ShapesTest, AnObjectCanBeDrawnOnceMoreAtAnotherPlace) {
    auto& quad = Add<ColorQuad>();
    quad.SetSize({100, 100});
    quad.SetTintColor(Color::Hex(0xFF0000));
    quad.GetTransform().SetPosition({200, 0, 0});
    auto& mirror = Add<Mirror>();
    mirror.shown = &quad.GetOwner();
    mirror.GetTransform().SetPosition({-200, 0, 0});
    // At half size the copy covers 25 units on either side of -200, so -220 is inside and -230
    // outside. The quad itself is far away, around 200.
    EXPECT_EQ(Look({-220, 20}), Color::Hex(0xFF0000));
    EXPECT_NE(Look({-230, 30}), Color::Hex(0xFF0000));

    SceneObjectExtension::replaceShader = true;
    const Color pale = Look({-220, 20});
    // The switch is static, so it is reset before anything else is drawn. The copy then has to
    // look the same through isGrey of the quad alone.
    SceneObjectExtension::replaceShader.reset();
    EXPECT_NE(pale, Color::Hex(0xFF0000));
    quad.isGrey = true;
    EXPECT_EQ(Look({-220, 20}), pale);
}

TEST_F(ShapesTest, TheLightAndTheBandOfACameraChange) {
    auto& quad = Add<ColorQuad>();
    // Larger than the view of 1920 x 1080 units, so the quad fills the picture.
    quad.SetSize({2000, 1200});
    auto& camera = *game.GetRoot().FindInChildren<engine::Camera>();
    TweenAmbientLight::SetGlobalAmbientColor(quad.GetOwner(), Color::Hex(0x0000FF), 1)
        .SetEndStateImmediately();
    EXPECT_EQ(Look({0, 500}), Color::Hex(0x0000FF));
    auto& band = camera.GetOwner().Add<TweenCameraHeight>();
    band.endHeight = 0.5f;
    band.SetEndStateImmediately();
    // Half of the 1080 units, around the middle, ends at 270: 500 is now outside the band and 250
    // still inside.
    EXPECT_NE(Look({0, 500}), Color::Hex(0x0000FF));
    EXPECT_EQ(Look({0, 250}), Color::Hex(0x0000FF));
}

// The screen is 540 pixels or 640 layout pixels high, so an effect is drawn at 540/640 of its size.
TEST_F(ShapesTest, AnEffectIsScaledForTheInterfaceAndBack) {
    auto& effect = Add<engine::ParticleEffect>();
    effect.scales = {10, 10};
    auto& scaler = effect.GetOwner().Add<GUIEffectsScaleWithoutRootMultiply>();
    // 10 * 540 / 640 is about 8.44. The particles' own sizes change and the scale of the transform
    // stays 1.
    EXPECT_NEAR(effect.scales.from, 10 * 540 / 640.0f, 0.01f);
    EXPECT_EQ(effect.GetTransform().GetScale().x, 1);
    scaler.ResetScale();
    EXPECT_NEAR(effect.scales.from, 10, 0.01f);
}

}
}
