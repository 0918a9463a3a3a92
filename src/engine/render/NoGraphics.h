#pragma once

#include <stdexcept>

namespace engine {

/// Thrown if the graphics of the device can't draw the game.
struct NoGraphics : std::runtime_error {
    using std::runtime_error::runtime_error;
};

}
