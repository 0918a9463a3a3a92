#pragma once

#include "engine/core/KnownName.h"

namespace engine {

/// Names a picture that somebody drew, by its file without folder and ending.
struct DrawingName : KnownName<DrawingName> {
    using KnownName::KnownName;
    static constexpr std::string_view Kind = "drawing";
};

}
