#pragma once

#include <string_view>

namespace engine {
class SceneObject;
}

namespace GameFlow {

/// Finds templates of the game by their path, like "templates/battle/TankDust.Driving".
class Resources {
public:
    static const engine::SceneObject* Load(std::string_view path);  ///< Null if there is none.
};

}
