#pragma once

#include "foundation/Selector.h"

#include <algorithm>
#include <map>
#include <stdexcept>
#include <string>
#include <vector>

namespace GameFlow {

/// Keeps callbacks until the answer to a request comes. Each request has a key.
template<typename T>
class CallbackCache {
public:
    using Callback = SelectorOf<const T&>;

    /// If the same method waits for the key already, it isn't added again.
    void AddCallback(const std::string& key, const Callback& callback) {
        Callbacks& callbacks = _callbacks[key];
        if (std::ranges::find(callbacks, callback) == callbacks.end())
            callbacks.push_back(callback);
    }

    /// Calls all callbacks for the key, and removes them. Returns false if there are none. If one throws, all
    /// of them stay. Throws if a callback adds another one for the same key.
    bool Call(const std::string& key, const T& argument) {
        if (!DoesCallersExist(key))
            return false;
        const Callbacks callbacks = _callbacks[key];
        for (const Callback& callback : callbacks) {
            callback(argument);
            if (_callbacks[key].size() > callbacks.size())
                throw std::logic_error("A callback for " + key + " has added another one");
        }
        RemoveAll(key);
        return true;
    }

    bool DoesCallersExist(const std::string& key) const { return _callbacks.contains(key); }
    void RemoveAll(const std::string& key) { _callbacks.erase(key); }

private:
    using Callbacks = std::vector<Callback>;
    std::map<std::string, Callbacks> _callbacks;
};

}
