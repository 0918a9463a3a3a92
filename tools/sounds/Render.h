#pragma once

#include "tools/sounds/Recipe.h"
#include "tools/sounds/Signal.h"

namespace sounds {

/// Makes a sound from its recipe, with the loudness of its class. The variants of a sound differ a little.
Sound Render(const Book& book, const Recipe& recipe, int variant);

}
