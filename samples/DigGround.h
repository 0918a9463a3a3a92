#pragma once

#include "engine/physics/GroundCollider.h"
#include "engine/physics/RigidBody.h"
#include "engine/ui/Stick.h"
#include "samples/Engine.h"

namespace samples {

/// A tank that drives over hills and digs craters with its shells.
class DigGround : public Component {
    FIELDS(DigGround, Component, _ground, _tank, _shell, _stick, _fire)

public:
    void OnStart() override;
    void OnStep() override;

private:
    void Fire();
    void Fly();
    void Dig(Vec2 center, float radius);
    void Show();

    Ref<GroundCollider> _ground;
    Ref<RigidBody> _tank;
    Ref<Sprite> _shell;
    Ref<Stick> _stick;
    Ref<Button> _fire;
    Vec2 _shellSpeed;
};

}
