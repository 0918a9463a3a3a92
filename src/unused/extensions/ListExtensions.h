#pragma once

#include <stdexcept>
#include <type_traits>
#include <vector>

namespace GameFlow {

/// Functions that use a list as a queue: the first item that was added is the first to be taken out.
class ListExtensions {
public:
    template<typename T>
    static void Enqueue(std::vector<T>& items, const std::type_identity_t<T>& item) {
        items.push_back(item);
    }

    /// Removes and returns the first item. Throws if the list is empty, like Peek.
    template<typename T>
    static T Dequeue(std::vector<T>& items) {
        T first = Peek(items);
        items.erase(items.begin());
        return first;
    }
    template<typename T>
    static const T& Peek(const std::vector<T>& items) {
        return items.at(0);
    }

    /// First and Last return the default value if the list is empty.
    template<typename T>
    static T First(const std::vector<T>& items) {
        return items.empty() ? T() : items.front();
    }
    template<typename T>
    static T Last(const std::vector<T>& items) {
        return items.empty() ? T() : items.back();
    }

    template<typename T>
    static bool IsNullOrEmpty(const std::vector<T>& items) {
        return items.empty();
    }
};

}
