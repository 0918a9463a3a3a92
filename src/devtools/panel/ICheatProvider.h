#pragma once

#include "devtools/panel/CheatMethod.h"

#include <vector>

namespace GameFlow {

/// Knows what developers can do to the running game. The panel asks it once.
class ICheatProvider {
public:
    virtual ~ICheatProvider() = default;
    virtual std::vector<CheatMethod> CreateCheatMethods() = 0;
};

}
