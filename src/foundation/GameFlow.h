#pragma once

#include "engine/Engine.h"

/// The namespace of the game. Where the game and the engine use the same name, such as Popup, the game's is
/// meant.
namespace GameFlow {

using namespace engine;
using engine::Template;  // Without this line, Template could also mean a namespace of the story map.

}
