/*
 * Writes and reads a small record as JSON, mainly to check its time. A time is an object with a
 * type and an ISO text, is written in UTC and comes back as local time. A value of the wrong shape
 * is skipped, but an object of the right type with a bad ISO text throws.
 */
#include "foundation/JsonConvert.h"

#include "tests/EngineTest.h"
#include "tests/TestFolder.h"

#include "engine/core/Templates.h"
#include "foundation/DateTime.h"

#include <ctime>

namespace GameFlow {

struct Invitation {
    // The record is written with the fields in this order.
    FIELDS(Invitation, void, n, when, k)
    int n = 3;
    DateTime when = DateTime(2020, 1, 1);
    int k = 0;
};

class JsonConvertTest : public testing::Test, protected engine::LogCapture {
protected:
    // The order matters: the templates need the folder, and the settings need both.
    engine::TestFolder folder{std::map<std::string, std::string>{{"Empty", ""}}};
    engine::Templates templates{folder.path};
    engine::Settings settings{folder.path, templates};
};

TEST_F(JsonConvertTest, TimesStayTheSameInOtherTimeZones) {
    setenv("TZ", "UTC-3", 1);
    tzset();
    const Invitation tea{.when = DateTime(2021, 3, 5, 14, 7, 9, DateTime::Kind::Utc)};
    const std::string text = JsonConvert::SerializeObject(tea);
    EXPECT_EQ(text, R"({"n":3,"when":{"__type":"DateTime","iso":"2021-03-05T14:07:09Z"},"k":0})");
    // Three hours ahead of UTC, 14:07:09 becomes 17:07:09.
    EXPECT_EQ(JsonConvert::DeserializeObject<Invitation>(text).when, DateTime(2021, 3, 5, 17, 7, 9));
}

TEST_F(JsonConvertTest, InvalidTimesAreIgnoredAndLaterFieldsAreRead) {
    for (const std::string when : {"null", "7", "\"noon\"", "[1,2]", "{\"__type\":\"Tea\",\"iso\":\"x\"}"}) {
        const auto read = JsonConvert::DeserializeObject<Invitation>(
            R"({"unknown":{"a":[1]},"n":1.5 "when":)" + when + R"(,"k":7})");
        // A fraction in an int field gives 0, not the default of 3, whereas the invalid time below
        // keeps its default.
        EXPECT_EQ(read.n, 0);
        EXPECT_EQ(read.when, DateTime(2020, 1, 1)) << when;
        EXPECT_EQ(read.k, 7);
    }
}

TEST_F(JsonConvertTest, ReadsTimesInSeveralFormats) {
    setenv("TZ", "UTC-3", 1);
    tzset();
    const auto read = [](const std::string& iso) {
        return JsonConvert::DeserializeObject<Invitation>(R"({"when":{"__type":"DateTime","iso":")" + iso +
                                                          "\"}}")
            .when;
    };
    const DateTime tea(2021, 3, 5, 17, 7, 9);
    // All are the same moment: 15:07:09 less one hour and 10:37:09 plus three and a half are both
    // 14:07:09 UTC. Without a zone, the text is taken as local time.
    for (const std::string iso : {"2021-03-05T14:07:09Z", "2021-03-05T15:07:09+01:00",
                                  "2021-03-05T10:37:09-0330", "2021-03-05T17:07:09"})
        EXPECT_EQ(read(iso), tea) << iso;
    EXPECT_EQ(read("2021-03-05T14:07:09.125Z"), tea.AddSeconds(0.125));
    // A day that doesn't exist, an unknown zone letter, an incomplete offset and no time at all.
    for (const std::string iso :
         {"2021-02-30T00:00:00Z", "2021-03-05T14:07:09X", "2021-03-05T14:07:09+1", "noon"})
        EXPECT_THROW(read(iso), std::invalid_argument) << iso;
}

}
