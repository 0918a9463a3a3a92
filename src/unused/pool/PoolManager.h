#pragma once

#include "foundation/PlainManager.h"
#include "unused/pool/Pool.h"

#include <string>

namespace Modules::General::Pool {

/// Keeps pools by their names, for things that are not part of a match: those have the game's own
/// PoolManager. What works hangs below "PoolManager/Work", what waits below "PoolManager/Idle", switched off.
class PoolManager : public GameFlow::PlainManager<PoolManager> {
public:
    PoolManager();

    Pool& GetDefaultPool() { return MakePool("Pool"); }

    /// The pool of that name; a new one if there is none yet.
    Pool& MakePool(const std::string& name);
    Pool* GetPool(const std::string& name);

    // Destroys copies that wait, and on demand those at work.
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
