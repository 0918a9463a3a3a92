/*
 * Logs which event a subscriber didn't handle, with both type names made readable.
 */
#include "foundation/events/SubscriberDescriptor.h"

#include "engine/core/Log.h"
#include "foundation/events/TypeNameHelper.h"

namespace Modules::Trellis::Ioc {

void ComplexSubscriberDescriptor::WarnOfRefusal(std::string_view event) const {
    // typeid of a reference gives the object's actual class, so the message doesn't just name
    // IAnyEventSubscriber.
    engine::Log::Info("Failed to pass an event of type '" + TypeNameHelper::GetTypeDisplayName(event, true) +
                      "' to subscriber of type '" +
                      TypeNameHelper::GetTypeDisplayName(std::type_index(typeid(_subscriber)), true) +
                      "' because the subscriber doesn't inherit interface IEventSubscriber");
}

}
