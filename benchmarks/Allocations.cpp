/*
 * Replaces the global operators new and delete of the whole program, so that memory requested
 * through them is counted before malloc provides it.
 */
#include "benchmarks/Allocations.h"

#include <atomic>
#include <cstdlib>
#include <new>

static std::atomic<long long> allocationCount = 0;

long long GetAllocationCount() {
    return allocationCount;
}

void* operator new(std::size_t size) {
    ++allocationCount;
    if (void* memory = std::malloc(size))
        return memory;
    throw std::bad_alloc();
}

// A failure returns null here instead of throwing, but the attempt counts as well.
void* operator new(std::size_t size, const std::nothrow_t&) noexcept {
    ++allocationCount;
    return std::malloc(size);
}

void operator delete(void* memory) noexcept {
    std::free(memory);
}

void operator delete(void* memory, std::size_t) noexcept {
    std::free(memory);
}
