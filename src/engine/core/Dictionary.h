#pragma once

#include <algorithm>
#include <utility>
#include <vector>

namespace engine {

/// A small table that keeps the order in which it was filled, for messages whose bytes must not depend on the
/// names in them. Elsewhere a std::map does.
template<typename Key, typename Value>
class Dictionary {
public:
    using key_type = Key;
    using mapped_type = Value;

    Value& operator[](const Key& key) {
        const auto found = std::ranges::find(_entries, key, &Entry::first);
        return found == _entries.end() ? _entries.emplace_back(key, Value()).second : found->second;
    }

    auto begin() { return _entries.begin(); }
    auto end() { return _entries.end(); }
    auto begin() const { return _entries.begin(); }
    auto end() const { return _entries.end(); }

private:
    using Entry = std::pair<Key, Value>;
    std::vector<Entry> _entries;
};

}
