#pragma once

#include "engine/device/Journal.h"

namespace GameFlow {

/// Whole numbers, numbers and texts by name.
using AnalyticsParameters = engine::Journal::Arguments;

}
