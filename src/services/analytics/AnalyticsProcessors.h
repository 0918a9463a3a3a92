#pragma once

namespace GameFlow {

/// The services to which an event is sent. The values are bits.
enum class AnalyticsProcessors { None = 0, Firebase = 1, Appmetrica = 2, Appsflyer = 4, All = 7 };

constexpr AnalyticsProcessors operator|(AnalyticsProcessors a, AnalyticsProcessors b) {
    return AnalyticsProcessors(int(a) | int(b));
}
constexpr bool operator&(AnalyticsProcessors a, AnalyticsProcessors b) {
    return int(a) & int(b);
}

/// The two services that get most events.
constexpr AnalyticsProcessors FirebaseAndAppmetrica =
    AnalyticsProcessors::Firebase | AnalyticsProcessors::Appmetrica;

}
