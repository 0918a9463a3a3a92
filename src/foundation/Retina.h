#pragma once

namespace GameFlow {

/// The older interface can count in pixels of half the size, for drawings that were made twice as large. Ours
/// are scaled to each screen, so the game leaves that off.
struct Retina {
    inline static bool isOn = false;  ///< To be decided before anything is created.

    static float GetMultiplier() { return isOn ? 2 : 1; }
};

}
