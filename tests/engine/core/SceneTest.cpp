/*
 * Drives a scene frame by frame and compares what happened in it with an expected sequence. Small
 * components serve as probes: Recorder appends to one static list shared by its instances, Actor
 * runs a lambda in its next frame, Clock stores times in physics steps and Leaver acts on
 * destruction. A test changes the tree below root, calls loop.Advance and then takes the record,
 * which also empties it, so the next expectation covers only what came later.
 */
#include "tests/EngineTest.h"

#include <map>

namespace engine {

// Has no relation to Component, so finding a component by this type shows that lookups also work
// for plain interfaces.
struct Damageable {
    virtual ~Damageable() = default;
    virtual int GetLife() const = 0;
};

/// A component that records which of its callbacks are called.
class Recorder : public Component, public Damageable {
    FIELDS(Recorder, Component)

public:
    void OnCreate() override { Record("create"); }
    void OnEnable() override { Record("enable"); }
    void OnStart() override { Record("start"); }
    void OnStep() override { Record("step"); }
    void OnFrame() override { Record("frame"); }
    void OnAnimate() override { Record("animate"); }
    void OnAfterFrame() override { Record("after"); }
    void OnDisable() override { Record("disable"); }
    void OnDestroy() override { Record("destroy"); }
    int GetLife() const override { return 3; }

    static Lines TakeRecord() { return std::exchange(record, {}); }

private:
    void Record(const std::string& callback) { record.push_back(GetOwner().name + " " + callback); }
    inline static Lines record;
};
COMPONENT(Recorder)

/// A component that runs an action of the test in its next frame.
class Actor : public Component {
    FIELDS(Actor, Component)

public:
    std::function<void()> action;

private:
    void OnFrame() override {
        // Taking the action out of the field first makes it run once and keeps the closure in a
        // local variable while it runs.
        if (const auto actionNow = std::exchange(action, nullptr))
            actionNow();
    }
};
COMPONENT(Actor)

/// A component that records the real time and the game's time in each physics step.
class Clock : public Component {
    FIELDS(Clock, Component)

public:
    void OnStep() override {
        // A step appends four numbers, so two steps give eight, in the order real time, real
        // delta, game time, game delta.
        times.insert(times.end(),
                     {float(Time::RealNow()), Time::RealDelta(), float(Time::Now()), Time::Delta()});
    }
    std::vector<float> times;
};
COMPONENT(Clock)

/// A component that runs an action of the test when it is destroyed.
class Leaver : public Component {
    FIELDS(Leaver, Component)

public:
    void OnDestroy() override { action(); }
    std::function<void()> action;
};
COMPONENT(Leaver)

class SceneTest : public EngineTest {
protected:
    // The record is static and outlives a test, so leftovers of an earlier test are thrown away
    // here.
    SceneTest() { Recorder::TakeRecord(); }
};

TEST_F(SceneTest, TheCallbacksOfAComponentComeInOrder) {
    SceneObject& object = root.AddChild("A");
    auto& recorder = object.Add<Recorder>();
    EXPECT_EQ(Recorder::TakeRecord(), (Lines{"A create", "A enable"}));

    // A physics step takes 0.02 s of game time, so this first frame of 0.01 s contains none. The
    // next frame ends at 0.05 s and catches up on two, at 0.02 and 0.04.
    loop.Advance(0.01);
    EXPECT_EQ(Recorder::TakeRecord(), (Lines{"A start", "A frame", "A animate", "A after"}));
    loop.Advance(0.04);
    EXPECT_EQ(Recorder::TakeRecord(), (Lines{"A step", "A step", "A frame", "A animate", "A after"}));

    // Without game time there are no physics steps, but the callbacks of the frame go on.
    Time::SetScale(0);
    loop.Advance(0.04);
    EXPECT_EQ(Recorder::TakeRecord(), (Lines{"A frame", "A animate", "A after"}));

    // A component is enabled only while its object is active and its own switch is on. Turning off
    // the second switch, or turning on just one of them, therefore calls nothing.
    object.SetActive(false);
    recorder.SetEnabled(false);
    loop.Advance(0.04);
    object.SetActive(true);
    EXPECT_EQ(Recorder::TakeRecord(), (Lines{"A disable"}));
    recorder.SetEnabled(true);
    EXPECT_EQ(Recorder::TakeRecord(), (Lines{"A enable"}));

    // Destroy takes effect at the end of the next frame: the component still gets its frame
    // callbacks, then OnDisable and OnDestroy.
    object.Destroy();
    EXPECT_EQ(Recorder::TakeRecord(), (Lines{}));
    loop.Advance(0.01);
    EXPECT_EQ(Recorder::TakeRecord(), (Lines{"A frame", "A animate", "A after", "A disable", "A destroy"}));
}

TEST_F(SceneTest, EachStepHasItsShareOfTheRealTime) {
    const Clock& clock = root.AddChild("A").Add<Clock>();
    Time::SetScale(0.5f);
    loop.Advance(0.1);
    // At half speed, 0.1 real seconds are 0.05 game seconds, enough for two steps at 0.02 and
    // 0.04. A step of 0.02 game seconds lasts 0.02 / 0.5 = 0.04 real seconds, so the real times
    // are 0.04 and 0.08.
    const std::vector<float> expected = {0.04f, 0.04f, 0.02f, 0.02f, 0.08f, 0.04f, 0.04f, 0.02f};
    ASSERT_EQ(clock.times.size(), expected.size());
    for (std::size_t i = 0; i < expected.size(); ++i)
        EXPECT_NEAR(clock.times[i], expected[i], 1e-6) << i;
    // Outside of the steps, the real delta is that of the whole frame again.
    EXPECT_FLOAT_EQ(Time::RealDelta(), 0.1f);
}

TEST_F(SceneTest, AWholeTreeIsCreatedBeforeItIsEnabled) {
    // The original stands outside of the scene, so its components record nothing and the lines
    // below come from the copy alone.
    SceneObject original("A");
    original.Add<Recorder>();
    original.AddChild("B").Add<Recorder>();
    SceneObject& off = original.AddChild("C");
    off.Add<Recorder>();
    off.SetActive(false);
    SceneObject& copy = Instantiate(original, root);
    EXPECT_EQ(Recorder::TakeRecord(), (Lines{"A create", "B create", "A enable", "B enable"}));

    // Components of inactive objects are created when switched on, or earlier by EnsureCreated.
    SceneObject& sleeper = *copy.FindChild(off.name);
    sleeper.Find<Recorder>()->EnsureCreated();
    EXPECT_EQ(Recorder::TakeRecord(), (Lines{"C create"}));
    // OnCreate is not repeated here, because EnsureCreated has called it already.
    sleeper.SetActive(true);
    EXPECT_EQ(Recorder::TakeRecord(), (Lines{"C enable"}));
}

TEST_F(SceneTest, AComponentThatWasNeverActiveGetsNoOnDestroy) {
    SceneObject& object = root.AddChild("A");
    object.SetActive(false);
    object.Add<Recorder>();
    // OnDestroy is the counterpart of OnCreate, which this component has not received.
    object.Destroy();
    loop.Advance(0.01);
    EXPECT_EQ(Recorder::TakeRecord(), Lines{});
}

TEST_F(SceneTest, ANewComponentIsAnimatedBeforeTheFrameIsDrawn) {
    // The object is made during OnFrame. It is still started and animated in this frame, but its
    // first OnFrame comes in the next one.
    root.AddChild("Maker").Add<Actor>().action = [&] { root.AddChild("New").Add<Recorder>(); };
    loop.Advance(0.01);
    EXPECT_EQ(Recorder::TakeRecord(),
              (Lines{"New create", "New enable", "New start", "New animate", "New after"}));
    loop.Advance(0.005);
    EXPECT_EQ(Recorder::TakeRecord(), (Lines{"New frame", "New animate", "New after"}));
}

TEST_F(SceneTest, AnExceptionInACallbackIsLoggedAndTheGameGoesOn) {
    root.AddChild("Bad").Add<Actor>().action = [] { throw std::runtime_error("oops"); };
    bool isReached = false;
    root.AddChild("Good").Add<Actor>().action = [&] { isReached = true; };
    loop.Advance(0.01);
    // The log names the class, the object and the callback before the message of the exception.
    EXPECT_EQ(errors, (Lines{"Actor of Bad, OnFrame: oops"}));
    EXPECT_TRUE(isReached);
}

TEST_F(SceneTest, AnObjectCanDestroyItselfInItsOwnCallback) {
    SceneObject& object = root.AddChild("A");
    const Ref<SceneObject> ref = object;
    object.Add<Actor>().action = [&] {
        // This only marks the object. Its memory, its name and the running closure last until the
        // end of the frame, and then the reference becomes empty.
        object.Destroy();
        object.name = "still here";
        EXPECT_TRUE(ref);
    };
    loop.Advance(0.01);
    EXPECT_FALSE(ref);
    EXPECT_TRUE(root.GetChildren().empty());
}

TEST_F(SceneTest, DestroyedSiblingsAreGoneForTheNextCallback) {
    Lines seen;
    for (const std::string name : {"A", "B", "C"})
        root.AddChild(name).Add<Leaver>().action = [&seen, &root = root] {
            std::string names;
            for (const auto& child : root.GetChildren())
                names += child->name;
            seen.push_back(names);
        };
    for (const char* name : {"C", "A", "B"})
        root.FindChild(name)->Destroy();
    loop.Advance(0.01);
    // Objects leave in the order of the Destroy calls: C, A, B. During its own OnDestroy an object
    // is still among the children, so C sees ABC, A sees AB and B sees just itself.
    EXPECT_EQ(seen, (Lines{"ABC", "AB", "B"}));
    EXPECT_TRUE(root.GetChildren().empty());
}

TEST_F(SceneTest, ALongFrameCountsAsAQuarterOfASecond) {
    // Uncapped, these 60 seconds would ask for 3000 physics steps of 0.02 s in one frame.
    loop.Advance(60);
    EXPECT_EQ(Time::Now(), 0.25);
    EXPECT_EQ(Time::RealNow(), 0.25);
}

TEST_F(SceneTest, ReferencesOutliveTheirTarget) {
    SceneObject& object = root.AddChild("A");
    const Ref<SceneObject> ref = object;
    const Ref<SceneObject> same = object;
    const Ref<Recorder> component = object.Add<Recorder>();
    const Ref<Damageable> interface = component.Get();
    EXPECT_EQ(interface->GetLife(), 3);
    // A reference used as a key must keep its place in the order of the map when its target is
    // destroyed.
    std::map<Ref<SceneObject>, int> scores = {{ref, 7}};

    object.Destroy();
    loop.Advance(0.01);
    EXPECT_TRUE(ref == nullptr && component == nullptr && interface == nullptr);
    // An empty reference equals nullptr but still remembers which object it meant. So two
    // references to the same lost object stay equal, and the map finds its entry.
    EXPECT_EQ(ref, same);
    EXPECT_NE(ref, Ref<SceneObject>(root.AddChild("B")));
    EXPECT_EQ(scores.at(same), 7);
    EXPECT_THROW(ref->GetId(), std::logic_error);
}

TEST_F(SceneTest, ComponentsAreFoundByClassBaseAndInterface) {
    SceneObject& parent = root.AddChild("Parent");
    SceneObject& child = parent.AddChild("Child");
    Recorder& recorder = child.Add<Recorder>();
    Actor& actor = parent.Add<Actor>();

    EXPECT_EQ(child.Find<Damageable>(), &recorder);
    EXPECT_EQ(child.Find<Actor>(), nullptr);
    EXPECT_EQ(child.FindInParents<Actor>(), &actor);
    EXPECT_EQ(parent.FindInChildren<Recorder>(), &recorder);
    // The search starts with the object itself and then goes down, so the parent's component comes
    // first.
    EXPECT_EQ(parent.FindAllInChildren<Component>(), (std::vector<Component*>{&actor, &recorder}));

    child.SetActive(false);
    EXPECT_EQ(parent.FindInChildren<Recorder>(), nullptr);
    EXPECT_EQ(parent.FindInChildren<Recorder>(Inactive::Include), &recorder);
}

TEST_F(SceneTest, AChildCanBeMovedToAnotherParentAndIndex) {
    SceneObject& a = root.AddChild("A");
    SceneObject& b = root.AddChild("B");
    // Setting the same parent again with an index just reorders the children.
    b.SetParent(root, 0);
    EXPECT_EQ(root.GetChildren().front()->name, "B");
    a.SetParent(b);
    EXPECT_EQ(root.FindChild("B/A"), &a);
    // A is below B by now, so this would close a circle. The failed call leaves the tree as it
    // was.
    EXPECT_THROW(b.SetParent(a), std::invalid_argument);
    EXPECT_EQ(a.GetParent(), &b);
}

TEST_F(SceneTest, AnObjectCanStayInPlaceUnderANewParent) {
    SceneObject& tower = root.AddChild("Tank").AddChild("Tower");
    tower.GetParent()->transform.SetPosition({30, 40, 5});
    tower.GetParent()->transform.SetRotation(50);
    tower.GetParent()->transform.SetFlip(true, false);
    tower.transform.SetPosition({1, 2, 3});
    tower.transform.SetRotation(10);
    tower.transform.SetScale({2, 3, 1});
    SceneObject& ground = root.AddChild("Ground");
    ground.transform.SetPosition({-7, 8, 1});
    ground.transform.SetRotation(-70);
    // Tank and Ground stretch x and y equally, apart from mirroring. So the tower is not skewed,
    // which its position, rotation and scale could not express.
    ground.transform.SetScale({0.5f, -0.5f, 2});

    // A point away from the origin also reveals errors of rotation and scale, not just of
    // position.
    const Vec3 corner = tower.transform.ToWorld({4, 5, 6});
    for (SceneObject* parent : {&ground, &root, &ground}) {
        tower.SetParentInPlace(*parent);
        const Vec3 now = tower.transform.ToWorld({4, 5, 6});
        EXPECT_EQ(tower.GetParent(), parent);
        EXPECT_LT((now - corner).GetFlat().GetLength(), 1e-4);
        EXPECT_NEAR(now.z, corner.z, 1e-4);
    }
}

TEST(Transform, ConvertsPointsThroughScaleFlipRotationAndParent) {
    SceneObject parent("Parent");
    Transform& outer = parent.transform;
    Transform& inner = parent.AddChild("Child").transform;
    outer.SetPosition({10, 0, 0});
    outer.SetRotation(-270);
    outer.SetScale({2, 2, 1});
    outer.SetFlip(true, false);
    inner.SetPosition({1, 3, 0});
    inner.SetRotation(30);

    EXPECT_FLOAT_EQ(outer.GetRotation(), 90);
    EXPECT_FLOAT_EQ(inner.GetWorldRotation(), 60);
    // Worked through: the child's (1, 3) becomes (-2, 6) by scale and flip, (-6, -2) by the
    // rotation of 90 degrees and (4, -2) by the position. The flip also reverses the child's
    // rotation, hence 90 - 30 = 60.
    const Vec3 world = inner.GetWorldPosition();
    EXPECT_NEAR(world.x, 4, 1e-5);
    EXPECT_NEAR(world.y, -2, 1e-5);

    const Vec3 back = inner.FromWorld(inner.ToWorld({5, 6, 7}));
    EXPECT_NEAR(back.x, 5, 1e-5);
    EXPECT_NEAR(back.y, 6, 1e-5);
    EXPECT_NEAR(back.z, 7, 1e-5);

    inner.SetWorldRotation(80);
    EXPECT_FLOAT_EQ(inner.GetWorldRotation(), 80);
}

}
