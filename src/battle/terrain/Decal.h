#pragma once

#include "engine/render/Drawable.h"
#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// A drawing on the ground, such as soot. Parts of the drawing above the surface are invisible. A later
/// crater at its middle hides all of it.
class Decal : public Drawable {
    FIELDS(Decal, Drawable, drawing, _length)

public:
    std::string drawing;

    /// Repeats the drawing to the right, from the position of the decal over this length. A drawing that
    /// isn't made to repeat keeps its size.
    void SetLength(float length);

    /// Opacity of the decal, from 0 to 1, before it began to fade.
    float GetAlfaOnStart() const { return _alphaOnStart; }

    /// Changes the colour of the decal slowly to endColor. The callback may be empty.
    void StartChangeColor(Color endColor, float seconds, const std::function<void()>& callback);
    void Renew();       ///< Shows the decal again although it was dug away.
    void ResetDecal();  ///< Makes the decal as opaque and as long as its template says.

    void OnCreate() override;
    void OnEnable() override;
    void Draw(const Brush& brush) override;

private:
    void TerrainManager_OnTerrainChanged(Vec2 position, float radius);
    void Build();
    void AddPiece(const Rect& area, const Matrix& toWorld, Vec2 left, Vec2 right);

    float _length = 0;
    float _alphaOnStart = 1;
    float _lengthOnStart = 0;
    TweenHandle _fading;
    Mesh _mesh;
    bool _isBuilt = false;
    bool _isNew = true;
    float _height = 0;  // Of the surface at the middle of the decal when it was new.
};

}
