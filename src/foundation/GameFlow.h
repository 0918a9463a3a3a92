#pragma once

#include "engine/Engine.h"

/// The namespace of the game. Names that the engine has too, such as Popup, mean those of the game.
namespace GameFlow {

using namespace engine;
using engine::Template;  // Without this line, Template could also mean a namespace of the story map.

}
