#pragma once

#include "engine/Engine.h"

/// The namespace of the game. Where the game and the engine use the same name, such as Popup, the game's is
/// meant.
namespace GameFlow {

using namespace engine;
using engine::Template;  // Not the namespace Template of the story map.

}
