#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A component with methods that templates can call by name.
class IInvokable {
public:
    virtual ~IInvokable() = default;
    virtual bool Invoke(std::string_view method) = 0;  ///< Returns false if there is no such method.
};

/// A method call that is written in a template:
///
///     TweenScale: {duration: 0.2, invokeWhenFinished: {script: /Star, method: SetEndState}}
struct InvokeData {
    FIELDS(InvokeData, void, script, method, isTrigger)

    Ref<Component> script;  ///< The component whose method is called. Must be an IInvokable.
    std::string method;
    std::function<void()> toDo;  ///< Never set.
    bool isTrigger = false;      ///< If true, the other fields are reset when Call finds nothing to call.

    /// Calls the method after a delay in seconds, or else toDo at once. Returns false if neither is set.
    bool Call(float delay = 0);
    void Reset();
};

}
