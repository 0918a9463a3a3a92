/*
 * Appends ranges to a std::list and tests it for emptiness.
 */
#pragma once

#include <iterator>
#include <list>

namespace GameFlow {

class LinkedListExtensions {
public:
    template<typename T, typename Items>
    static void AddRangeAsLast(std::list<T>& list, const Items& items) {
        /* Keeps the order of items and leaves iterators into the list valid. items must not be the
           list itself. */
        list.insert(list.end(), std::begin(items), std::end(items));
    }
    template<typename T>
    static bool IsNullOrEmpty(const std::list<T>& list) {
        return list.empty();
    }
};

}
