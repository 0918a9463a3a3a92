#pragma once

#include "foundation/GameFlow.h"

#include <string_view>

namespace GameFlow {

/// Where the player lives, as long as no server tells.
class QJCountryCodeRegister : public Component {
    FIELDS(QJCountryCodeRegister, Component)

public:
    static constexpr std::string_view LocalPlayerCountryCode = "BY";
};

}
