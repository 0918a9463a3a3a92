/*
 * Drives a bot through its states with a fixed table of transitions. Entering a state collects
 * pointers to the transitions that leave it, so an update tests only those, in the order of the
 * table. When two conditions hold at once, the earlier entry therefore wins.
 */
#pragma once

#include <functional>
#include <vector>

namespace GameFlow {

using StateTransitionCallback = std::function<void()>;

/// A transition between two states of a bot. It is possible while its condition is true.
template<typename Owner, typename State>
class AIStateTransition {
public:
    using Condition = std::function<bool(const Owner&)>;

    AIStateTransition(State startState, State endState, Condition condition,
                      StateTransitionCallback callback = {})
        : _startState(startState),
          _endState(endState),
          _condition(std::move(condition)),
          _callback(std::move(callback)) {}

    State GetStartState() const { return _startState; }
    State GetEndState() const { return _endState; }
    const Condition& GetCondition() const { return _condition; }
    const StateTransitionCallback& GetCallback() const { return _callback; }

private:
    State _startState;
    State _endState;
    Condition _condition;
    StateTransitionCallback _callback;
};

/// The state machine of a bot. Each call of Update makes the first transition that is possible.
template<typename Owner, typename State>
class AIAgent {
public:
    using Transitions = std::vector<AIStateTransition<Owner, State>>;

    // Keeps only a reference to the owner, which must outlive the agent, but takes over the table.
    AIAgent(const Owner& owner, State startState, Transitions transitions)
        : _owner(owner), _transitions(std::move(transitions)) {
        SetCurrentState(startState);
    }

    State GetCurrentState() const { return _currentState; }

    /// Changes the state without calling a callback.
    void SetCurrentState(State state) {
        _currentState = state;
        _outgoingTransitions.clear();
        for (const AIStateTransition<Owner, State>& transition : _transitions)
            if (transition.GetStartState() == state)
                _outgoingTransitions.push_back(&transition);
    }

    void Update() {
        for (const AIStateTransition<Owner, State>* transition : _outgoingTransitions)
            if (transition->GetCondition()(_owner)) {
                // Rebuilds the list that the loop is walking, so the method must return
                // afterwards; transition itself stays valid. The callback already sees the new
                // state, and a state that it sets itself is kept.
                SetCurrentState(transition->GetEndState());
                if (transition->GetCallback())
                    transition->GetCallback()();
                return;
            }
    }

private:
    const Owner& _owner;
    State _currentState{};
    const Transitions _transitions;
    // Points into this agent's own _transitions, whose elements stay in place because the vector
    // is const.
    std::vector<const AIStateTransition<Owner, State>*> _outgoingTransitions;
};

}
