#pragma once

#include "engine/core/Event.h"
#include "engine/core/TypeName.h"

#include <map>

namespace engine {

/// Whether a signal should always have a handler. If Expected, firing it without one is logged.
enum class Subscribers { Expected, Optional };

/// Events for the whole game, for listeners that don't know the object that raises them. A signal is a small
/// struct:
///
///     signalBus.Declare<WeaponChangedSignal>(Subscribers::Optional);
///     signalBus.Of<WeaponChangedSignal>().Add(this, &WeaponSlot::OnWeaponChanged);
///     signalBus.Fire(WeaponChangedSignal{WeaponType::Bullet});
///
/// To wait for a signal: co_await Next(signalBus.Of<WeaponChangedSignal>()).
class SignalBus {
public:
    template<typename Signal>
    void Declare(Subscribers subscribers = Subscribers::Expected) {
        Add(FullNameOf<Signal>(), {std::make_shared<Event<const Signal&>>(), subscribers});
    }

    /// Returns the event of a signal. Throws if the signal was not declared.
    template<typename Signal>
    Event<const Signal&>& Of() const {
        return static_cast<Event<const Signal&>&>(*Get(FullNameOf<Signal>()).event);
    }

    template<typename Signal>
    void Fire(const Signal& signal) const {
        const Event<const Signal&>& event = Of<Signal>();
        if (event.IsEmpty())
            ReportMissingHandlers(FullNameOf<Signal>());
        event(signal);
    }

private:
    struct Declaration {
        std::shared_ptr<AnyEvent> event;
        Subscribers subscribers;
    };
    void Add(std::string_view name, Declaration declaration);
    const Declaration& Get(std::string_view name) const;
    void ReportMissingHandlers(std::string_view name) const;

    std::map<std::string_view, Declaration> _declarations;
};

}
