#pragma once

namespace GameFlow {

/// If on, the older interface doubles its sizes in pixels, for drawings that are twice as large. This game
/// scales its drawings to each screen, so it leaves this off.
struct Retina {
    inline static bool isOn = false;  ///< Must be set before any object is created.

    static float GetMultiplier() { return isOn ? 2 : 1; }
};

}
