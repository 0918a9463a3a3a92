#pragma once

#include "foundation/PlainManager.h"
#include "unused/pool/Pool.h"

#include <string>

namespace Modules::General::Pool {

/// Pools with names, for objects that aren't part of a match. Matches use GameFlow::PoolManager. Objects in
/// use are children of "PoolManager/Work". Unused ones are children of "PoolManager/Idle", which is inactive.
class PoolManager : public GameFlow::PlainManager<PoolManager> {
public:
    PoolManager();

    Pool& GetDefaultPool() { return MakePool("Pool"); }

    /// Creates the pool if there is none with this name.
    Pool& MakePool(const std::string& name);
    Pool* GetPool(const std::string& name);

    // Destroy unused objects, and with clearWorkList also used ones.
    void ClearPool(const std::string& name, bool clearWorkList);
    void ClearGroup(const std::string& name, const engine::SceneObject& original, bool clearWorkList);
    void ClearPoolGroup(const std::string& name, const engine::SceneObject& original, bool clearWorkList) {
        ClearGroup(name, original, clearWorkList);
    }

    engine::SceneObject& GetWorkAnchor() const { return *_workAnchor; }
    engine::SceneObject& GetIdleAnchor() const { return *_idleAnchor; }

private:
    engine::Ref<engine::SceneObject> _workAnchor;
    engine::Ref<engine::SceneObject> _idleAnchor;
    std::map<std::string, Pool> _pools;
};

}
