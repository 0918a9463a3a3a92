#include "foundation/tweens/InvokeData.h"

#include "engine/core/Log.h"

namespace GameFlow {

bool InvokeData::Call(float delay) {
    if (script && !method.empty()) {
        // Captures copies, so that a later Reset doesn't touch the pending call; script can be
        // gone by then and is checked again.
        script->After(delay, [script = script, method = method] {
            if (!script)
                return;
            const auto invokable = script->As<IInvokable>();
            if (!invokable || !invokable->Invoke(method))
                Log::Error(script->GetDescription() + " has no " + method + " that a template can call");
        });
        return true;
    }
    if (toDo) {
        toDo();
        return true;
    }
    if (isTrigger)
        Reset();
    return false;
}

void InvokeData::Reset() {
    script = nullptr;
    method.clear();
    toDo = nullptr;
}

}
