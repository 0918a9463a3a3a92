/*
 * Makes at most one transition per update, the first that fits, and changes the state before the
 * callback runs.
 */
#include "battle/bots/AIAgent.h"

namespace GameFlow {

void AIAgent::Update() {
    for (const AIStateTransition& transition : _transitions)
        if (transition.startState == _state && transition.condition()) {
            _state = transition.endState;
            if (transition.callback)
                transition.callback();
            return;
        }
}

}
