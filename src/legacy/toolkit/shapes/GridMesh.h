#pragma once

#include "engine/render/Mesh.h"

#include <functional>

namespace GameFlow {

/// Creates a mesh from a grid of points. getPoint returns the position and colour of each.
engine::Mesh MakeGridMesh(const std::vector<float>& columns, const std::vector<float>& rows,
                          const std::function<engine::Mesh::Point(float column, float row)>& getPoint);

}
