#pragma once

#include "foundation/GameFlow.h"

#include <string_view>

namespace GameFlow {

/// Holds the code of the player's country, used as long as no server has reported another one.
class QJCountryCodeRegister : public Component {
    FIELDS(QJCountryCodeRegister, Component)

public:
    static constexpr std::string_view LocalPlayerCountryCode = "BY";
};

}
