#pragma once

#include "engine/animation/SkeletonAnimation.h"
#include "engine/animation/Tween.h"
#include "engine/core/Component.h"
#include "engine/render/Camera.h"
#include "engine/render/Sprite.h"
#include "foundation/kinds/BackgroundType.h"

#include <optional>
#include <string>
#include <vector>

namespace film {

using namespace engine;

/// A tank in the film. Its wheels stay on the ground wherever it goes.
class Actor : public Component {
    FIELDS(Actor, Component)

public:
    float x = 0;

    /// Plays an animation once, and then the next one in a loop.
    void Play(const char* animation, const char* next = "idle");
    void Drive(float to, Duration duration);

    void Frown(float degrees);  ///< Turns both eyelids of the tank by an angle.
    void PatchUp();             ///< Shows a sticking plaster on the tank.

    Vec2 GetMuzzle() const;

    void OnFrame() override;

private:
    std::optional<float> _height;
    float _fall = 0;  // The speed at which the tank falls, in units a second.
};

/// A sound of the film. Its time is counted in seconds from the start of the film.
struct Cue {
    double time;
    std::string sound;
    float volume;
    double length;  // How many seconds of the sound are played. 0 plays the whole sound.
};

/// The set on which the film is recorded: the ground, the tanks, things and effects on it, the camera and the
/// list of sounds. Objects that aren't animated move by the physics of the battle.
class FilmSet : public Component {
    FIELDS(FilmSet, Component)

public:
    std::vector<Cue> cues;
    bool isRolling = false;  ///< The camera records only while this is true.
    double time = 0;         ///< Seconds since the start of the film.

    /// Builds another ground. The points are the tops of hills, the bottoms of valleys and the edges of
    /// plains. The next frame is the first one of the new scene.
    Task<> Build(GameFlow::BackgroundType ground, std::vector<Vec2> points);

    Actor& AddTank(const char* skeleton, float x, bool looksLeft = false);
    void Clear(float from, float to);              ///< Removes plants and the like between two positions.
    void Dig(float x, float radius, float depth);  ///< Digs a hole with a flat floor.

    Sprite& AddThing(const char* drawing, Vec2 place, float scale = 1, int order = 0);
    static float GetHeight(float x);

    /// Throws a thing in an arc of this height, and turns the thing by "turn" degrees meanwhile.
    static void Throw(Sprite& thing, Vec2 to, float height, Duration duration, float turn = 720);

    SceneObject& Show(const char* effect, Vec2 place, float scale = 1);
    /// Plays an effect, digs a hole and shakes the picture.
    void Burst(const char* effect, Vec2 place, float radius);
    void Fire(Actor& tank, const char* shot, Vec2 to, float height, const char* effect, float radius);

    void Look(Vec2 at, float width);
    void Look(Vec2 at, float width, Duration duration, Easing easing = InOutSine);
    void Shake(float strength);

    void Hear(const char* sound, float volume = 1, double length = 0);

    void OnCreate() override;
    void OnAfterFrame() override;

private:
    Ref<Camera> _camera;
    Ref<SceneObject> _stage;  // The ground of the current scene. Destroyed when the next one is built.
    Vec2 _place;
    float _shake = 0;
};

}
