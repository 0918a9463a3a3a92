#include "foundation/tweens/InvokeData.h"

namespace GameFlow {

bool InvokeData::Call(float delay) {
    if (script && !method.empty()) {
        script->After(delay, [script = script, method = method] {
            if (const auto invokable = script ? script->As<IInvokable>() : nullptr)
                invokable->Invoke(method);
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
