/*
 * These tests take objects from pools, return them and take them again, for scene objects as well
 * as plain C++ objects. A returned object is reused before a new one is made, and a pool's unit
 * tells whether its object is in use. Returning fails if the object is idle already or its group
 * was cleared.
 */
#include "unused/pool/PoolManager.h"

#include "foundation/pool/PoolManager.h"
#include "tests/EngineTest.h"
#include "unused/pool/IPoolRestorable.h"
#include "unused/pool/PoolableReference.h"

namespace GameFlow {

using Units = Modules::General::Pool::PoolManager;

// Counts the calls of Restore, to show that a refused second return doesn't notify the component
// again.
class Snail : public Component, public Modules::General::Pool::IPoolRestorable {
    FIELDS(Snail, Component)

public:
    void Restore() override { ++restoredCount; }
    int restoredCount = 0;
};
COMPONENT(Snail)

class UnitPoolTest : public engine::EngineTest {
protected:
    SceneObject original{"Snail"};
    Snail& snail = original.Add<Snail>();
};

TEST_F(UnitPoolTest, ReusesTheObjectThatHasBeenUnusedForLongest) {
    auto& pool = Units::Instance().GetDefaultPool();
    const Ref<SceneObject> first = pool.TakeSceneObject(original);
    const Ref<SceneObject> second = pool.TakeSceneObject(original);
    EXPECT_NE(first, second);
    EXPECT_TRUE(first->IsActiveInHierarchy());
    EXPECT_TRUE(pool.Restore(*first));
    EXPECT_FALSE(pool.Restore(*first)) << "the object was returned already";
    EXPECT_TRUE(pool.Restore(*second));
    EXPECT_FALSE(first->IsActiveInHierarchy());
    EXPECT_EQ(first->Find<Snail>()->restoredCount, 1);
    // The first object was returned before the second, so it comes out first. Asking with a
    // component finds the same group as asking with its scene object, so no third object is
    // created.
    EXPECT_EQ(&pool.TakeObject(snail)->GetOwner(), first.Get());
    EXPECT_EQ(pool.GetCreatedCount(), 2);
}

TEST_F(UnitPoolTest, PlainObjectsNeedNoTemplate) {
    auto& pool = Units::Instance().GetDefaultPool();
    // Only the type of this vector is used, so the later request with {1} gets the same object.
    const std::vector<int> kind;
    std::vector<int>* numbers = pool.TakeObject(kind);
    numbers->push_back(7);
    const auto unit = pool.FindUnit(*numbers);
    EXPECT_EQ(unit->GetState(), Modules::General::Pool::PoolUnitStateType::Work);
    EXPECT_TRUE(unit->Restore());
    EXPECT_FALSE(pool.Restore(*numbers));
    EXPECT_EQ(pool.TakeObject(std::vector<int>{1}), numbers) << "only the type matters";
    // The original is just the pattern for copies and was never taken from the pool, so it has no
    // unit.
    EXPECT_EQ(pool.FindUnit(original), nullptr);
}

TEST_F(UnitPoolTest, ObjectsOfAClearedPoolCannotBeReturned) {
    auto& pool = Units::Instance().GetDefaultPool();
    const auto unit = pool.FindUnit(*pool.TakeSceneObject(original));
    const auto broken = pool.FindUnit(*pool.TakeSceneObject(original));
    broken->Restore();
    // This object is destroyed while it lies idle in the pool, and the next request has to cope
    // with that.
    broken->GetSceneObject()->Destroy();
    Advance(1);
    pool.TakeSceneObject(original);
    pool.ClearGroup(original, true);
    EXPECT_FALSE(unit->Restore());
    EXPECT_FALSE(broken->Restore());
}

TEST_F(UnitPoolTest, APoolIsOnlyRemovedIfNoObjectIsInUse) {
    Units& units = Units::Instance();
    const Ref<SceneObject> snail = units.MakePool("Snails").TakeSceneObject(original);
    // With false, a pool that still has an object in use is kept. With true, it goes together with
    // that object, which the empty Ref shows.
    units.ClearPool("Snails", false);
    EXPECT_TRUE(units.GetPool("Snails"));
    units.ClearPool("Snails", true);
    Advance(1);
    EXPECT_FALSE(units.GetPool("Snails"));
    EXPECT_FALSE(snail);
}

TEST_F(UnitPoolTest, AReferenceIsNullAfterItsObjectWasReturned) {
    ObjectPool& pool = PoolManager::Instance().PoolForObject(original);
    SceneObject& object = *pool.Pop();
    PoolableReference<Snail> reference(object.Find<Snail>());
    EXPECT_EQ(reference.Get(), object.Find<Snail>());
    pool.Push(object);
    // Taking an object out again doesn't revive the old reference.
    pool.Pop();
    EXPECT_EQ(reference.Get(), nullptr);
}

}
