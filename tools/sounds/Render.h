#pragma once

#include "tools/sounds/Recipe.h"
#include "tools/sounds/Signal.h"

namespace sounds {

/// Makes a sound from its recipe, as loud as its class wants it. Variants differ a little.
Sound Render(const Book& book, const Recipe& recipe, int variant);

}
