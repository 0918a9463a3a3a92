/*
 * Takes copies of a template from its pool, returns them and checks which object comes next.
 * PoolForObject makes a pool for a template that has none yet, while a pool placed in the scene is
 * found by the manager. Returning goes through ObjectPoolHelper, which needs only the object
 * itself. Several steps depend on Advance, as pools start and destroyed objects vanish while the
 * engine moves on.
 */
#include "tests/EngineTest.h"

#include "foundation/pool/IPoolCallback.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "foundation/pool/PoolableObjectInfo.h"
#include "foundation/pool/PoolManager.h"

namespace GameFlow {

using engine::Ref;
using engine::SceneObject;

class PoolManagerTest : public engine::EngineTest {
protected:
    SceneObject smoke{"Smoke"};
    SceneObject& Pop() { return *PoolManager::Instance().PoolForObject(smoke).Pop(); }
};

TEST_F(PoolManagerTest, MakesAtMost25CopiesAndThenReusesTheFirst) {
    const Ref<SceneObject> first = Pop();
    const Ref<SceneObject> second = Pop();
    // With the two above this makes 25 different copies, so the next Pop has to hand out the first
    // again although it was never returned.
    for (int i = 2; i < 25; ++i)
        EXPECT_NE(Ref(Pop()), first);
    EXPECT_EQ(Ref(Pop()), first);

    // An object of the pool that was destroyed is replaced by a new one.
    second->Destroy();
    Advance(1);
    EXPECT_NE(Ref(Pop()), first);
    // With the new copy the pool is full again, and its round begins anew with the first object,
    // not with the third.
    EXPECT_EQ(Ref(Pop()), first);
}

TEST_F(PoolManagerTest, KeepsReturnedObjectsUntilTheEndOfTheMatch) {
    SceneObject& parked = Pop();
    const Ref<SceneObject> used = Pop();
    Advance(1);
    ObjectPoolHelper::ReturnToPool(parked);
    // Returning an object twice must not park it twice, or two callers would get the same object.
    // The two calls of Pop below check this.
    ObjectPoolHelper::ReturnToPool(parked);
    EXPECT_FALSE(parked.IsActiveSelf());
    EXPECT_EQ(parked.GetParent()->name, "SmokePool");
    EXPECT_EQ(parked.transform.GetWorldPosition(), (engine::Vec3{0, 0, -1000}));
    EXPECT_EQ(&Pop(), &parked);
    EXPECT_NE(&Pop(), &parked);
    EXPECT_TRUE(parked.IsActiveInHierarchy());

    ObjectPoolHelper::ReturnToPool(parked);
    const Ref<SceneObject> wasParked = parked;
    // Destroys the parked object but not the one in use. Returning that one later neither destroys
    // it nor switches it off.
    PoolManager::Instance().CleanObjectPools();
    Advance(1);
    EXPECT_FALSE(wasParked);
    ASSERT_TRUE(used);
    ObjectPoolHelper::ReturnToPool(*used);
    Advance(1);
    EXPECT_TRUE(used && used->IsActiveSelf());
}

TEST_F(PoolManagerTest, ObjectsReturnedBeforeThePoolHasStartedGetAnotherParent) {
    SceneObject& early = Pop();
    SceneObject& late = Pop();
    // No step has passed yet, so the pool hasn't started and the object goes to a common parent.
    ObjectPoolHelper::ReturnToPool(early);
    EXPECT_EQ(early.GetParent()->name, "PoolObjectsRoot");
    Advance(1);
    ObjectPoolHelper::ReturnToPool(late);
    EXPECT_EQ(late.GetParent()->name, "SmokePool");

    const Ref<SceneObject> waiting = early;
    PoolManager::Instance().CleanObjectPools();
    Advance(1);
    // Unlike an object parked under "SmokePool", this one outlives the cleaning.
    EXPECT_TRUE(waiting);
}

TEST_F(PoolManagerTest, APoolFromATemplateHasAFixedNumberOfCopies) {
    SceneObject& object = root.AddChild("PoolManager");
    auto& pool = object.AddChild("Ready").Add<ObjectPool>();
    pool.SetTemplate(smoke);
    pool.preInstantiateCount = 1;
    // Added last, when its child already has a pool with a template for it to find.
    object.Add<PoolManager>();
    Advance(1);
    EXPECT_EQ(PoolManager::Instance().FindPool(smoke), &pool);
    EXPECT_EQ(pool.GetObjectsCount(), 1);
    EXPECT_EQ(&PoolManager::Instance().PoolForObject(smoke), &pool);
    const Ref<SceneObject> lost = pool.Pop();
    // This pool doesn't grow and doesn't reuse objects that are out: when it is empty, it gives
    // null.
    EXPECT_EQ(pool.Pop(), nullptr);
    ObjectPoolHelper::ReturnToPool(*lost);
    lost->Destroy();
    Advance(1);
    EXPECT_TRUE(pool.Pop()) << "a new copy replaces the destroyed one";
    EXPECT_EQ(pool.Pop(), nullptr);

    // The only copy is out, so Clone makes an object that belongs to no pool. Once the pool is
    // removed, the next clone comes from a new one for the same template.
    EXPECT_FALSE(ObjectPoolHelper::Clone(smoke, true).Find<PoolableObjectInfo>());
    PoolManager::Instance().RemoveObjectPool(pool);
    EXPECT_EQ(ObjectPoolHelper::Clone(smoke, true).Find<PoolableObjectInfo>()->GetPool().GetTemplate(),
              &smoke);
}

/// A component that records the callbacks of the pool.
class Puff : public Component, public IPoolCallback {
    FIELDS(Puff, Component)

public:
    std::string heard;
    void OnCreateFromPool() override { heard += "created "; }
    void OnPop() override { heard += "popped "; }
    void OnReturnToPool() override { heard += "returned "; }
    void OnPush() override { heard += "pushed "; }
};
COMPONENT(Puff)

TEST_F(PoolManagerTest, CallsThePoolCallbacksOfACopy) {
    // Added to the template before the first Pop, so that the copies have the components too.
    smoke.Add<Puff>();
    smoke.AddChild("Ring").Add<Puff>();
    SceneObject& copy = Pop();
    ObjectPoolHelper::ReturnToPool(copy);
    EXPECT_EQ(copy.Find<Puff>()->heard, "created popped returned pushed ");
    // Children hear of being created and returned, but only the copy itself hears of being popped
    // and pushed.
    EXPECT_EQ(copy.FindChild("Ring")->Find<Puff>()->heard, "created returned ");
}

TEST_F(PoolManagerTest, DestroysObjectsThatAreFromNoPool) {
    const Ref<SceneObject> own = root.AddChild("Own");
    // An object that came from no pool has nowhere to go back to, so returning it destroys it.
    ObjectPoolHelper::ReturnToPool(*own);
    Advance(1);
    EXPECT_FALSE(own);
}

}
