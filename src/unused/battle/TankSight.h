#pragma once

#include <string>
#include <vector>

namespace GameFlow {

class Tank;

/// Tells what keeps the player from seeing the whole of a tank, for tests and tools.
class TankSight {
public:
    /// The parts of the battle window that lie on it, and "edge" if it reaches out of the picture. A frame
    /// must have been drawn.
    static std::vector<std::string> FindObstacles(const Tank& tank);
};

}
