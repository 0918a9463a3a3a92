#pragma once

namespace engine {

/// A window that players leave with Escape or the back button of a phone, as a further base of a component.
/// The key gets as far as a finger: to the window in front, and to that alone.
class Leavable {
public:
    virtual ~Leavable() = default;
    virtual void OnBack() = 0;
};

}
