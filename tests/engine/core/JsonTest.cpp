#include "tests/EngineTest.h"

#include "engine/core/Json.h"
#include "engine/core/Templates.h"
#include "engine/core/Vec2.h"
#include "tests/TestFolder.h"

namespace engine {

NAMED_ENUM(Mood, int, Calm = 0, Angry = 3)

struct Shot {
    FIELDS(Shot, void, key)
    int key = 16;
};

struct AimedShot : Shot {
    FIELDS(AimedShot, Shot, x, s, p, n)
    float x = 0.1f;
    std::string s = "é/\t";
    Vec2 p = {1.5f, -2};
    std::optional<std::string> n;
};

struct Message {
    FIELDS(Message, void, n, mood, when, k, names, counts)
    int n = 3;
    Mood mood = Mood::Calm;
    Vec2 when = {7, 8};
    int k = 0;
    std::vector<std::string> names = {"old"};
    std::map<int, std::string> counts;
};

class JsonTest : public testing::Test, protected LogCapture {
protected:
    TestFolder folder{std::map<std::string, std::string>{{"Empty", ""}}};
    Templates templates{folder.path};
    Settings settings{folder.path, templates};
};

TEST_F(JsonTest, WritesTheSameBytesOnAllPhones) {
    EXPECT_EQ(Json::Serialize(AimedShot()), R"({"x":0.1,"s":"\u00e9/\t","p":{"x":1.5,"y":-2},"key":16})");
    EXPECT_EQ(Json::Serialize(std::vector{1e7f, 1e6f, 16777216.0f, 123456789.0f, 1 / 3.0f, 1e-5f}),
              "[1E+07,1000000,16777216,123456792,0.333333343,1E-05]");
    EXPECT_EQ(Json::Serialize(1 / 3.0), "0.33333333333333331");
    EXPECT_EQ(Json::Serialize(std::map<int, std::string>{{1, "🍵\""}}), R"({1:"\ud83c\udf75\""})");
    EXPECT_EQ(Json::Serialize(std::vector{Mood::Angry}), "[3]");
    EXPECT_EQ(Json::Serialize(std::vector<std::optional<int>>{5, {}}), "[5,null]");
}

TEST_F(JsonTest, ReadsWhatItCan) {
    const auto message = Json::Deserialize<Message>(
        R"({"unknown":{"a":[1]},"n":1.5 "when":null,"k":7,,"mood":3,"names":["\ud83c\udf75\u00e9\n"],"counts":{1:"a"}} tail)");
    EXPECT_EQ(message.n, 0);
    EXPECT_EQ(message.when, (Vec2{7, 8}));
    EXPECT_EQ(message.k, 7);
    EXPECT_EQ(message.mood, Mood::Angry);
    EXPECT_EQ(message.names, std::vector<std::string>{"🍵é\n"});
    EXPECT_EQ(message.counts.at(1), "a");
    EXPECT_EQ(Json::Deserialize<Message>(R"({"n":"5","mood":true,"names":7})").n, 3);
    EXPECT_EQ(Json::Deserialize<Message>(R"({"names":[1,"a"]})").names, (std::vector<std::string>{"", "a"}));
    EXPECT_EQ(Json::Deserialize<Message>(R"({"mood":"Angry","counts":{"1":"a"}})").mood, Mood::Angry);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(JsonTest, RefusesWhatBreaksOff) {
    for (const std::string& text :
         {std::string(), std::string("{\"n\":"), std::string("[1,"), std::string("\"abc"),
          std::string("{\"n\"}"), std::string("{\"mood\":\"Hungry\"}"), std::string("\"\\u12\""),
          std::string(100000, '[')})
        EXPECT_THROW(Json::Deserialize<Message>(text), std::invalid_argument) << text.substr(0, 20);
}

}
