/*
 * Lets a tank drive over hills and shoot craters into them. OnStart shapes the ground and connects
 * the button; OnStep then steers the tank and moves the shell while it is active. That active
 * state is what marks a flight: Fire sets it, and Fly clears it on impact, after Dig has changed
 * the ground's path and Show has updated the visible line.
 */
#include "samples/DigGround.h"

#include "engine/Game.h"
#include "engine/physics/Physics.h"
#include "engine/render/MeshShape.h"
#include "samples/Sample.h"

namespace samples {

COMPONENT(DigGround)

static const Sample sample("Dig the ground", [](SceneObject& stage) {
    Instantiate(Game::Get().templates.Get("DigGround"), stage);
});

// The path begins with the lower left corner. The surface follows, which is half of all points.
void DigGround::OnStart() {
    std::vector<Vec2> path = GroundCollider::MakePath(151, 20, -600);
    for (std::size_t i = 1; i <= path.size() / 2; ++i)
        path[i].y = 90 * std::sin(path[i].x * 0.005f);
    _ground->SetPath(path);
    _fire->OnClick.Add(this, [this](Button&) { Fire(); });
    Show();
}

void DigGround::OnStep() {
    const Vec2 velocity = _tank->GetVelocity();
    // Keeps the vertical speed, so that steering doesn't interrupt a fall.
    _tank->SetVelocity({_stick->GetValue().x * 500, velocity.y});
    if (_shell->GetOwner().IsActiveSelf())
        Fly();
}

void DigGround::Fire() {
    // There is only one shell, so firing during a flight takes it back to the tank.
    _shell->GetTransform().SetPosition(_tank->GetTransform().GetPosition() + Vec3{0, 120, 0});
    _shell->GetOwner().SetActive(true);
    _shellSpeed = {1100, 1400};
}

void DigGround::Fly() {
    Transform& shell = _shell->GetTransform();
    _shellSpeed.y -= Physics::Gravity * Time::Delta();
    const Vec3 place = shell.GetPosition() + Vec3::From(_shellSpeed * Time::Delta());
    shell.SetPosition(place);
    if (place.y > _ground->GetHeight(place.x))
        return;
    // The path is in the ground's own coordinates, so the point of impact must be converted first.
    Dig(_ground->GetTransform().FromWorld(place).GetFlat(), 160);
    _shell->GetOwner().SetActive(false);
}

// Lowers the surface to the lower half of a circle.
void DigGround::Dig(Vec2 center, float radius) {
    std::vector<Vec2> path = _ground->GetPath();
    // For a radius of 160, a point 96 to the side of the center sinks to sqrt(25600 - 9216) = 128
    // below it. The minimum keeps points that are already deeper, so a new crater never fills an
    // old one.
    for (std::size_t i = 1; i <= path.size() / 2; ++i)
        if (const float side = path[i].x - center.x; std::abs(side) < radius)
            path[i].y = std::min(path[i].y, center.y - std::sqrt(radius * radius - side * side));
    _ground->SetPath(path);
    Show();
}

void DigGround::Show() {
    const std::vector<Vec2>& path = _ground->GetPath();
    _ground->GetOwner().Find<MeshShape>()->SetLine({path.begin() + 1, path.begin() + 1 + path.size() / 2});
}

}
