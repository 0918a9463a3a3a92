#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A circle that shows the range of an explosion. Its drawing must have a radius of 1.
class DamageCircle : public Component {
    FIELDS(DamageCircle, Component, radius, color)

public:
    float GetRadius() const { return radius; }
    void SetRadius(float value);
    Color GetColor() const { return color; }
    void SetColor(Color value);

    void OnStart() override;

private:
    float radius = 10;
    Color color = {255, 0, 0, 51};
};

}
