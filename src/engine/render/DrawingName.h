#pragma once

#include "engine/core/KnownName.h"

namespace engine {

/// The name of a drawing: its file name without folder and extension.
struct DrawingName : KnownName<DrawingName> {
    using KnownName::KnownName;
    static constexpr std::string_view Kind = "drawing";
};

}
