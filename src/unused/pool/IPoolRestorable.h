#pragma once

namespace Modules::General::Pool {

/// A component that wants to be as new when its object goes back to a pool of units.
class IPoolRestorable {
public:
    virtual ~IPoolRestorable() = default;
    virtual void Restore() = 0;
};

}
