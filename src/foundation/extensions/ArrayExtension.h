#pragma once

#include "engine/core/Random.h"
#include "engine/core/Ref.h"

#include <algorithm>
#include <cstdint>
#include <functional>
#include <ranges>
#include <type_traits>
#include <vector>

namespace GameFlow {

class ArrayExtension {
public:
    /// Returns a random item, or the default value if the list is empty.
    template<typename T>
    static T RandomObject(const std::vector<T>& items) {
        return RandomObject(
            items, [](int min, int max) { return engine::Random::Range(min, max); });
    }
    /// Chooses the index with range(0, size), which has to return less than size. Only tests pass a range
    /// of their own.
    template<typename T, std::invocable<int, int> Range>
    static T RandomObject(const std::vector<T>& items, Range range) {
        return items.empty() ? T() : items[std::size_t(range(0, int(items.size())))];
    }

    /// Returns a number of different items in random order: at least one, and at most all. The result
    /// doesn't depend on engine::Random and its seed.
    template<std::ranges::input_range Items>
    static auto RandomObjects(const Items& items, int count) {
        std::vector<std::pair<std::uint64_t, std::ranges::range_value_t<Items>>> keyed;
        for (const auto& item : items)
            keyed.emplace_back(MakeSortKey(), item);
        std::ranges::sort(keyed, {}, [](const auto& entry) { return entry.first; });
        keyed.resize(std::min(keyed.size(), std::size_t(std::max(count, 1))));
        std::vector<std::ranges::range_value_t<Items>> drawn;
        for (auto& [key, item] : keyed)
            drawn.push_back(std::move(item));
        return drawn;
    }

    template<typename T>
    static void Shuffle(std::vector<T>& items) {
        Shuffle(
            items, [](int min, int max) { return engine::Random::Range(min, max); });
    }
    template<typename T, std::invocable<int, int> Range>
    static void Shuffle(std::vector<T>& items, Range range) {
        for (int count = int(items.size()); count > 1; --count)
            std::swap(items[std::size_t(range(0, count))], items[std::size_t(count - 1)]);
    }

    // The default value if the list is empty.
    template<typename T>
    static T FirstObject(const std::vector<T>& items) {
        return items.empty() ? T() : items.front();
    }
    template<typename T>
    static T LastObject(const std::vector<T>& items) {
        return items.empty() ? T() : items.back();
    }

    /// Adds an item unless the list contains it already. Returns whether it was added.
    template<typename T>
    static bool AddExclusive(std::vector<T>& items, const std::type_identity_t<T>& element) {
        return InsertExclusive(items, int(items.size()), element);
    }
    template<typename T, std::ranges::input_range Elements>
    static void AddRangeExclusive(std::vector<T>& items, const Elements& elements) {
        for (const auto& element : elements)
            AddExclusive(items, element);
    }
    /// An index outside of the list means its beginning or its end.
    template<typename T>
    static bool InsertExclusive(std::vector<T>& items, int index, const std::type_identity_t<T>& element) {
        if (Contains(items, element))
            return false;
        items.insert(items.begin() + std::clamp(index, 0, int(items.size())), element);
        return true;
    }

    /// Whether the list contains the object. False if the object is null or destroyed.
    template<typename T>
    static bool ArrayContains(const std::vector<engine::Ref<T>>& items, const engine::Ref<T>& value) {
        return value && Contains(items, value);
    }
    /// Whether both lists have the same objects in the same order. A null in the first equals any object.
    template<typename T>
    static bool ArrayEqual(const std::vector<engine::Ref<T>>& first,
                           const std::vector<engine::Ref<T>>& second) {
        return std::ranges::equal(
            first, second, [](const auto& item, const auto& other) { return !item || item == other; });
    }

    /// Returns the items that only one of the lists contains, those of the first list first.
    template<typename T>
    static std::vector<T> Diff(const std::vector<T>& first, const std::vector<T>& second) {
        std::vector<T> different;
        std::ranges::copy_if(
            first, std::back_inserter(different), [&](const T& item) { return !Contains(second, item); });
        std::ranges::copy_if(second, std::back_inserter(different),
                             [&](const T& item) { return !Contains(first, item); });
        return different;
    }

    /// Returns the list if it has this length, or more with ensureAtLeast. Else a list of default values.
    template<typename T>
    static std::vector<T> EnsureLength(std::vector<T> items, int desiredLength, bool ensureAtLeast) {
        const int length = int(items.size());
        const bool isFine = ensureAtLeast ? length >= desiredLength : length == desiredLength;
        return isFine ? std::move(items) : std::vector<T>(std::size_t(desiredLength));
    }

    /// Sets each item of the list to a value, or to the result of a function, which may take the index.
    template<typename T, typename Filling>
    static std::vector<T>& FillWith(std::vector<T>& items, const Filling& filling) {
        for (std::size_t i = 0; i < items.size(); ++i)
            items[i] = Fill<T>(filling, int(i));
        return items;
    }
    /// The same for a table grid[column][row], row by row. The function may take the column and the row.
    template<typename T, typename Filling>
    static std::vector<std::vector<T>>& FillWith(std::vector<std::vector<T>>& grid, const Filling& filling) {
        for (std::size_t j = 0; !grid.empty() && j < grid.front().size(); ++j)
            for (std::size_t i = 0; i < grid.size(); ++i)
                grid[i][j] = Fill<T>(filling, int(i), int(j));
        return grid;
    }
    /// Gives the list a new length, and then fills it like FillWith.
    template<typename T, typename Filling>
    static std::vector<T>& InitWith(std::vector<T>& items, const Filling& filling, int count) {
        items.assign(std::size_t(count), T());
        return FillWith(items, filling);
    }

    /// Calls the function for each item of the list until the function returns true.
    template<std::ranges::input_range Items>
    static void ForEach(const Items& items,
                        const std::function<bool(const std::ranges::range_value_t<Items>&)>& breakFunction) {
        if (breakFunction)
            static_cast<void>(std::ranges::any_of(items, breakFunction));
    }

    /// Returns the list without the item at the index, or the whole list if there is no such index.
    template<typename T>
    static std::vector<T> RemoveAt(std::vector<T> items, int index) {
        if (index >= 0 && index < int(items.size()))
            items.erase(items.begin() + index);
        return items;
    }

private:
    template<typename T>
    static bool Contains(const std::vector<T>& items, const T& element) {
        return std::ranges::find(items, element) != items.end();
    }

    template<typename T, typename Filling, typename... Indices>
    static T Fill(const Filling& filling, Indices... indices) {
        if constexpr (std::invocable<const Filling&, Indices...>)
            return filling(indices...);
        else if constexpr (std::invocable<const Filling&>)
            return filling();
        else
            return filling;
    }

    static std::uint64_t MakeSortKey();
};

}
