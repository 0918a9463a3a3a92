#pragma once

#include "engine/render/Drawable.h"
#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// A drawing on the ground. What hangs over its surface or over a crater isn't seen.
class Decal : public Drawable {
    FIELDS(Decal, Drawable, drawing, _length)

public:
    std::string drawing;

    /// A drawing that repeats goes so far from the object to the right.
    void SetLength(float length);

    /// Its opacity before it began to fade.
    float GetAlfaOnStart() const { return _alphaOnStart; }

    /// From the colour it has. The callback may be empty.
    void StartChangeColor(Color endColor, float seconds, const std::function<void()>& callback);
    void ResetDecal();

    void OnCreate() override;
    void OnEnable() override;
    void Draw(const Brush& brush) override;

private:
    void TerrainManager_OnTerrainChanged(Vec2 position, float radius);
    void Build();
    void AddPiece(const Rect& area, const Matrix& toWorld, Vec2 left, Vec2 right);

    float _length = 0;
    float _alphaOnStart = 1;
    TweenHandle _fading;
    Mesh _mesh;
    bool _isBuilt = false;
};

}
