/*
 * Builds scenes of a battle and moves tanks, things and the camera in them. Everything that is
 * added to a scene becomes a child of the stage, so Build must have created a ground first, and
 * its next call destroys all of them together. Movements are tweens that run on by themselves
 * after the call has returned. They change plain values, such as the place of a tank or of the
 * camera. OnFrame and OnAfterFrame then turn these values into transforms, which is how tanks
 * follow the ground and the camera shakes.
 */
#include "tools/film/FilmSet.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"

#include "battle/terrain/TerrainManager.h"
#include "engine/animation/BoneFollower.h"
#include "engine/core/Angle.h"
#include "engine/core/Time.h"
#include "engine/core/Wait.h"
#include "engine/Game.h"

#include <cmath>

namespace film {

using GameFlow::TerrainBase;
using GameFlow::TerrainManager;

COMPONENT(Actor)
COMPONENT(FilmSet)

namespace {

constexpr float TankDepth = 210;
constexpr float UsualWidth = 3840;  // The width of the picture in a battle, in units.

}

void Actor::Play(const char* animation, const char* next) {
    Skeleton& skeleton = GetOwner().Find<SkeletonAnimation>()->GetSkeleton();
    skeleton.Play(animation);
    skeleton.Queue(next, {.loop = true});
}

// Moves only x. OnFrame derives the height and the slope from it in each frame. At the end, "stop"
// is played once and "idle" follows in a loop.
void Actor::Drive(float to, Duration duration) {
    GetOwner().Find<SkeletonAnimation>()->GetSkeleton().Play("move", {.loop = true});
    Tween(*this).Value(x, to, duration, [this](float place) { x = place; }).Ease(OutSine).Then([this] {
        Play("stop");
    });
}

// A fixed point of the tank's own space, so it turns with the slope but doesn't follow the
// animation of the gun.
Vec2 Actor::GetMuzzle() const {
    return GetTransform().ToWorld({130, 270, 0}).GetFlat();
}

void Actor::Frown(float degrees) {
    Skeleton& skeleton = GetOwner().Find<SkeletonAnimation>()->GetSkeleton();
    for (const char* lid : {"lid1", "lid2"})
        skeleton.Turn(*skeleton.GetData().FindBone(lid), degrees);
}

void Actor::PatchUp() {
    SceneObject& plaster = GetOwner().AddChild("Plaster");
    plaster.layer = GetOwner().layer;
    plaster.Add<Sprite>().SetDrawing("plaster");
    plaster.Find<Sprite>()->order = 1;
    // The follower ties the plaster to a bone of this name, so it moves along with the animated
    // tank.
    plaster.Add<BoneFollower>().bone = "plaster";
}

// Keeps both ends of the tank on the ground. Where there is no ground any more, the tank falls.
void Actor::OnFrame() {
    constexpr float Half = 130;
    constexpr float Gravity = 5000;
    const float left = FilmSet::GetHeight(x - Half);
    const float right = FilmSet::GetHeight(x + Half);
    // The middle of the tank is 8 units below the mean of both ends. With 2000 on the left and
    // 1900 on the right, it stands at 1942 and leans by about -21 degrees.
    const float ground = (left + right) / 2 - 8;
    _fall += Gravity * float(Time::Delta());
    // In the first frame there is no height yet, so the tank starts from the ground instead of
    // falling from somewhere. Later, ground that rises lifts the tank at once, and ground that
    // sinks lets it fall faster and faster.
    const float fallen = _height.value_or(ground) - _fall * float(Time::Delta());
    if (fallen <= ground)
        _fall = 0;
    _height = std::max(fallen, ground);
    GetTransform().SetWorldPosition({x, *_height, TankDepth});
    GetTransform().SetRotation(ToDegrees(std::atan2(right - left, 2 * Half)));
}

void FilmSet::OnCreate() {
    _camera = GetOwner().AddChild("Camera").Add<Camera>();
}

// Each type of ground has its own curve of hills in the TerrainManager, and all of them get the same hills.
Task<> FilmSet::Build(GameFlow::BackgroundType type, std::vector<Vec2> points) {
    // Stays false until the new ground is ready, so that the change of scenes isn't recorded.
    isRolling = false;
    if (_stage)
        _stage->Destroy();
    co_await NextFrame();
    TerrainManager& manager = TerrainManager::Instance();
    SceneObject& object = *manager.CreateTerrain(type);
    _stage = object;
    TerrainBase& ground = *object.Find<TerrainBase>();
    ground.leftBorder = -10400;  // Both borders of the ground are so far away that neither is ever visible.
    ground.rightBorder = 10300;
    object.transform.SetPosition({ground.leftBorder, 0, 250});
    ground.bottomLimitGenerateEasy = 0;
    ground.topLimitGenerateEasy = 1;
    std::vector<Curve::Point> hills;
    // The curve takes x as a share of the way between the borders: -2900 becomes 7500 / 20700,
    // about 0.36. Heights are passed on as they are.
    for (const Vec2 point : points)
        hills.push_back({(point.x - ground.leftBorder) / (ground.rightBorder - ground.leftBorder), point.y});
    for (GameFlow::TerrainCurve& curve : manager.terrainCurves)
        curve.points = Curve(hills);
    co_await Seconds(2);  // Waits, because plants and animals need some time to find their places.
    isRolling = true;
}

// Takes and returns world coordinates, while the terrain counts from its own position. It needs a
// current terrain, so it can't be called before the first Build.
float FilmSet::GetHeight(float x) {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const Vec3 place = ground.GetTransform().GetWorldPosition();
    return ground.GetSurfaceHeight(x - place.x) + place.y;
}

Actor& FilmSet::AddTank(const char* skeleton, float x, bool looksLeft) {
    SceneObject& tank = _stage->AddChild(skeleton);
    tank.layer = Layer("Tank");
    tank.transform.SetFlip(looksLeft, false);
    tank.Add<SkeletonAnimation>().SetSkeleton(skeleton);
    tank.Find<SkeletonAnimation>()->GetSkeleton().Play("idle", {.loop = true});
    Actor& actor = tank.Add<Actor>();
    actor.x = x;
    // Places the tank now, so that its transform and its muzzle are right even before the next
    // frame. This has to come after x is set.
    actor.OnFrame();
    return actor;
}

void FilmSet::Clear(float from, float to) {
    // Looks at the position of each object, not at its width, and leaves those exactly on a
    // border.
    for (const auto& thing : _stage->Find<TerrainBase>()->objectsRoot->GetChildren())
        if (const float x = thing->transform.GetWorldPosition().x; x > from && x < to)
            thing->Destroy();
}

void FilmSet::Dig(float x, float radius, float depth) {
    TerrainManager& ground = TerrainManager::Instance();
    // The radius is given in units of the world, and is divided by the scale of the terrain for
    // DecreaseTerrain. The depth is passed on unscaled.
    const float scale = ground.currentTerrain->terrainScale;
    ground.DecreaseTerrain({x, GetHeight(x), 0}, radius / scale, GameFlow::DecalType::None, 1,
                           GameFlow::BezierPlatformType::MediumExplodeCrater, depth, true);
}

Sprite& FilmSet::AddThing(const char* drawing, Vec2 place, float scale, int order) {
    SceneObject& thing = _stage->AddChild(drawing);
    thing.layer = Layer("Effects");
    thing.transform.SetWorldPosition(Vec3::From(place, TankDepth));
    thing.transform.SetScale({scale, scale, 1});
    Sprite& sprite = thing.Add<Sprite>();
    sprite.SetDrawing(drawing);
    sprite.order = order;
    return sprite;
}

void FilmSet::Throw(Sprite& thing, Vec2 to, float height, Duration duration, float turn) {
    const Vec2 from = thing.GetTransform().GetWorldPosition().GetFlat();
    const float start = thing.GetTransform().GetRotation();
    Tween(thing)
        .Value(0.0f, 1, duration,
               [&thing, from, to, height, start, turn](float share) {
                   // A straight line plus a parabola, which is 0 at both ends and reaches the full
                   // height halfway: 4 * 0.5 * 0.5 = 1. At a quarter of the way it's at 0.75 of
                   // the height. The easing is linear, because the parabola already gives the arc
                   // its speed.
                   const Vec2 place = from + (to - from) * share + Vec2{0, 4 * height * share * (1 - share)};
                   thing.GetTransform().SetWorldPosition(Vec3::From(place, TankDepth));
                   thing.GetTransform().SetRotation(start + turn * share);
               })
        .Ease(Linear);
}

SceneObject& FilmSet::Show(const char* effect, Vec2 place, float scale) {
    SceneObject& shown =
        Instantiate(Game::Get().templates.Get(effect), *_stage, Vec3::From(place, TankDepth));
    shown.transform.SetScale({scale, scale, 1});
    return shown;
}

void FilmSet::Burst(const char* effect, Vec2 place, float radius) {
    Show(effect, place);
    TerrainManager& ground = TerrainManager::Instance();
    ground.DecreaseTerrain(Vec3::From(place), radius / ground.currentTerrain->terrainScale,
                           GameFlow::DecalType::Explosion_1, 1,
                           GameFlow::BezierPlatformType::MediumExplodeCrater);
    // A larger hole shakes more: a radius of 240 moves the picture by up to about 30 units in each
    // direction.
    Shake(radius / 8);
}

void FilmSet::Fire(Actor& tank, const char* shot, Vec2 to, float height, const char* effect, float radius) {
    constexpr Duration Flight = 0.3s;
    tank.Play("shot");
    Show("TankShots.Plain", tank.GetMuzzle());
    Sprite& thing = AddThing(shot, tank.GetMuzzle());
    Throw(thing, to, height, Flight);
    // Runs after this method has returned, so it holds its own copy of the effect's name and a Ref
    // to the shot. If the shot is gone by then, for example with its stage, nothing bursts and no
    // hole is dug.
    After(Flight.count(), [this, thing = Ref<Sprite>(thing), effect = std::string(effect), to, radius] {
        if (!thing)
            return;
        thing->GetOwner().Destroy();
        Burst(effect.c_str(), to, radius);
    });
}

void FilmSet::Look(Vec2 at, float width) {
    _place = at;
    // The camera keeps its own width and is scaled instead. Others get the visible width back by
    // multiplying both. The new place reaches the transform in OnAfterFrame.
    const float scale = width / _camera->width;
    _camera->GetTransform().SetScale({scale, scale, 1});
}

void FilmSet::Look(Vec2 at, float width, Duration duration, Easing easing) {
    const Vec2 from = _place;
    // Starts from what is visible now, so a movement can follow another one without a jump.
    const float widthBefore = _camera->width * _camera->GetTransform().GetScale().x;
    Tween(*this)
        .Value(0.0f, 1, duration,
               [this, from, at, widthBefore, width](float share) {
                   Look(from + (at - from) * share, widthBefore + (width - widthBefore) * share);
               })
        .Ease(easing);
}

void FilmSet::Shake(float strength) {
    Tween(*this).Value(
        strength, 0, 0.5s, [this](float value) { _shake = value; });
}

void FilmSet::Hear(const char* sound, float volume, double length) {
    cues.push_back({time, sound, volume, length});
}

// Moves the background with the camera, after everything else has moved.
void FilmSet::OnAfterFrame() {
    // The two directions swing at different speeds, so the picture trembles instead of running in
    // a circle. The offset is added here and not stored in _place, which would otherwise drift.
    const Vec2 place = _place + Vec2{std::sin(float(time) * 70), std::cos(float(time) * 55)} * _shake;
    _camera->GetTransform().SetPosition(Vec3::From(place));
    const float width = _camera->width * _camera->GetTransform().GetScale().x;
    // Before the first Build and between two scenes there may be no ground. The last argument
    // compares the visible width with a battle: 1920 units give 0.5.
    if (_stage)
        if (const auto ground = TerrainManager::Instance().currentTerrain)
            ground->UpdateBackground(place, width / UsualWidth);
}

}
