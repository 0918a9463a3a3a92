#pragma once

#include "tools/atlas/Drawing.h"

// Pixels between drawings. Enough to keep them apart when the page is scaled down to a quarter.
constexpr int Gap = 4;

/// Places drawings on as few and as small pages as possible. Returns the number of pages.
int Pack(std::vector<Drawing*> drawings);
