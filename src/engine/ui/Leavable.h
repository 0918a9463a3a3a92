#pragma once

namespace engine {

/// A window that the player can leave with Escape or the back button of the device. An additional base class
/// for components. Only the frontmost window receives the key; if something covers that window, none does.
class Leavable {
public:
    virtual ~Leavable() = default;
    virtual void OnBack() = 0;
};

}
