#pragma once

#include "foundation/GameFlow.h"

#include <string_view>

namespace GameFlow {

/// The code of the player's country for as long as no server has reported another one. Never read.
class QJCountryCodeRegister : public Component {
    FIELDS(QJCountryCodeRegister, Component)

public:
    static constexpr std::string_view LocalPlayerCountryCode = "BY";
};

}
