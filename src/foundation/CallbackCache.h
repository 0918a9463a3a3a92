#pragma once

#include <algorithm>
#include <functional>
#include <map>
#include <stdexcept>
#include <string>
#include <vector>

namespace GameFlow {

/// Keeps what is to be called once, when the answer to a question with some name comes.
template<typename T>
class CallbackCache {
public:
    using Callback = std::function<void(const T&)>;

    /// One owner is called once for each key, whatever he adds.
    void AddCallback(const std::string& key, const void* owner, Callback callback) {
        Callbacks& callbacks = _callbacks[key];
        if (std::ranges::find(callbacks, owner, &Entry::first) == callbacks.end())
            callbacks.emplace_back(owner, std::move(callback));
    }

    /// False if nobody waits for it. If a callback throws, all wait for the next answer. So they do if one of
    /// them asks for the same again, which is an error.
    bool Call(const std::string& key, const T& argument) {
        if (!DoesCallersExist(key))
            return false;
        const Callbacks callbacks = _callbacks[key];
        for (const auto& [owner, callback] : callbacks) {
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
    using Entry = std::pair<const void*, Callback>;
    using Callbacks = std::vector<Entry>;
    std::map<std::string, Callbacks> _callbacks;
};

}
