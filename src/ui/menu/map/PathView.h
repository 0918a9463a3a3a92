#pragma once

#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// The road between two levels of the story map. Shows tracks where the tank has driven.
class PathView : public Drawable {
    FIELDS(PathView, Drawable, _travelledDrawing, _aheadDrawing)

public:
    // If active is true, the tank has not driven here yet. Otherwise the road is full of tracks.
    void Initialization(Vec2 from, Vec2 to, bool active);
    void ChangeColor(bool active) { SetTravelled(active ? 0.0f : 1.0f); }
    void SetTravelled(float share);    ///< How much of the road the tank has driven, from 0 to 1.
    Vec2 GetPoint(float share) const;  ///< The point after this share of the road.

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
