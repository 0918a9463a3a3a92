#pragma once

#include "engine/Engine.h"

namespace samples {

using namespace engine;

}
