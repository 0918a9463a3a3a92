#pragma once

#include <map>
#include <set>
#include <string>

namespace engine {
class Object;
}

namespace GameFlow {

/// Counts the objects that use a collection of drawings. A collection is a folder. Each object counts once.
class SpriteCollectionRetainCount {
public:
    static void AddRetain(const std::string& collection, const engine::Object& sender) {
        if (!collection.empty())
            _users[collection].insert(&sender);
    }

    static void RemoveRetain(const std::string& collection, const engine::Object& sender) {
        if (const auto found = _users.find(collection); found != _users.end())
            found->second.erase(&sender);
    }

    static int GetRetainCount(const std::string& collection) {
        const auto found = _users.find(collection);
        return found == _users.end() ? 0 : int(found->second.size());
    }

private:
    inline static std::map<std::string, std::set<const engine::Object*>> _users;
};

}
