/*
 * Keeps one event for each signal class, under the name of the class. Since Declare stores the
 * event under the same name that Of looks up, Of can cast it back to its real type.
 */
#include "engine/container/SignalBus.h"

#include "engine/core/Log.h"

#include <stdexcept>
#include <string>

namespace engine {

// The map keeps only a view of the name, so its text must outlive the bus. A second declaration
// throws and leaves the first in place.
void SignalBus::Add(std::string_view name, Declaration declaration) {
    if (!_declarations.emplace(name, std::move(declaration)).second)
        throw std::logic_error(std::string(name) + " is declared already");
}

const SignalBus::Declaration& SignalBus::Get(std::string_view name) const {
    const auto found = _declarations.find(name);
    if (found == _declarations.end())
        throw std::logic_error(std::string(name) + " is not declared");
    return found->second;
}

void SignalBus::ReportMissingHandlers(std::string_view name) const {
    if (Get(name).subscribers == Subscribers::Expected)
        Log::Info("There is no handler for the signal " + std::string(name));
}

}
