#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A component with methods that a template can call by their names.
class IInvokable {
public:
    virtual ~IInvokable() = default;
    virtual void Invoke(std::string_view method) = 0;
};

/// A call that stands in a template:
///
///     TweenScale: {duration: 0.2, invokeWhenFinished: {script: /Star, method: SetEndState}}
struct InvokeData {
    FIELDS(InvokeData, void, script, method, isTrigger)

    Ref<Component> script;  ///< An IInvokable.
    std::string method;
    std::function<void()> toDo;  ///< What code wants instead.
    bool isTrigger = false;      ///< Forgets everything once there is nothing to call.

    /// Calls the method after some seconds, or else the action at once. False if there is neither.
    bool Call(float delay = 0);
    void Reset();
};

}
