#pragma once

#include "samples/Engine.h"

namespace samples {

/// A small program in the menu of samples. Add one with a single line:
///
///     static const Sample sample("Press a button", [](SceneObject& stage) { ... });
class Sample {
public:
    /// Builds the sample on an empty scene object, the stage, which is destroyed when the player leaves.
    using Start = void (*)(SceneObject& stage);

    Sample(std::string title, Start start);

    std::string title;
    Start start;

    /// Returns all samples, sorted by title.
    static std::vector<Sample>& GetAll();
};

}
