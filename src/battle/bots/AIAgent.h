#pragma once

#include "engine/core/Enum.h"

#include <functional>
#include <vector>

namespace GameFlow {

/// What a bot is doing in its turn.
NAMED_ENUM(AIState, int, None = 0, Prepare = 1, Waiting = 2, Moving = 3, Braking = 4, Targeting = 5,
           Shooting = 6, Dying = 7)

/// One way from a state of a bot to another.
struct AIStateTransition {
    AIState startState;
    AIState endState;
    std::function<bool()> condition;
    std::function<void()> callback = {};
};

/// Leads a bot from state to state: in each step it goes the first way that is open.
class AIAgent {
public:
    AIAgent() = default;
    AIAgent(AIState start, std::vector<AIStateTransition> transitions)
        : _state(start), _transitions(std::move(transitions)) {}

    AIState GetCurrentState() const { return _state; }
    void SetCurrentState(AIState state) { _state = state; }
    void Update();

private:
    AIState _state = AIState::None;
    std::vector<AIStateTransition> _transitions;
};

}
