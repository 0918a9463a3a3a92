#pragma once

namespace GameFlow {

class IntExtension {
public:
    /// To the nearest ten, from 11 on.
    static int RoundInt(int i) { return i <= 10 ? i : (i + 5) / 10 * 10; }
};

}
