#include "services/analytics/FirebaseAnalyticsServiceImplementor.h"

namespace GameFlow {

using engine::Journal;

engine::Task<> FirebaseAnalyticsServiceImplementor::Initialize() {
    Journal::Write("firebase", "Initialize");
    co_return;
}

void FirebaseAnalyticsServiceImplementor::SendEvent(const std::string& eventName,
                                                    const AnalyticsParameters& eventData) {
    Journal::Write("firebase", eventName, eventData);
}

void FirebaseAnalyticsServiceImplementor::SetUserProperty(const std::string& propertyName,
                                                          const std::string& propertyValue) {
    Journal::Write("firebase", "SetUserProperty", {{propertyName, propertyValue}});
}

}
