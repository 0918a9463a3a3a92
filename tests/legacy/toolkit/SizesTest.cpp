/*
 * Checks components that adapt sizes and positions to the screen and to Retina mode. Create is the
 * heart of it: it adds a component to an inactive object, lets the test set it up, and activates
 * it, whereupon the component does its work. Retina::isOn is static and is read during that work,
 * so a test sets it before Create, and the fixture switches it off at the end.
 */
#include "engine/physics/PolygonCollider.h"
#include "engine/ui/Rectangle.h"
#include "foundation/Retina.h"
#include "foundation/tweens/TweenPosition.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "legacy/toolkit/sizes/SizeSetters.h"
#include "tests/GameTest.h"
#include "ui/legacy/widgets/RetinaMultiplierExtended.h"

namespace GameFlow {
namespace {

/// A tall device of 1250 x 562 layout pixels: neither of its sides has the usual length.
class SizesTest : public GameTest {
protected:
    // About 0.878: the height of this screen in layout pixels over the usual 640.
    static constexpr float MinFactor = 562 / 640.0f;

    SizesTest() { game.screen.size = {2400, 1080}; }
    ~SizesTest() override { Retina::isOn = false; }

    /// Creates an object at (10, 20) with a component, which "prepare" can set up before OnCreate.
    template<typename T>
    T& Create(const std::function<void(T&)>& prepare) {
        // The position differs from zero so that a scaled one can be told from an untouched one.
        SceneObject& object = game.GetRoot().AddChild("Old");
        object.transform.SetPosition({10, 20, 0});
        object.SetActive(false);
        T& component = object.Add<T>();
        prepare(component);
        object.SetActive(true);
        return component;
    }
};

TEST_F(SizesTest, ASetterWorksOnceAndCanRemoveItself) {
    auto& setter = Create<ScaleSetter>([](auto& setter) { setter.destroyAfterInit = true; });
    const SceneObject& object = setter.GetOwner();
    EXPECT_FLOAT_EQ(object.transform.GetScale().x, MinFactor);
    // A second Init must not scale again, which would give about 0.771 instead of 0.878.
    setter.Init();
    EXPECT_FLOAT_EQ(object.transform.GetScale().x, MinFactor);
    // The component removes itself, but the check waits for a frame to pass.
    Advance(1);
    EXPECT_FALSE(object.Find<ScaleSetter>());
}

TEST_F(SizesTest, TheAreaForTouchesCanFitTheScreen) {
    // Unfitted, both sides shrink by MinFactor, to about 87.8 x 43.9. A fitted side takes the
    // length of the screen instead, without the factor.
    for (const auto& [fit, size] : {std::pair{Fit::DontFit, Vec2{100, 50} * MinFactor},
                                    {Fit::Width, {1250, 50 * MinFactor}},
                                    {Fit::Full, {1250, 562}}}) {
        const auto& setter = Create<ColliderSetter>([&](ColliderSetter& setter) {
            // The setter resizes this rectangle when it is activated, so it must be there before.
            setter.GetOwner().Add<Rectangle>().SetSize({100, 50});
            setter.colliderFitType = fit;
        });
        EXPECT_EQ(setter.GetOwner().Find<Rectangle>()->GetWantedSize(), size);
    }
}

TEST_F(SizesTest, WithRetinaEverythingIsTwiceAsLong) {
    for (const float factor : {1.0f, 2.0f}) {
        Retina::isOn = factor == 2;
        EXPECT_EQ(ScreenDimensions::GetWidth(), 1250 * factor);

        const auto& moved = Create<RetinaMultiplier>([](auto& it) { it.isNeedScaleLocalPosition = true; });
        EXPECT_EQ(moved.GetTransform().GetPosition().y, 20 * factor);
        EXPECT_EQ(moved.GetTransform().GetScale().y, 1);
        const auto& scaled = Create<RetinaMultiplier>([](auto& it) { it.isNeedScaleLocalScale = true; });
        EXPECT_EQ(scaled.GetTransform().GetPosition().y, 20);
        EXPECT_EQ(scaled.GetTransform().GetScale().y, factor);

        const auto& tween = Create<TweenPosition>([](auto& it) { it.endPosition = {1, 2, 3}; });
        // Only x and y are lengths on the screen; z keeps its 3.
        EXPECT_EQ(tween.endPosition, (Vec3{factor, 2 * factor, 3}));

        auto& cell = Create<GUILayoutCell>([](auto& it) { it.SetFixedSizeValue(30); });
        EXPECT_EQ(cell.GetSizeValue(), 30 * factor);
        cell.type = GUILayoutCellType::Flexible;
        cell.SetSizeValue(50);
        EXPECT_EQ(cell.GetSizeValue(), 50) << "A share is no length.";

        const auto& outline = Create<Polygon2dColliderSetter>([](Component& it) {
            // The points are given in Retina pixels: 80 stays 80 with Retina and is halved to 40
            // without.
            it.GetOwner().Add<PolygonCollider>().SetPoints({{0, 0}, {80, 0}, {0, 40}});
        });
        EXPECT_EQ(outline.polygonCollider->GetPoints(),
                  (std::vector<Vec2>{{0, 0}, {40 * factor, 0}, {0, 20 * factor}}));
    }
}

TEST_F(SizesTest, OldObjectsAreDoubledOrHalvedInLayoutPixels) {
    struct Case {
        ObjectScaleType type;
        float usually, withRetina;
    };
    using enum ObjectScaleType;
    // The numbers are the factors expected without and with Retina; each type acts in one of the
    // two modes at most.
    for (const Case& test : {Case{None, 1, 1}, Case{RetinaUpScale, 1, 2}, Case{RetinaDownScale, 1, 0.5f},
                             Case{NonRetinaUpScale, 2, 1}, Case{NonRetinaDownScale, 0.5f, 1}})
        for (const bool isRetina : {false, true}) {
            Retina::isOn = isRetina;
            const auto& multiplier = Create<RetinaMultiplierExtended>([&](auto& it) {
                it.scaleType = test.type;
                it.isNeedScaleLocalPosition = true;
            });
            // The 1080 pixels of the screen count as 562 layout pixels, or 1124 with Retina.
            // RetinaUpScale with Retina thus gives 2 * 1080 / 1124, about 1.92, and moves x from
            // 10 to about 19.2.
            const float factor = isRetina ? test.withRetina * 1080 / 1124 : test.usually * 1080 / 562;
            EXPECT_FLOAT_EQ(multiplier.GetTransform().GetPosition().x, 10 * factor) << NameOf(test.type);
            EXPECT_EQ(multiplier.GetTransform().GetScale().x, 1);
        }
}

}
}
