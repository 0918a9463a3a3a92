#pragma once

namespace GameFlow {

/// Reasons why there was no advertisement, as in reports.
struct AdAvailabilityErrorType {
    static constexpr auto NoAdAvailable = "NoAdAvailable";
    static constexpr auto AdIsShowing = "AdIsShowing";
    static constexpr auto NoAdServiceAvailable = "NoAdServiceAvailable";
    static constexpr auto NoInternet = "NoInternet";
};

}
