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

/// A tank in front of the camera. It keeps its wheels on the ground, wherever it goes.
class Actor : public Component {
    FIELDS(Actor, Component)

public:
    float x = 0;

    /// Does something once, and then waits or goes on driving.
    void Play(const char* animation, const char* next = "idle");
    void Drive(float to, Duration duration);

    void Frown(float degrees);  ///< Turns both its lids.
    void PatchUp();             ///< With a plaster.

    /// Where the barrel ends.
    Vec2 GetMuzzle() const;

    void OnFrame() override;

private:
    std::optional<float> _height;
    float _fall = 0;  // Units in a second.
};

/// When a sound is heard, in seconds from the beginning of the film.
struct Cue {
    double time;
    std::string sound;
    float volume;
    double length;  // 0: to its end.
};

/// A ground of the game with a camera. All that is not moved by tweens is done by the physics of the battle.
class FilmSet : public Component {
    FIELDS(FilmSet, Component)

public:
    std::vector<Cue> cues;
    bool isRolling = false;  ///< Only then the camera runs.
    double time = 0;         ///< Of the film.

    /// Puts up another place. The points are the tops of its hills, the bottoms of its valleys and the edges
    /// of its plains. The next frame is the first one of the new scene.
    Task<> Build(GameFlow::BackgroundType ground, std::vector<Vec2> points);

    Actor& AddTank(const char* skeleton, float x, bool looksLeft = false);
    void Clear(float from, float to);              ///< Takes away what grows there.
    void Dig(float x, float radius, float depth);  ///< A hole with a flat floor.

    Sprite& AddThing(const char* drawing, Vec2 place, float scale = 1, int order = 0);
    static float GetHeight(float x);

    /// Throws something along an arc of that height. It turns meanwhile.
    static void Throw(Sprite& thing, Vec2 to, float height, Duration duration, float turn = 720);

    SceneObject& Show(const char* effect, Vec2 place, float scale = 1);
    void Burst(const char* effect, Vec2 place, float radius);  ///< And digs a hole.
    void Fire(Actor& tank, const char* shot, Vec2 to, float height, const char* effect, float radius);

    void Look(Vec2 at, float width);
    void Look(Vec2 at, float width, Duration duration, Easing easing = InOutSine);
    void Shake(float strength);

    void Hear(const char* sound, float volume = 1, double length = 0);

    void OnCreate() override;
    void OnAfterFrame() override;

private:
    Ref<Camera> _camera;
    Ref<SceneObject> _stage;  // Goes with its scene.
    Vec2 _place;
    float _shake = 0;
};

}
