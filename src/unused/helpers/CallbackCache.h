#pragma once

#include "foundation/Selector.h"

#include <algorithm>
#include <map>
#include <stdexcept>
#include <string>
#include <vector>

namespace GameFlow {

/// Keeps what is to be called once, when the answer to a question with some name comes.
template<typename T>
class CallbackCache {
public:
    using Callback = SelectorOf<const T&>;

    /// A method that waits for the key already isn't added again.
    void AddCallback(const std::string& key, const Callback& callback) {
        Callbacks& callbacks = _callbacks[key];
        if (std::ranges::find(callbacks, callback) == callbacks.end())
            callbacks.push_back(callback);
    }

    /// False if nobody waits for it. If a callback throws, all wait for the next answer. So they do if one of
    /// them asks for the same again, which is an error.
    bool Call(const std::string& key, const T& argument) {
        if (!DoesCallersExist(key))
            return false;
        const Callbacks callbacks = _callbacks[key];
        for (const Callback& callback : callbacks) {
            callback(argument);
            if (_callbacks[key].size() > callbacks.size())
                throw std::logic_error("Somebody asks for " + key + " while it is answered");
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
