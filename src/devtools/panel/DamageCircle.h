#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Shows how far a blast has reached. Its drawing has a radius of 1.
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
