/*
 * Checks how objects are taken from the pool for smoke, given back and dropped. Pop takes one
 * through the shared PoolManager and ObjectPoolHelper::ReturnToPool hands one back. The Ref
 * variables show what became of an object, because they turn false once it is destroyed.
 */
#include "tests/EngineTest.h"

#include "foundation/ObjectPoolHelper.h"
#include "foundation/PoolableObjectInfo.h"
#include "foundation/PoolManager.h"

namespace GameFlow {

using engine::Ref;
using engine::SceneObject;

class PoolManagerTest : public engine::EngineTest {
protected:
    SceneObject smoke{"Smoke"};
    SceneObject& Pop() { return PoolManager::Instance().PoolForObject(smoke).Pop(); }
};

TEST_F(PoolManagerTest, MakesAtMost25AndThenTakesTheFirstAgain) {
    const Ref<SceneObject> first = Pop();
    const Ref<SceneObject> second = Pop();
    // Together with first and second, these 23 make 25 different objects, so the Pop after the
    // loop has to reuse one.
    for (int i = 2; i < 25; ++i)
        EXPECT_NE(Ref(Pop()), first);
    EXPECT_EQ(Ref(Pop()), first);

    // One that was destroyed makes room for a new one.
    second->Destroy();
    Advance(1);
    EXPECT_NE(Ref(Pop()), first);
    EXPECT_EQ(Ref(Pop()), first);
}

TEST_F(PoolManagerTest, ParksWhatComesBackAndForgetsTheRestAfterAMatch) {
    SceneObject& parked = Pop();
    const Ref<SceneObject> used = Pop();
    ObjectPoolHelper::ReturnToPool(parked);
    // The second return must not park the object twice, or both calls of Pop below would give the
    // same one.
    ObjectPoolHelper::ReturnToPool(parked);
    EXPECT_FALSE(parked.IsActiveSelf());
    EXPECT_EQ(parked.GetParent()->name, "SmokePool");
    EXPECT_EQ(&Pop(), &parked);
    EXPECT_NE(&Pop(), &parked);
    EXPECT_TRUE(parked.IsActiveInHierarchy());

    ObjectPoolHelper::ReturnToPool(parked);
    const Ref<SceneObject> wasParked = parked;
    PoolManager::Instance().CleanObjectPools();
    Advance(1);
    EXPECT_FALSE(wasParked);
    ASSERT_TRUE(used);
    // This one was in use during CleanObjectPools, so it outlived the clean-up. Coming back late,
    // it is neither destroyed nor switched off.
    ObjectPoolHelper::ReturnToPool(*used);
    Advance(1);
    EXPECT_TRUE(used && used->IsActiveSelf());
}

TEST_F(PoolManagerTest, DestroysWhatIsFromNoPool) {
    const Ref<SceneObject> own = root.AddChild("Own");
    ObjectPoolHelper::ReturnToPool(*own);
    Advance(1);
    EXPECT_FALSE(own);
}

}
