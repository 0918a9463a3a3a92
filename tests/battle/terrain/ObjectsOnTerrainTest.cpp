/*
 * Checks the things that stand, walk or lie on the ground, and how they follow it when it changes.
 * One group of tests uses a bare, flat ground and moves time on in small steps, so heights and
 * distances are known in advance. The other group plays matches, in which tanks scare animals and
 * break things. The tests place objects, let them settle, disturb them or the ground, and then
 * compare their positions with the surface, often at the x where the object is by then.
 */
#include "battle/terrain/AnimalObject.h"
#include "battle/terrain/BreakableObject.h"
#include "battle/terrain/FallingEffect.h"
#include "battle/terrain/Grave.h"
#include "battle/terrain/ObjectOnTerrainType.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/weapons/base/DamageInfo.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "tests/battle/MatchTest.h"
#include "tests/battle/terrain/GroundTest.h"
#include "unused/battle/ObjectOnTerrainLink.h"

#include <algorithm>

namespace GameFlow {
namespace {

class ObjectsOnTerrainTest : public GroundTest {
protected:
    ObjectsOnTerrainTest() {
        // Runs over a copy, since RemoveObject changes the list itself. The member objects is
        // already set here, because its initializer runs before this body.
        for (const Ref<ObjectOnTerrain>& object : std::vector(objects.objectsOnTerrainList))
            objects.RemoveObject(*object);
    }

    // Creates the object at the height of the flat ground. If the template is not of type T, the
    // cast throws std::bad_cast and the test fails.
    template<typename T>
    T& Add(const std::string& name, float x) {
        const Template<ObjectOnTerrain> original(game.templates.Find(name));
        return dynamic_cast<T&>(objects.CreateObject(*original, {x, 2000, 0}));
    }

    void Explode(Vec2 place) {
        DamageInfo explosion;
        explosion.position = Vec3::From(place);
        GetGround().ExplodeDestructibleObjects(explosion);
    }

    // Fifty steps are one second.
    void Steps(int count) {
        for (int i = 0; i < count; ++i)
            game.loop.Advance(0.02);
    }

    static Vec3 PositionOf(const Component& component) { return component.GetTransform().GetWorldPosition(); }

    ObjectsOnTerrainManager& objects = ObjectsOnTerrainManager::Instance();
};

TEST_F(ObjectsOnTerrainTest, ALinkKeepsItsTemplateUntilItIsCleared) {
    const Template<ObjectOnTerrain>& first = objects.objectOnTerrainTemplates.front();
    const Template<ObjectOnTerrain>& last = objects.objectOnTerrainTemplates.back();
    auto& link = game.GetRoot().AddChild("Link").Add<ObjectOnTerrainLink>();
    // The null result is not kept: once the type is set, the next call finds a template.
    EXPECT_EQ(link.GetObjectTemplate(), nullptr);
    link.type = first->type;
    EXPECT_EQ(link.GetObjectTemplate(), first.GetObject());
    // The link now holds the first template, so the new type has no effect until Clear. Clear
    // leaves the type as it is, which is why the last template comes next.
    link.type = last->type;
    link.overrideFields = {"jumpForce"};
    EXPECT_EQ(link.GetObjectTemplate(), first.GetObject());
    link.Clear();
    EXPECT_EQ(link.GetObjectTemplate(), last.GetObject());
    EXPECT_TRUE(link.overrideFields.empty());
    link.SetObjectTemplate(Template<SceneObject>(first));
    EXPECT_EQ(link.type, first->type);
}

TEST_F(ObjectsOnTerrainTest, NearExplosionsBreakObjectsAndFarOnesMakeThemHop) {
    auto& near = Add<BreakableObject>("Prop.TyreStack", 8000);
    auto& far = Add<BreakableObject>("Prop.TyreStack", 10500);
    Steps(50);
    EXPECT_NEAR(PositionOf(near).y, 2000, 3) << "stands on the ground";
    // The blast is 300 away from the near stack and 2200 from the far one. The near stack gives
    // way to its tyres in the list, so its reference must not be used from here on.
    Explode({8300, 2000});
    // Only 0.16 seconds, to catch the far stack while it is in the air.
    Steps(8);
    EXPECT_EQ(objects.objectsOnTerrainList.size(), 4u) << "three tyres and the other stack";
    EXPECT_GT(PositionOf(far).y, 2010);
    Steps(100);
    EXPECT_NEAR(PositionOf(far).y, 2000, 3);
    EXPECT_EQ(errors, engine::Lines());
}

TEST_F(ObjectsOnTerrainTest, ThingsSinkIntoACrater) {
    auto& plant = Add<DestructibleObject>("Plant.UmbrellaTree", 8000);
    auto& prop = Add<BreakableObject>("Prop.Cactus", 8200);
    Steps(50);
    // The crater reaches from 7700 to 8500, below both things. Their heights are compared at their
    // own x, since they may move sideways.
    Dig({8100, 2000}, 2.5);
    Steps(100);
    EXPECT_NEAR(PositionOf(plant).y, GetHeight(PositionOf(plant).x), 30);
    EXPECT_NEAR(PositionOf(prop).y, GetHeight(PositionOf(prop).x), 60);
}

TEST_F(ObjectsOnTerrainTest, ARockDoesNotHangOverTheEdgeOfACrater) {
    const auto& rock = Add<DestructibleObject>("Plant.Rock", 8000);
    Steps(50);
    // The crater begins at 8050, just beside the middle of the rock. At 8140 it is about 250 deep,
    // so the rock has to sink to roughly 1770 or lower.
    Dig({8450, 2000}, 2.5);
    Steps(100);
    EXPECT_LE(PositionOf(rock).y, GetHeight(8140) + 20);
}

TEST_F(ObjectsOnTerrainTest, AWidePropLiesAlongASlope) {
    // The surface rises by 1 for every 2 units, from 1600 at x = 7200 to 2400 at x = 8800. Points
    // at height 0 or below stay where they are.
    for (Vec2& point : GetPoints())
        if (point.y > 0)
            point.y += std::clamp((point.x - 8000) / 2, -400.0f, 400.0f);
    GetGround().UpdateCollider();
    const auto& tank = Add<BreakableObject>("Prop.PlywoodTank", 8000);
    Steps(50);
    // Both ends of the picture must touch the slope. If the tank lay level, each end would be off
    // by 50.
    for (const float end : {-100.0f, 100.0f}) {
        const Vec3 place = tank.oneObjectSprite->transform.ToWorld({end, 0, 0});
        EXPECT_NEAR(place.y, GetHeight(place.x), 10);
    }
}

TEST_F(ObjectsOnTerrainTest, APropAtTheEdgeOfACliffStandsUpright) {
    // The point at 8000 stays at 2000 and the next one, at 8040, drops to 1600. A prop turned to
    // the line between them would lie almost on its side.
    for (Vec2& point : GetPoints())
        if (point.y > 0 && point.x > 8000)
            point.y -= 400;
    GetGround().UpdateCollider();
    const auto& baskets = Add<BreakableObject>("Prop.SteamerBaskets", 8000);
    Steps(50);
    EXPECT_NEAR(baskets.oneObjectSprite->transform.GetRotation(), 0, 5);
}

// An animal may also disappear.
TEST_F(ObjectsOnTerrainTest, AnimalsNeverHangInTheAir) {
    // Sheep and tortoises take turns from x = 2000 to 16000. The seed of the fixture makes the
    // craters and blasts below the same in each run.
    for (int i = 0; i < 8; ++i)
        Add<AnimalObject>(i % 2 == 0 ? "Animal.Sheep" : "Animal.Tortoise", 2000 + 2000 * float(i));
    for (int round = 0; round < 12; ++round) {
        Dig({Random::Range(1000.0f, 18000.0f), 2000}, Random::Range(1.0f, 4.0f));
        Explode({Random::Range(1000.0f, 18000.0f), 2600});
        Steps(150);
        for (const Ref<ObjectOnTerrain>& object : objects.objectsOnTerrainList) {
            const Vec3 place = PositionOf(*object);
            // The surface can be steep under an animal, so its height is compared with the range
            // found within 45 units to both sides.
            const auto [low, high] =
                std::minmax({GetHeight(place.x - 45), GetHeight(place.x), GetHeight(place.x + 45)});
            EXPECT_TRUE(place.y > low - 20 && place.y < high + 40) << "at " << place.x << ", " << place.y;
            // The cast throws if anything but an animal is in the list.
            const auto& animal = dynamic_cast<AnimalObject&>(*object);
            EXPECT_EQ(animal.GetAnimalMoveState(), AnimalMoveState::Move);
        }
    }
    EXPECT_EQ(errors, engine::Lines());
}

// An animal that falls while it climbs a cliff is turned by 90 degrees.
TEST_F(ObjectsOnTerrainTest, AnAnimalThatFallsOnASlopeWalksOn) {
    Dig({8000, 2000}, 4);
    // At x = 7700 the crater is about 565 deep, so the sheep, created at 2000, starts in the air.
    auto& sheep = Add<AnimalObject>("Animal.Sheep", 7700);
    sheep.GetTransform().SetRotation(90);
    Steps(200);
    // After four seconds it must have landed and be walking: more than 50 units in the next
    // second.
    const float place = PositionOf(sheep).x;
    Steps(50);
    EXPECT_GT(std::abs(PositionOf(sheep).x - place), 50);
}

TEST_F(ObjectsOnTerrainTest, AnAnimalWalksItsStretchWithoutStopping) {
    const auto& sheep = Add<AnimalObject>("Animal.Sheep", 8000);
    Steps(50);
    std::vector<float> places;
    for (int i = 0; i < 1000; ++i) {
        Steps(1);
        places.push_back(PositionOf(sheep).x);
    }
    const auto [left, right] = std::ranges::minmax(places);
    // The stretch reaches movingIndexOffset terrain points to each side of the start, hence the
    // factor 2. The 20 seconds must be enough to see both ends.
    EXPECT_NEAR(right - left, 2 * float(sheep.movingIndexOffset) * GetGround().GetSpacing(), 1);
    // The search returns the end if no two successive places are equal. So the sheep moves in each
    // step, even where it turns round.
    EXPECT_EQ(std::ranges::adjacent_find(places), places.end());
    // The remainder turns 360 degrees into 0, so a full turn passes too.
    EXPECT_NEAR(std::remainder(sheep.GetTransform().GetRotation(), 360.0f), 0, 0.01);
}

// Opposite directions give the same angle: 30 and 210 both give 210. A direction of -4 is levelled
// to 180, while 4 still counts and gives 184.
TEST(AnimalObject, TurnsWithTheSlopeUnlessItIsSlight) {
    for (const auto& [direction, angle] :
         {std::pair{0.0f, 180.0f}, {180, 180}, {-4, 180}, {4, 184}, {30, 210}, {210, 210}, {150, 150}})
        EXPECT_NEAR(AnimalObject::CalculateAngle({}, Vec2{40, 0}.GetRotated(direction)), angle, 0.01)
            << direction;
}

TEST_F(ObjectsOnTerrainTest, EffectsSlideDownButNotUp) {
    SceneObject& mine = GetGround().effectsRoot->AddChild("Mine");
    mine.transform.SetPosition({8000, 2500, 0});
    mine.Add<FallingEffect>();
    Advance(100);
    // Besides falling to the surface, the mine is moved to z = 10.
    EXPECT_EQ(mine.transform.GetPosition(), Vec3(8000, 2000, 10));
    Dig({8000, 2000}, 2.5);
    Advance(100);
    EXPECT_NEAR(mine.transform.GetPosition().y, 1600, 1);
    // The new soil rises above 1600, but the mine keeps its height and is buried.
    manager.IncreaseTerrain({8000, 1600, 0}, 2);
    Advance(100);
    EXPECT_NEAR(mine.transform.GetPosition().y, 1600, 1);
}

// Otherwise an explosion could reach the mine on only one device of an online match.
TEST_F(ObjectsOnTerrainTest, AMineSlidesEquallyFastAtAnyFrameRate) {
    std::vector<float> heights;
    for (const int frames : {1, 4}) {
        // The passes use x = 4000 and x = 16000, so their craters do not touch.
        const float x = 4000 * float(frames);
        SceneObject& mine = GetGround().effectsRoot->AddChild("Mine");
        mine.transform.SetPosition({x, 2000, 0});
        mine.Add<FallingEffect>();
        Advance(10);
        Dig({x, 2000}, 2.5);
        // One frame of 0.2 seconds in the first pass, four of 0.05 in the second.
        for (int i = 0; i < frames; ++i)
            game.loop.Advance(0.2 / frames);
        heights.push_back(mine.transform.GetPosition().y);
    }
    // The mine must still be on its way from 2000 to 1600. Once it had landed, equal heights would
    // prove nothing.
    EXPECT_LT(heights[0], 1990);
    EXPECT_GT(heights[0], 1610);
    EXPECT_EQ(heights[0], heights[1]);
}

TEST_F(ObjectsOnTerrainTest, NeighboursAreOfDifferentTypes) {
    using enum ObjectOnTerrainType;
    // Each call empties the list first, so the check of the neighbours has to come before the next
    // call.
    const auto create = [this](const std::vector<ObjectOnTerrainType>& types) {
        objects.objectsOnTerrainList.clear();
        objects.CreateObjects(types, 400, 600);
        return objects.objectsOnTerrainList.size();
    };
    EXPECT_GT(create({Tree_0, Bush_0, Stone_0}), 30u);
    for (std::size_t i = 1; i < objects.objectsOnTerrainList.size(); ++i)
        EXPECT_NE(objects.objectsOnTerrainList[i]->type, objects.objectsOnTerrainList[i - 1]->type);
    EXPECT_GT(create({Tree_0}), 30u) << "there is no other type";
    EXPECT_GT(create({Tree_0, Pig_0}), 30u) << "the pig has no template";
    EXPECT_EQ(create({Pig_0}), 0u);
    EXPECT_EQ(create({}), 0u);
}

class ObjectsInMatchTest : public MatchTest {};

TEST_F(ObjectsInMatchTest, AnimalsRunFromTanks) {
    Start(LevelType::OneVsOneLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    auto& objects = ObjectsOnTerrainManager::Instance();
    const float x = GetLeft().GetTransform().GetWorldPosition().x + 900;
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const Template<ObjectOnTerrain> sheep(game.templates.Find("Animal.Sheep"));
    // The hills of this match are not flattened, so the sheep starts on a point of the surface
    // instead of at a fixed height.
    const Vec2 point = ground.startTerrainPoints[std::size_t(ground.GetRoutIndex(x) + 1)];
    auto& animal = dynamic_cast<AnimalObject&>(objects.CreateObject(*sheep, Vec3::From(point)));
    Play(4);
    // The tank is 900 to the left, so the way out is to the right.
    EXPECT_GT(animal.GetTransform().GetWorldPosition().x, x + 300);
}

TEST_F(ObjectsInMatchTest, BetweenTwoTanksAnAnimalRunsDownTheCliff) {
    Start(LevelType::OneVsOneLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    Flatten();
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const Template<ObjectOnTerrain> tortoise(game.templates.Find("Animal.Tortoise"));
    const Vec2 middle = ground.startTerrainPoints[std::size_t(ground.GetSurfaceCount() / 2)];
    auto& animal = dynamic_cast<AnimalObject&>(
        ObjectsOnTerrainManager::Instance().CreateObject(*tortoise, Vec3::From(middle)));
    // With such radii both tanks count as near wherever they stand. The high speed lets the
    // tortoise reach the edge and the bottom within the 15 seconds.
    animal.radiusForRun = animal.suicideRadius = 100'000;
    animal.suicideSpeed = 4000;
    Play(1);
    EXPECT_EQ(animal.GetAnimalMoveState(), AnimalMoveState::Suicide);
    Play(15);
    EXPECT_EQ(animal.GetTransform().GetPosition().y, ground.bottom);
}

TEST_F(ObjectsInMatchTest, TanksBreakSomeThingsInTheirWay) {
    Start(LevelType::OneVsOneLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    Flatten();
    auto& objects = ObjectsOnTerrainManager::Instance();
    const Template<ObjectOnTerrain> tyres(game.templates.Find("Prop.TyreStack"));
    const float ground = TerrainManager::Instance().currentTerrain->GetTransform().GetPosition().x;
    objects.objectsOnTerrainList.clear();
    // The stacks stand at x = 800 to 2800 in the world. CreateObject takes a place relative to the
    // ground, so the x of the ground is subtracted.
    for (int i = 1; i <= 6; ++i)
        objects.CreateObject(*tyres, {400 * float(i) + 400 - ground, 2000, 0});
    Play(1);
    GetLeft().SetMovingState(MovingState::MoveRight);
    Play(3);
    // A broken stack leaves three tyres, which are not breakable themselves. All six stacks
    // together would give 18.
    const auto isPiece = [](const Ref<ObjectOnTerrain>& object) { return !object->As<BreakableObject>(); };
    const auto pieces = std::ranges::count_if(objects.objectsOnTerrainList, isPiece);
    EXPECT_GT(pieces, 0);
    EXPECT_LT(pieces, 18) << "some stacks stand firm";
}

TEST_F(ObjectsInMatchTest, ANewTombstoneReplacesThoseBesideIt) {
    Level& match = Start(LevelType::OneVsOneLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    // Drops a tombstone from far above the hills and gives it two seconds to land.
    const auto bury = [&](float x) {
        const Template<Grave> original(game.templates.Find("Grave"));
        Instantiate(*original, ground.GetOwner(), Vec3{x, 5000, 0}).StartGrave(true, GetLeft());
        Play(2);
    };
    bury(0);
    ASSERT_EQ(match.graves.size(), 1u);
    // Copied now, because the next burial replaces this grave.
    const Vec3 place = match.graves.front()->GetTransform().GetWorldPosition();
    bury(500);
    EXPECT_EQ(match.graves.size(), 1u);
    // The grave at 500 was near enough to replace the first. This one is 700 away from it, so both
    // stay.
    bury(1200);
    EXPECT_EQ(match.graves.size(), 2u);
    EXPECT_LT(place.y, 3100) << "on the ground";

    const Transform& last = match.graves.back()->GetTransform();
    // Read before digging. A radius of 2 lowers the ground by 320, unless its lower limit stops
    // the crater earlier.
    const float height = last.GetWorldPosition().y;
    TerrainManager::Instance().DecreaseTerrain(last.GetWorldPosition(), 2, DecalType::None, 1,
                                               BezierPlatformType::SmallExplodeCrater);
    Play(1);
    EXPECT_NEAR(last.GetWorldPosition().y, std::max(height - 320, ground.bottomLimitDestroy), 30)
        << "the tombstone sinks with the ground";

    DamageInfo blast;
    blast.position = last.GetWorldPosition() + Vec3{300};
    blast.radius = 400;
    // The reference becomes false once the grave is destroyed. The blast, 300 away with a radius
    // of 400, reaches it.
    const Ref<Grave> grave = match.graves.back();
    match.Explode(blast);
    Play(0.1);
    EXPECT_FALSE(grave) << "the explosion breaks the tombstone";
}

}
}
