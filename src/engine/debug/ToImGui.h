#pragma once

#include "engine/core/Vec2.h"

#include <imgui.h>

namespace engine {

/// Converts a vector for Dear ImGui, which draws the debug panel.
inline ImVec2 ToImGui(Vec2 vector) {
    return {vector.x, vector.y};
}

}
