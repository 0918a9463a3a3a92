#pragma once

#include "devtools/panel/CheatMethod.h"

#include <vector>

namespace GameFlow {

/// Lists the cheats for the panel, which asks for them once.
class ICheatProvider {
public:
    virtual ~ICheatProvider() = default;
    virtual std::vector<CheatMethod> CreateCheatMethods() = 0;
};

}
