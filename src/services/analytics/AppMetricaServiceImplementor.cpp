/*
 * Numbers and times the steps of two independent sequences, the game's start and the loading of
 * the remote settings. Both public step methods go through SendStep, which updates the sequence's
 * counter and clock and passes the result to the three-argument SendTechnicalEvent.
 */
#include "services/analytics/AppMetricaServiceImplementor.h"

#include "engine/core/Time.h"
#include "engine/device/Store.h"
#include "services/analytics/AnalyticsEvents.h"
#include "services/analytics/AnalyticsKeys.h"

#include <cmath>

namespace GameFlow {

using Parameters = AnalyticsKeys::ParametersKeys;

void AppMetricaServiceImplementor::SendTechnicalEvent(const std::string& stepName) {
    SendStep(_start, AnalyticsEvents::TechnicalEvent, stepName);
}

void AppMetricaServiceImplementor::SendFirebaseTechnicalEvent(const std::string& eventName,
                                                              const std::string& stepName) {
    SendStep(_remoteSettings, eventName, stepName);
}

void AppMetricaServiceImplementor::SendStep(Family& family, const std::string& eventName,
                                            const std::string& stepName) {
    const double now = engine::Time::RealNow();
    // Must be computed before family is overwritten, because it needs the previous time. The first
    // step has no predecessor and reports 0; steps at 2.0 and 2.35 seconds give 350.
    const double milliseconds = family.count ? (now - family.lastTime) * 1000 : 0;
    family = {family.count + 1, now};
    // Pads to two digits so that names sort in order: the third step "_start_integrations" becomes
    // "03_start_integrations".
    const std::string number = (family.count < 10 ? "0" : "") + std::to_string(family.count);
    SendTechnicalEvent(eventName, number + stepName, float(std::nearbyint(milliseconds)));
}

void AppMetricaServiceImplementor::SendTechnicalEvent(const std::string& eventName,
                                                      const std::string& stepName, float time) {
    SendEvent(eventName, {{Parameters::StepName, stepName},
                          {"first_launch", engine::Store::Get().GetInt("FIRST_LAUNCH", 1)},
                          {"step_time", time}});
    // Asks for the buffer to be sent after each step instead of leaving the event for a later
    // call.
    SendPendingEvents();
}

}
