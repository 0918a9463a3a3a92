/*
 * Tells the film as four scenes, which run one after another as coroutines. Each part begins with
 * Build, which destroys the stage before it, so pointers and references to tanks and things hold
 * only until the next Build. Calls between two waits happen at the same moment. Drive, Throw, Fire
 * and timed Looks return at once, so the waits after them have to leave enough time for them.
 * Changing one wait shifts everything after it, including the sounds.
 */
#include "tools/film/Story.h"

#include "engine/core/Wait.h"
#include "engine/render/ParticleEffect.h"

namespace film {

using GameFlow::BackgroundType;

namespace {

constexpr float Hill = 2000;
// The top is flat from -1800 to 1800, and falls by 500 units on either side.
const std::vector<Vec2> HillWithATable = {{-2900, 1500}, {-1800, Hill}, {1800, Hill}, {2900, 1500}};

// The effect is placed above the cup and grows with it: at a scale of 0.9 it's 90 units higher and
// has a scale of 0.45.
Sprite& AddCup(FilmSet& set, Vec2 place, float scale) {
    set.Show("TankHabits.Kettle", place + Vec2{0, 100} * scale, 0.5f * scale);
    return set.AddThing("tea-cup", place, scale, 4);
}

Task<> TheLastBiscuit(FilmSet& set) {
    co_await set.Build(BackgroundType::Canyon, HillWithATable);
    Actor& kettle = set.AddTank("old-kettle", -1020);
    Actor& dumpling = set.AddTank("dumpling", -430);
    // Starts outside the picture, whose right edge is at -330 + 1050 = 720, and drives into it
    // later.
    Actor& grumpling = set.AddTank("grumpling", 1900, true);
    set.Clear(-600, 600);
    Sprite& table = set.AddThing("crate", {0, Hill - 6}, 1.3f);  // A crate, which serves as a table.
    Sprite& cup = AddCup(set, {-48, Hill + 152}, 0.9f);
    Sprite& biscuit = set.AddThing("gift-biscuit", {62, Hill + 204}, 1.1f, 5);
    set.Look({-330, Hill + 400}, 2100);
    set.Look({-200, Hill + 400}, 2100, 2s);
    set.Hear("musicMenu_0", 0.5f, 4.9);
    set.Hear("T34_IDLE", 0.5f);
    kettle.Play("joke");
    co_await Seconds(0.4);
    dumpling.Play("choose");
    co_await Seconds(0.7);
    set.Hear("ABRAMS_ENEMY_IDLE", 0.6f);
    grumpling.Drive(450, 1.1s);
    co_await Seconds(1.5);
    set.Look({0, Hill + 260}, 1150, 0.6s);
    co_await Seconds(0.6);
    set.Hear("TankTargeting", 0.6f);
    dumpling.Frown(16);
    grumpling.Frown(16);
    co_await Seconds(0.5);
    dumpling.Drive(-390, 0.3s);
    grumpling.Drive(400, 0.3s);
    co_await Seconds(0.7);

    set.Hear("WeaponShoot_GUN_TANK_CANNOT_TURRET_SHOT_03");
    set.Hear("ABRAMS_ENEMY_SHOOT");
    set.Look({0, Hill + 520}, 2300, 0.3s);
    set.Fire(dumpling, "shot-BigShot", {0, Hill + 100}, 60, "Blast", 240);
    set.Fire(grumpling, "shot-Nuke", {0, Hill + 100}, 60, "Blast.Large", 280);
    // As long as the flight of a shot in Fire, so the crate breaks when both shots hit it.
    co_await Seconds(0.3);
    set.Hear("WeaponExplosion_EXPLOSION_LARGE_02");
    set.Show("BattleEffects.CrateBroken", {0, Hill + 80});
    table.GetOwner().Destroy();
    FilmSet::Throw(cup, {-900, Hill + 1600}, 300, 0.8s);
    // The picture is 2300 wide around 0, so the biscuit leaves it at 1150 on the right.
    FilmSet::Throw(biscuit, {1400, Hill + 1500}, 500, 0.8s);
    co_await Seconds(0.8);
}

// Lets the biscuit fly in from the left. In the scene before, it has flown out to the right.
Sprite& FlyIn(FilmSet& set, Vec2 to, Duration duration) {
    // The picture below is 1600 wide around 0, so the biscuit starts 300 units beyond its left
    // edge. It belongs to the current stage, and each scene needs a new one.
    Sprite& biscuit = set.AddThing("gift-biscuit", {-1100, Hill + 900}, 1.6f, 5);
    FilmSet::Throw(biscuit, to, 120, duration);
    set.Look({0, Hill + 330}, 1600);
    return biscuit;
}

const std::vector<Vec2> Plain = {{-1500, Hill}, {1500, Hill}};

Task<> AroundTheWorld(FilmSet& set) {
    co_await set.Build(BackgroundType::CanyonTest, Plain);
    Actor& toast = set.AddTank("hot-toast", 0);
    FlyIn(set, {1100, Hill + 700}, 1.1s);
    // Without the time that Build takes, this part lasts 5.15 seconds and Everybody 2.08, so the
    // music ends just before the last scene.
    set.Hear("musicInGame_0", 0.5f, 7.2);
    toast.Frown(-16);
    co_await Seconds(0.25);
    set.Hear("VICKERS_SHOT");
    toast.Play("attack");
    co_await Seconds(0.9);

    co_await set.Build(BackgroundType::Port, Plain);
    Actor& shark = set.AddTank("almost-shark", -600);
    // A pointer, because each of the next scenes sets it to its own biscuit.
    Sprite* biscuit = &FlyIn(set, {120, Hill + 60}, 0.55s);
    set.Hear("MACO_SHOOT", 0.7f);
    // Takes 0.1 seconds longer than the biscuit, which is thrown on just before the tank arrives.
    shark.Drive(60, 0.65s);
    co_await Seconds(0.55);
    FilmSet::Throw(*biscuit, {1100, Hill + 700}, 200, 0.6s);
    co_await Seconds(0.65);

    co_await set.Build(BackgroundType::Chinatown, Plain);
    Actor& knight = set.AddTank("sir-clank", 60);
    knight.Frown(-20);
    biscuit = &FlyIn(set, {0, Hill + 330}, 0.45s);
    co_await Seconds(0.45);
    set.Hear("SEIGE_INACTION");
    knight.Play("joke");
    // The scene ends after 0.7 of these 0.9 seconds. By then the biscuit is at 1100 * 0.7 / 0.9,
    // about 856, and so past the right edge at 800.
    FilmSet::Throw(*biscuit, {1100, Hill + 600}, 400, 0.9s);
    co_await Seconds(0.7);

    co_await set.Build(BackgroundType::Sidney, Plain);
    Actor& scoops = set.AddTank("two-scoops", 330);
    Actor& tiger = set.AddTank("sofa-tiger", -450);
    biscuit = &FlyIn(set, {300, Hill + 325}, 0.4s);
    co_await Seconds(0.4);
    set.Hear("COALITION_INACTION");
    scoops.Frown(-24);
    co_await Seconds(0.55);
    set.Hear("TIGER_SHOOT");
    // Aims 5 units below the biscuit. The wait below equals the flight, so the biscuit is knocked
    // away when the shot bursts.
    set.Fire(tiger, "shot-SillyBalls", {300, Hill + 320}, 40, "Blast", 150);
    co_await Seconds(0.3);
    FilmSet::Throw(*biscuit, {1100, Hill + 1300}, 100, 0.4s);
    co_await Seconds(0.4);
}

Task<> Everybody(FilmSet& set) {
    co_await set.Build(BackgroundType::Canyon, HillWithATable);
    const char* left[] = {"dumpling", "first-try", "bubblegum"};
    const char* right[] = {"grumpling", "popcorn", "stinky-cheese"};
    const char* shots[] = {"shot-BigShot", "shot-Nuke", "shot-Fireworks"};
    // Left and right tanks take turns: even numbers are on the left, odd ones on the right. The
    // outermost stand at -1660 and 1660, still on the flat top with both ends.
    Actor* tanks[6];
    for (int i = 0; i < 3; ++i) {
        tanks[i * 2] = &set.AddTank(left[i], -700.0f - 480 * float(i));
        tanks[i * 2 + 1] = &set.AddTank(right[i], 700.0f + 480 * float(i), true);
    }
    set.Look({0, Hill + 450}, 3500);
    set.Look({0, Hill + 250}, 3200, 2.1s, Linear);
    co_await Seconds(0.1);
    for (int i = 0; i < 6; ++i) {
        set.Hear("WeaponShoot_GUN_TANK_CANNOT_TURRET_SHOT_03", 0.7f);
        // The targets go from -500 to 500 in steps of 200, at three heights, so the holes spread
        // over the hill. Each pair of tanks, i / 2, shares a kind of shot.
        const Vec2 target = {-500.0f + 200 * float(i), Hill - 80.0f * float(i % 3)};
        set.Fire(*tanks[i], shots[i / 2], target, 500, i % 2 ? "Blast.Large" : "Blast", 420);
        co_await Seconds(0.13);
    }
    set.Hear("WeaponExplosion_ATOMIC_BOMB2");
    // Comes 0.13 seconds after the last shot was fired, while the last two are still in the air.
    set.Burst("NukeEffect", {0, Hill - 200}, 700);
    co_await Seconds(1.2);
}

// The last scene: all tanks have tea on the remains of the hill, and share the broken biscuit.
Task<> Tea(FilmSet& set) {
    constexpr float Floor = Hill - 420;
    constexpr float Distance = 640;
    // Where the biscuit lands first: on the head of the tank Grumpling.
    constexpr Vec2 Pan = {Distance + 10, Floor + 330};
    co_await set.Build(BackgroundType::Canyon, Plain);
    set.Clear(-1900, 1900);
    // Comes before the tanks are added, so that they start on the floor of the hole instead of
    // dropping 420 units.
    set.Dig(0, 1700, Hill - Floor);
    const char* guests[] = {"first-try", "dumpling", "old-kettle", "grumpling", "sofa-tiger"};
    Actor* tanks[5];
    Ref<SceneObject> smoke[5];
    for (int i = 0; i < 5; ++i) {
        // The five tanks stand at -1280, -640, 0, 640 and 1280. The two on the right are turned to
        // the middle. The code below picks tanks by their place in this list: 1 is Dumpling, 2 the
        // kettle and 3 Grumpling.
        const float x = Distance * float(i - 2);
        tanks[i] = &set.AddTank(guests[i], x, i > 2);
        tanks[i]->PatchUp();
        // The animation is also given as the next one, because the tank would go back to "idle"
        // otherwise.
        tanks[i]->Play("defeat", "defeat");
        smoke[i] = set.Show("TankDamage.Smoke", {x, Floor + 250});
    }
    set.Look({0, Floor + 620}, 3100);
    set.Look({300, Floor + 480}, 2300, 1.5s);
    co_await Seconds(0.9);
    Sprite& biscuit = set.AddThing("gift-biscuit", {500, Floor + 1600}, 1.4f, 5);
    // Without an arc, the biscuit falls in a straight line.
    FilmSet::Throw(biscuit, Pan, 0, 0.6s);
    co_await Seconds(0.6);
    set.Hear("SEIGE_INACTION");
    biscuit.GetOwner().Destroy();
    set.Show("Pop", Pan);
    tanks[3]->Play("shot");
    // The whole biscuit is replaced by four pieces. They land at -1060, -420, 220 and 860, each 80
    // units to the left of where a cup will stand.
    for (const float place : {-1.5f, -0.5f, 0.5f, 1.5f})
        FilmSet::Throw(set.AddThing("gift-biscuit", Pan, 0.8f, 5), {Distance * place - 100, Floor + 40}, 500,
                       0.8s, 360);
    co_await Seconds(1);

    set.Hear("T34_SHOOT");
    set.Look({0, Floor + 460}, 2300, 0.4s);
    tanks[2]->Play("shot");
    set.Show("TankHabits.SteamUp", {-40, Floor + 330});
    for (const Ref<SceneObject>& cloud : smoke)
        cloud->Destroy();
    co_await Seconds(0.6);
    set.Hear("musicMenu_0", 0.5f, 5);
    set.Look({0, Floor + 360}, 1850, 2.5s);
    for (int i = 0; i < 5; ++i) {
        tanks[i]->Play("choose");
        // Five tanks have four gaps between them, and each gap gets a cup.
        if (i < 4)
            AddCup(set, {Distance * (float(i) - 1.5f) - 20, Floor - 4}, 1.3f);
        set.Hear("boxTap", 0.5f);
        co_await Seconds(0.12);
    }
    co_await Seconds(0.9);

    // The tank Dumpling fires once more: with sugar.
    set.Hear("WeaponShoot_GUN_TANK_CANNOT_TURRET_SHOT_03", 0.5f);
    // Only the animation is played. Fire would burst at the end of the flight and dig a hole.
    tanks[1]->Play("shot");
    tanks[2]->Frown(-25);
    tanks[3]->Frown(-25);
    Sprite& sugar = set.AddThing("sugar-cube", tanks[1]->GetMuzzle(), 1, 3);
    // Lands at x = 300, which is where the third cup stands.
    FilmSet::Throw(sugar, {Distance / 2 - 20, Floor + 90}, 330, 0.7s, 540);
    co_await Seconds(0.7);
    set.Hear("surpriseSplash", 0.7f);
    set.Show("Drops", {Distance / 2 - 20, Floor + 110}, 0.6f).Find<ParticleEffect>()->drawings = {
        "drop-wood"};
    sugar.GetOwner().Destroy();
    co_await Seconds(0.4);
    tanks[2]->Frown(0);
    tanks[3]->Frown(0);
    tanks[3]->Play("victory");
    co_await Seconds(1.4);
}

}

// The waits of the scenes add up to 5.5, 5.15, 2.08 and 7.1 seconds, about 19.8 in all, without
// the time for building.
Task<> Tell(FilmSet& set) {
    co_await TheLastBiscuit(set);
    co_await AroundTheWorld(set);
    co_await Everybody(set);
    co_await Tea(set);
}

}
