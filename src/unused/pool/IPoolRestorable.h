#pragma once

namespace Modules::General::Pool {

/// A component that resets itself when its object returns to a pool.
class IPoolRestorable {
public:
    virtual ~IPoolRestorable() = default;
    virtual void Restore() = 0;
};

}
