#pragma once

/// How often all code has taken memory from the heap since the start.
long long GetAllocationCount();
