#pragma once

#include <algorithm>
#include <initializer_list>
#include <utility>
#include <vector>

namespace engine {

/// A small map that keeps the order in which entries were added. For messages and analytics, whose receivers
/// expect a certain order. Elsewhere use std::map.
template<typename Key, typename Value>
class Dictionary {
public:
    using key_type = Key;
    using mapped_type = Value;

    Dictionary() = default;
    Dictionary(std::initializer_list<std::pair<Key, Value>> entries)
        : Dictionary(entries.begin(), entries.end()) {}

    /// Creates a dictionary with the pairs of another container, such as a std::map.
    template<typename Iterator>
    requires requires(Iterator entry) { entry->second; }
    Dictionary(Iterator first, Iterator last) {
        for (; first != last; ++first)
            (*this)[first->first] = first->second;
    }

    Value& operator[](const Key& key) {
        const auto found = std::ranges::find(_entries, key, &Entry::first);
        return found == _entries.end() ? _entries.emplace_back(key, Value()).second : found->second;
    }

    auto find(const Key& key) const { return std::ranges::find(_entries, key, &Entry::first); }
    bool contains(const Key& key) const { return find(key) != end(); }
    bool empty() const { return _entries.empty(); }

    auto begin() { return _entries.begin(); }
    auto end() { return _entries.end(); }
    auto begin() const { return _entries.begin(); }
    auto end() const { return _entries.end(); }

private:
    using Entry = std::pair<Key, Value>;
    std::vector<Entry> _entries;
};

}
