#pragma once

#include <string>
#include <vector>

namespace GameFlow {

class Tank;

/// Finds out what hides a tank from the player. For tests and tools.
class TankSight {
public:
    /// Returns the names of the controls in the battle window that overlap the tank, and "edge" if the tank
    /// isn't wholly on the screen. Can only be called after a frame was drawn.
    static std::vector<std::string> FindObstacles(const Tank& tank);
};

}
