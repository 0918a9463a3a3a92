#pragma once

#include "samples/Engine.h"

namespace samples {

/// A small program in the menu of samples. One line adds it:
///
///     static const Sample sample("Press a button", [](SceneObject& stage) { ... });
class Sample {
public:
    /// The stage is empty and goes away with all that was put on it.
    using Start = void (*)(SceneObject& stage);

    Sample(std::string title, Start start);

    std::string title;
    Start start;

    /// All of them by title.
    static std::vector<Sample>& GetAll();
};

}
