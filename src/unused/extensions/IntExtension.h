#pragma once

namespace GameFlow {

class IntExtension {
public:
    /// Rounds a number above 10 to the nearest ten.
    static int RoundInt(int i) { return i <= 10 ? i : (i + 5) / 10 * 10; }
};

}
