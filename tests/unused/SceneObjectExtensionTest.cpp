/*
 * Checks helpers that search, name, destroy and extend scene objects, and that run routines
 * without an owner. The tests share one small tree, in which the room and the cupboard have a
 * Rectangle and the house has none. Several results depend on the room being inactive, so tests
 * switch it on halfway to compare both states. Destruction takes effect in a later frame, which is
 * why those checks advance first.
 */
#include "foundation/extensions/SceneObjectExtension.h"

#include "tests/EngineTest.h"

#include "engine/physics/BoxCollider.h"
#include "engine/ui/Rectangle.h"
#include "unused/extensions/AsyncOperationExtension.h"
#include "unused/extensions/ObjectExtension.h"
#include "unused/extensions/StuffUtility.h"
#include "unused/extensions/TransformExtension.h"
#include "unused/helpers/Box2dColliderScaler.h"

namespace GameFlow {

using engine::Rectangle;

/// A test with a house, an inactive room in it, and a cupboard in the room.
class SceneObjectExtensionTest : public engine::EngineTest {
protected:
    // The members below are initialized before this body runs, so the room already exists.
    SceneObjectExtensionTest() { room.SetActive(false); }

    engine::SceneObject& house = root.AddChild("House");
    engine::SceneObject& room = house.AddChild("Room");
    engine::SceneObject& cupboard = room.AddChild("Cupboard");
    Rectangle& ofRoom = room.Add<Rectangle>();
    Rectangle& ofCupboard = cupboard.Add<Rectangle>();
};

TEST_F(SceneObjectExtensionTest, FindsComponentsInChildrenAndParents) {
    // The Find functions also see inactive objects, while TryGetComponentInChildren and
    // GetComponentOnlyInParent below skip the room until it is active.
    EXPECT_EQ(SceneObjectExtension::FindComponentInChildren<Rectangle>(&house), &ofRoom);
    EXPECT_EQ(SceneObjectExtension::FindComponentInParent<Rectangle>(&cupboard), &ofCupboard);
    EXPECT_EQ(SceneObjectExtension::FindComponentInChildren<Rectangle>(nullptr), nullptr);
    Rectangle* found = nullptr;
    EXPECT_FALSE(SceneObjectExtension::TryGetComponentInChildren(&house, found));
    EXPECT_EQ(SceneObjectExtension::GetComponentOnlyInParent<Rectangle>(&cupboard), nullptr);

    room.SetActive(true);
    EXPECT_TRUE(SceneObjectExtension::TryGetComponentInChildren(&house, found));
    // The cupboard's own Rectangle is passed over, since this search begins at the parent.
    EXPECT_EQ(SceneObjectExtension::GetComponentOnlyInParent<Rectangle>(&cupboard), &ofRoom);
    std::vector<Rectangle*> all;
    SceneObjectExtension::FindComponentsInChildren(&house, all);
    EXPECT_EQ(all, (std::vector{&ofRoom, &ofCupboard}));
}

TEST_F(SceneObjectExtensionTest, ReturnsTheNamesOfAnObjectAndItsParents) {
    // The root of the scene is left out of the path.
    EXPECT_EQ(TransformExtension::FullTransformName(&cupboard), "/House/Room/Cupboard");
    EXPECT_EQ(TransformExtension::FullTransformName(nullptr), "");
}

TEST_F(SceneObjectExtensionTest, DestroyedObjectsCountAsNull) {
    const SceneObject* const none = nullptr;
    EXPECT_TRUE(ObjectExtension::IsNull(none));
    EXPECT_FALSE(ObjectExtension::IsNull(&room));
    const engine::Ref<SceneObject> remembered = room;
    // The shared pointer keeps the memory of the destroyed room, so the raw pointer below may
    // still be examined.
    const std::shared_ptr<const engine::Object> kept = room.shared_from_this();
    room.Destroy();
    Advance(1);
    EXPECT_TRUE(ObjectExtension::IsNull(remembered));
    EXPECT_TRUE(ObjectExtension::IsNull(kept.get()));
}

TEST_F(SceneObjectExtensionTest, FindsOrAddsARequiredComponent) {
    engine::Ref<Rectangle> remembered;
    EXPECT_EQ(&SceneObjectExtension::GetRequiredComponent(room, remembered), &ofRoom);
    // A remembered component is returned without a look at the object, so the cupboard's own
    // Rectangle is not found here.
    EXPECT_EQ(&SceneObjectExtension::GetRequiredComponent(cupboard, remembered), &ofRoom);
    remembered = nullptr;
    // Nothing is remembered and the house has no Rectangle, so one is added.
    const Rectangle& added = SceneObjectExtension::GetRequiredComponent(house, remembered);
    EXPECT_EQ(house.Find<Rectangle>(), &added);
}

TEST_F(SceneObjectExtensionTest, ARoutineRunsWithoutAnObjectAndCallsBackAtItsEnd) {
    int ends = 0;
    const auto wait = []() -> Task<> { co_await Seconds(0.15); };
    // The returned task is dropped, but the routine still runs to its end, even though the house
    // is destroyed meanwhile.
    AsyncOperationExtension::StartRoutine(
        wait(), [&] { ++ends; });
    const Task<> stopped = AsyncOperationExtension::StartRoutine(wait(), [&] { ++ends; });
    house.Destroy();
    AsyncOperationExtension::StopRoutine(stopped);
    const Task<> foreign = After(0.15, [&] { ++ends; });
    AsyncOperationExtension::StopRoutine(foreign);
    Advance(1);
    EXPECT_EQ(ends, 0);
    Advance(2);
    // The first routine and the foreign task each count once. The stopped routine never calls
    // back.
    EXPECT_EQ(ends, 2) << "StopRoutine stops only what StartRoutine has started";

    ends = 1;
    int steps = 0;
    // This overload calls the function once immediately and then again in later frames, as long as
    // it returns true. The third call returns false, which ends the routine and triggers the
    // callback.
    AsyncOperationExtension::StartRoutine([&] { return ++steps < 3; }, [&] { ++ends; });
    EXPECT_EQ(steps, 1);
    Advance(1);
    EXPECT_EQ(ends, 1);
    Advance(5);
    EXPECT_EQ(steps, 3);
    EXPECT_EQ(ends, 2);
}

TEST_F(SceneObjectExtensionTest, FindsDirectChildrenAndDestroysActiveObjects) {
    EXPECT_TRUE(StuffUtility::GetFirstLevelChildren<Rectangle>(house, false).empty());
    EXPECT_EQ(StuffUtility::GetFirstLevelChildren<Rectangle>(house, true), std::vector{&ofRoom});
    // The room is inactive and therefore spared. It is switched on before the frame runs, and must
    // still be there afterwards.
    StuffUtility::DestroyAllChildren<Rectangle>(house);
    room.SetActive(true);
    Advance(1);
    ASSERT_EQ(house.GetChildren().size(), 1u);
    // The room has a Rectangle itself, so it is destroyed along with the cupboard and the house
    // ends up empty.
    StuffUtility::DestroyAllChildren<Rectangle>(room);
    Advance(1);
    EXPECT_TRUE(house.GetChildren().empty());
}

TEST_F(SceneObjectExtensionTest, ABoxColliderKeepsTheSizeOfItsRectangle) {
    auto& box = house.Add<engine::BoxCollider>();
    // The collider already has this size, so Box2dColliderScaler only moves it to the rectangle's center.
    box.SetSize({8, 4});
    house.Add<Rectangle>().Place({-3, -1, 8, 4});
    // The scaler comes last, when the collider and the rectangle that it works with are both in
    // place.
    house.Add<Box2dColliderScaler>();
    Advance(1);
    EXPECT_EQ(box.GetSize(), (engine::Vec2{8, 4}));
    EXPECT_EQ(box.GetOffset(), house.Find<Rectangle>()->GetArea().GetCenter());
}

}
