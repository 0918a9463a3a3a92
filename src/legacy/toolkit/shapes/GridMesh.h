#pragma once

#include "engine/render/Mesh.h"

#include <functional>

namespace GameFlow {

/// A mesh whose points stand in columns and rows, like those of a net. They are named by shares, mostly from
/// 0 to 1, and a function says where each of them is and what colour it has.
engine::Mesh MakeGridMesh(const std::vector<float>& columns, const std::vector<float>& rows,
                          const std::function<engine::Mesh::Point(float column, float row)>& getPoint);

}
