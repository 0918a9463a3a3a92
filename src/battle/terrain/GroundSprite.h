#pragma once

#include "engine/render/Mesh.h"
#include "engine/render/Sprite.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// The drawing of a patch, such as ice, which covers the surface like a cloth.
class GroundSprite : public Sprite {
    FIELDS(GroundSprite, Sprite)

public:
    void Draw(const Brush& brush) override;

private:
    void Build();

    Mesh _mesh;
    // The ground's surface version and the last change of the transform for which the mesh was built.
    std::pair<int, unsigned long long> _state;
};

}
