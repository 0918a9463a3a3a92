#pragma once

#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// The road between two levels. It shows the treads of the tank as far as the tank has come.
class PathView : public Drawable {
    FIELDS(PathView, Drawable, _travelledDrawing, _aheadDrawing)

public:
    /// Lays the road in a gentle curve.
    void Initialization(Vec2 from, Vec2 to, bool active);

    /// Active: the player has not been here yet.
    void ChangeColor(bool active) { SetTravelled(active ? 0.0f : 1.0f); }

    /// The share of the way that the tank has behind it.
    void SetTravelled(float share);

    /// The place after a share of the way.
    Vec2 GetPoint(float share) const;

    void Draw(const Brush& brush) override;

private:
    Mesh Lay(const std::string& drawing, float fromShare, float toShare) const;

    std::string _travelledDrawing;
    std::string _aheadDrawing;
    std::vector<Vec2> _points;
    float _travelled = 0;
    std::vector<Mesh> _meshes;
};

}
