#pragma once

namespace GameFlow {

/// A switch of the older interface, which doubles lengths in pixels, to suit drawings that are twice as
/// large. This game scales its drawings to each screen, so it leaves the switch off.
struct Retina {
    inline static bool isOn = false;  ///< To be set before any object is created.

    static float GetMultiplier() { return isOn ? 2 : 1; }
};

}
