#pragma once

/// Returns how often any code has allocated memory on the heap since the start of the program.
long long GetAllocationCount();
