#include "engine/render/Camera.h"
#include "samples/Sample.h"

namespace samples {

/// Moves its scene object in a circle.
class Satellite : public Component {
    FIELDS(Satellite, Component, speed, radius)

public:
    float speed = 90;  ///< Degrees per second.
    float radius = 300;

    void OnFrame() override {
        _angle += speed * Time::Delta();
        const Vec2 place = Vec2{radius, 0}.GetRotated(_angle);
        GetTransform().SetPosition(Vec3::From(place));
        GetTransform().SetRotation(_angle);
    }

private:
    float _angle = 0;
};
COMPONENT(Satellite)

static const Sample sample("Move a sprite", [](SceneObject& stage) {
    stage.Add<Camera>();  // Nothing is visible without a camera or canvas.
    SceneObject& drone = stage.AddChild("Drone");
    drone.Add<Sprite>().SetDrawing("shot-BigShot");
    drone.Add<Satellite>();
});

}
