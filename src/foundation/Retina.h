#pragma once

namespace GameFlow {

/// A switch of the older interface. If it is on, lengths in pixels are doubled, to suit drawings that are
/// twice as large. This game scales its drawings to each screen, so it leaves the switch off.
struct Retina {
    /// If true, lengths in pixels are doubled in the older interface. To be set before any object is created.
    inline static bool isOn = false;

    static float GetMultiplier() { return isOn ? 2 : 1; }
};

}
