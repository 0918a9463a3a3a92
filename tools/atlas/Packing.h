#pragma once

#include "tools/atlas/Drawing.h"

// Empty pixels between drawings, which keep them apart even when the page is scaled down to a quarter.
constexpr int Gap = 4;

/// Places drawings on as few and as small pages as possible. Returns the number of pages.
int Pack(std::vector<Drawing*> drawings);
