#pragma once

#include "engine/core/Vec2.h"

#include <imgui.h>

namespace engine {

/// As the library wants it that draws the debug panel.
inline ImVec2 ToImGui(Vec2 vector) {
    return {vector.x, vector.y};
}

}
