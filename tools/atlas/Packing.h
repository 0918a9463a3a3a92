#pragma once

#include "tools/atlas/Drawing.h"

constexpr int Gap = 4;  // Pixels between neighbours: they stay apart down to a quarter of the size.

/// Places drawings on as few and as small pages as possible. Returns the number of pages.
int Pack(std::vector<Drawing*> drawings);
