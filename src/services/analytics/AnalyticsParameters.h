#pragma once

#include "engine/device/Journal.h"

namespace GameFlow {

/// Parameters of an event by name: whole numbers, decimal numbers or texts.
using AnalyticsParameters = engine::Journal::Arguments;

}
