#pragma once

#include "engine/Engine.h"

/// The game. Whatever it names like the engine, such as its own Popup, is meant when both are in reach.
namespace GameFlow {

using namespace engine;
using engine::Template;  // The animations of the story map have a namespace with that name.

}
