/*
 * Wraps common set operations as static templates. The set itself drops duplicates, so the adding
 * methods don't check for them.
 */
#pragma once

#include <iterator>
#include <unordered_set>

namespace GameFlow {

template<typename T>
using HashSet_Flash = std::unordered_set<T>;

class HashSetExtensions {
public:
    template<typename Set>
    static void AddIfNotContains(Set& set, const typename Set::value_type& item) {
        set.insert(item);
    }
    template<typename Set, typename Items>
    static void AddRange(Set& set, const Items& items) {
        set.insert(std::begin(items), std::end(items));
    }
    // Does the same as AddRange, because insert already skips items that are present.
    template<typename Set, typename Items>
    static void AddRangeIfNotContains(Set& set, const Items& items) {
        AddRange(set, items);
    }

    // A reference can't be null, so only emptiness is tested.
    template<typename Set>
    static bool IsNullOrEmpty(const Set& set) {
        return set.empty();
    }

    /// The item at an index in the order of iteration, or the default value if there is none.
    template<typename Set>
    static typename Set::value_type ItemAtIndexLinear(const Set& set, int index) {
        if (index < 0 || index >= int(set.size()))
            return {};
        // Hash sets have no random access, so next walks index steps from the start, and a loop
        // over all indices takes quadratic time. An insertion may rehash the set and change which
        // item an index yields.
        return *std::next(set.begin(), index);
    }
};

}
