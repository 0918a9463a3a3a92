#pragma once

#include "engine/render/Mesh.h"

#include <functional>

namespace GameFlow {

/// Creates a mesh whose points form columns and rows. getPoint returns the place and colour of the point at a
/// column and a row, both given as numbers that are mostly from 0 to 1.
engine::Mesh MakeGridMesh(const std::vector<float>& columns, const std::vector<float>& rows,
                          const std::function<engine::Mesh::Point(float column, float row)>& getPoint);

}
