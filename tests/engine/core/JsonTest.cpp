/*
 * Pins down the exact text that Json writes and how forgiving it is when reading. Members that are
 * unknown or of the wrong kind are skipped without an error, numbers that don't fit become zero,
 * and text that breaks off throws. The records below start with unusual values, so a test can tell
 * a field that kept its value from one that was reset. Comparing serialized text checks many
 * fields at once.
 */
#include "tests/EngineTest.h"

#include "engine/animation/Curve.h"
#include "engine/core/Dictionary.h"
#include "engine/core/Json.h"
#include "engine/core/Templates.h"
#include "engine/core/Vec2.h"
#include "tests/TestFolder.h"

namespace engine {

// The gap between the values shows that the number is written, not the position in the list.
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
    FIELDS(Message, void, n, mood, when, k, names, counts, x, big, letter, any, title)
    int n = 3;
    Mood mood = Mood::Calm;
    Vec2 when = {7, 8};
    int k = 0;
    std::vector<std::string> names = {"old"};
    std::map<int, std::string> counts;
    float x = 0.5f;
    std::uint64_t big = 1;
    char letter = 'a';
    Yaml any;
    std::optional<std::string> title = "Tea";
};

/// A message with a record whose field differs from the default of the record's class.
struct Volley {
    FIELDS(Volley, void, shot)
    Shot shot = {20};
};

class JsonTest : public testing::Test, protected LogCapture {
protected:
    // The order of these members matters: each is constructed from the ones before it.
    TestFolder folder{std::map<std::string, std::string>{{"Empty", ""}}};
    Templates templates{folder.path};
    Settings settings{folder.path, templates};
};

TEST_F(JsonTest, TheTextIsTheSameOnAllDevices) {
    // The fields of the derived class come before those of its base, so "key" is last. The empty
    // optional `n` is left out, whereas in a list it is written as null to keep the places of the
    // others.
    EXPECT_EQ(Json::Serialize(AimedShot()), R"({"x":0.1,"s":"\u00e9/\t","p":{"x":1.5,"y":-2},"key":16})");
    // A float can't hold 123456789; the nearest one is 123456792. Nine digits are enough to read
    // any float back unchanged.
    EXPECT_EQ(Json::Serialize(std::vector{1e7f, 1e6f, 16777216.0f, 123456789.0f, 1 / 3.0f, 1e-5f}),
              "[1E+07,1000000,16777216,123456792,0.333333343,1E-05]");
    EXPECT_EQ(Json::Serialize(1 / 3.0), "0.33333333333333331");
    // The cup lies beyond 16 bits and needs two escapes. Keys are written as strings even if they
    // are numbers.
    EXPECT_EQ(Json::Serialize(std::map<int, std::string>{{1, "🍵\""}}), R"({1:"\ud83c\udf75\""})");
    EXPECT_EQ(Json::Serialize(std::vector{Mood::Angry}), "[3]");
    EXPECT_EQ(Json::Serialize(std::vector<std::optional<int>>{5, {}}), "[5,null]");
}

TEST_F(JsonTest, UnknownAndWrongMembersAreSkipped) {
    // Besides wrong values, the text has a missing comma, a doubled comma, a key without quotes
    // and something behind the end; none of these stops the reading.
    const auto message = Json::Deserialize<Message>(
        R"({"unknown":{"a":[1]},"n":1.5 "when":null,"k":7,,"mood":3,"names":["\ud83c\udf75\u00e9\n"],"counts":{1:"a"}} tail)");
    // 1.5 is a number but no int, so the field becomes 0. A string, as in "5" below, is of the
    // wrong kind and leaves the 3.
    EXPECT_EQ(message.n, 0);
    EXPECT_EQ(message.when, (Vec2{7, 8}));
    EXPECT_EQ(message.k, 7);
    EXPECT_EQ(message.mood, Mood::Angry);
    EXPECT_EQ(message.names, std::vector<std::string>{"🍵é\n"});
    EXPECT_EQ(message.counts.at(1), "a");
    EXPECT_EQ(Json::Deserialize<Message>(R"({"n":"5","mood":true,"names":7})").n, 3);
    // A wrong element becomes an empty string and keeps its place, while a wrong value for the
    // whole list leaves the old list.
    EXPECT_EQ(Json::Deserialize<Message>(R"({"names":[1,"a"]})").names, (std::vector<std::string>{"", "a"}));
    EXPECT_EQ(Json::Deserialize<Message>(R"({"mood":"Angry","counts":{"1":"a"}})").mood, Mood::Angry);
    EXPECT_EQ(errors, Lines{});
}

// The field of the wrong member keeps its value, and the members behind it are still read.
TEST_F(JsonTest, AWrongMemberDoesNotChangeTheOthers) {
    // The expected text is a default message with only `k` changed; the 5 is the length of "k":0
    // with its quotes.
    const std::string asBefore =
        Json::Serialize(Message{}).replace(Json::Serialize(Message{}).find("\"k\":0"), 5, "\"k\":7");
    // Each broken member stands before "k":7, so the result is right only if the reader finds its
    // way back to the next member.
    for (const std::string member :
         {R"("when":7)",       R"("when":[5,6])", R"("when":{"x"})",    R"("when":{"x" 5})", R"("n":)",
          R"("n":,)",          R"("n":"5")",      R"("n":NaN)",         R"("n":true)",       R"("x":nan)",
          R"("x":Infinity)",   R"("names":7)",    R"("names":{"a":1})", R"("counts":[1])",   R"("title":5)",
          R"("title":null)",   R"("title":{})",   R"("letter":5)",      R"("letter":"tea")", R"("mood":[3])",
          R"({"unknown":[}])", R"(:,])"})
        EXPECT_EQ(Json::Serialize(Json::Deserialize<Message>("{" + member + ",\"k\":7}")), asBefore)
            << member;
    EXPECT_EQ(Json::Deserialize<Message>(R"({"n"})").n, 3);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(JsonTest, ARecordInAMessageIsNew) {
    // An object in the text starts from the defaults of its class, 16, and not from the 20 that
    // Volley sets. A 7 is no record, so there the 20 stays.
    EXPECT_EQ(Json::Deserialize<Volley>(R"({"shot":{}})").shot.key, 16);
    EXPECT_EQ(Json::Deserialize<Volley>(R"({"shot":7})").shot.key, 20);
}

TEST_F(JsonTest, NumbersThatDoNotFitAreZero) {
    // Whole numbers aren't clamped or wrapped, and even 1e3 is 0 for an int because of its
    // notation.
    for (const std::string number :
         {"5000000000", "-5000000000", "99999999999999999999999", "1.5", "1e3", "-"})
        EXPECT_EQ(Json::Deserialize<Message>("{\"n\":" + number + "}").n, 0) << number;
    // What starts like a number counts as one and gives 0, even -Infinity, whereas Infinity
    // without a sign leaves the field as it was.
    for (const std::string number : {"1e999", "-1e300", "12abc", "-Infinity"})
        EXPECT_EQ(Json::Deserialize<Message>("{\"x\":" + number + "}").x, 0) << number;
    // The -1 shows that nothing is wrapped, which would give 255.
    EXPECT_EQ(Json::Deserialize<std::vector<std::uint8_t>>("[255,256,-1]"),
              (std::vector<std::uint8_t>{255, 0, 0}));
    EXPECT_EQ(Json::Deserialize<int>("-2147483648"), std::numeric_limits<int>::min());

    // A double has only 53 bits for the digits, so this value survives only if it is read and
    // written as an integer.
    const std::uint64_t largest = std::numeric_limits<std::uint64_t>::max();
    EXPECT_EQ(Json::Serialize(largest), "18446744073709551615");
    EXPECT_EQ(Json::Deserialize<std::uint64_t>("18446744073709551615"), largest);
    const float infinity = std::numeric_limits<float>::infinity();
    EXPECT_EQ(Json::Serialize(std::vector{std::nanf(""), infinity, -infinity}), "[NaN,Infinity,-Infinity]");
}

TEST_F(JsonTest, AFieldOfTypeYamlKeepsValuesOfAnyKind) {
    // The first escape is half of a pair, and the second isn't its other half. Both must come back
    // unchanged, as must the order of the keys and the difference between 1 and 2.5.
    const std::string text = R"({"b":[1,2.5,"x\ud888\u1234",true,null],"a":{"__type":"Tea"}})";
    const auto message = Json::Deserialize<Message>("{\"any\":" + text + "}");
    EXPECT_EQ(Json::Serialize(message.any), text);

    // The type can be chosen later, item by item, and the same rules apply then: 5000000000
    // doesn't fit an int and becomes 0.
    const auto items = Json::Deserialize<std::vector<Yaml>>("[1,2.5,\"x\",true,null,5000000000]");
    EXPECT_EQ(Json::Deserialize<int>(items[0]), 1);
    EXPECT_EQ(Json::Deserialize<float>(items[1]), 2.5f);
    EXPECT_EQ(Json::Deserialize<std::string>(items[2]), "x");
    EXPECT_TRUE(Json::Deserialize<bool>(items[3]));
    EXPECT_EQ(items[4].kind, Yaml::Kind::Nothing);
    EXPECT_EQ(Json::Deserialize<int>(items[5]), 0);
}

TEST_F(JsonTest, ADictionaryKeepsTheOrderOfItsEntries) {
    Dictionary<std::string, int> prices;
    prices["tea"] = 3;
    prices["biscuit"] = 2;
    prices["tea"] = 4;
    EXPECT_EQ(Json::Serialize(prices), R"({"tea":4,"biscuit":2})");
    // A repeated key keeps its first place but takes the last value.
    EXPECT_EQ(Json::Serialize(Json::Deserialize<Dictionary<std::string, int>>(R"({"z":1,"a":2,"z":3})")),
              R"({"z":3,"a":2})");
}

TEST_F(JsonTest, ACurveIsWrittenWithAllFieldsOfItsPoints) {
    // The points are given as time, value, the two tangents, the two weights and the mode, but the
    // text has time and value at the end.
    const Curve curve{{0, 0, 0, 1}, {1, 2, 0.5f, 0, 0.25f, 0, 1}};
    const std::string text =
        R"({"__type":"AnimationCurve","keys":[)"
        R"({"inTangent":0,"outTangent":1,"inWeight":0,"outWeight":0,"weightedMode":0,"time":0,"value":0},)"
        R"({"inTangent":0.5,"outTangent":0,"inWeight":0.25,"outWeight":0,"weightedMode":1,"time":1,"value":2}]})";
    EXPECT_EQ(Json::Serialize(curve), text);
    EXPECT_EQ(Json::Serialize(Json::Deserialize<Curve>(text)), text);
}

TEST_F(JsonTest, AnIncompleteTextThrows) {
    // Unlike a wrong member, these can't be skipped: the text ends too early, an escape is too
    // short, or an enum has an unknown name. The 100000 brackets must end in an exception too, and
    // not exhaust the stack.
    for (const std::string& text :
         {std::string(), std::string("{\"n\":"), std::string("[1,"), std::string("\"abc"),
          std::string("{\"mood\":\"Hungry\"}"), std::string("\"\\u12\""), std::string(100000, '[')})
        EXPECT_THROW(Json::Deserialize<Message>(text), std::invalid_argument) << text.substr(0, 20);
}

}
