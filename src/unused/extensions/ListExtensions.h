#pragma once

#include <stdexcept>
#include <type_traits>
#include <vector>

namespace GameFlow {

/// A list as a queue: who came first is served first.
class ListExtensions {
public:
    template<typename T>
    static void Enqueue(std::vector<T>& items, const std::type_identity_t<T>& item) {
        items.push_back(item);
    }

    /// Takes the first item out. An empty queue throws, as with Peek.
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

    /// The default value if there is none.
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
