/*
 * These tests compare two components field by field, carry the difference over to one of them, and
 * check containers that hold a value together with its type. DiffFields gives the marked fields
 * whose values differ, and ApplyValue writes such a field into another component. In the typed
 * containers, reading or writing with the wrong type has no effect beyond a default result.
 */
#include "unused/reflection/JSONSerializedValue.h"
#include "unused/reflection/SerializedValue.h"
#include "unused/reflection/SerializeUtility.h"

#include "tests/EngineTest.h"
#include "tests/TestFolder.h"

#include "engine/core/Templates.h"

namespace GameFlow {

class Teapot : public Component {
    FIELDS(Teapot, Component, cups, spout, name)

public:
    int cups = 4;
    Vec2 spout;
    std::optional<std::string> name;
};
COMPONENT(Teapot)

struct Painted {};
// Marking happens in a static initializer, so no test has to do it. Leaving out cups lets the
// first test see that unmarked fields are skipped.
static const bool isMarked = SerializeUtility::Mark<Painted>(Type::Of<Teapot>(), {"spout", "name"});

class SerializationTest : public engine::EngineTest {
protected:
    // The order of these members matters: templates needs the folder's path, and settings needs
    // both.
    engine::TestFolder folder{std::map<std::string, std::string>{{"Empty", ""}}};
    engine::Templates templates{folder.path};
    engine::Settings settings{folder.path, templates};
};

TEST_F(SerializationTest, AComponentCanBeMadeLikeAnother) {
    Teapot& old = root.Add<Teapot>();
    Teapot& changed = root.AddChild("New").Add<Teapot>();
    EXPECT_TRUE(SerializeUtility::DiffFields<Painted>(old, changed).empty());
    changed.cups = 6;
    changed.spout = {1, 2};
    changed.name = "Brown Betty";
    const auto difference = SerializeUtility::DiffFields<Painted>(old, changed);
    // Three fields were changed, but cups isn't marked, so two remain.
    EXPECT_EQ(difference.size(), 2u);
    for (const SerializedField& field : difference)
        field.ApplyValue(old);
    EXPECT_EQ(old.name, "Brown Betty");
    EXPECT_EQ(old.cups, 4) << "cups isn't marked";
    EXPECT_TRUE(SerializeUtility::DiffFields<Painted>(old, changed).empty());
    // A JSON text can't become an int, so cups keeps its 4.
    SerializedField{"cups", "\"many\""}.ApplyValue(old);
    EXPECT_EQ(old.cups, 4);
}

TEST_F(SerializationTest, AValueKeepsItsType) {
    JSONSerializedValue any;
    any.SetValue(std::vector{1, 2});
    const auto read = Json::Deserialize<JSONSerializedValue>(Json::Serialize(any));
    EXPECT_EQ(read.GetValue<std::vector<int>>(), (std::vector{1, 2}));
    EXPECT_EQ(read.GetValue<int>(), 0);

    SerializedValue speed(1.5f, "speed");
    // An int isn't converted to the container's float; 1.5 stays.
    speed.SetValue(7);
    EXPECT_EQ(speed.GetValue<float>(), 1.5f);
    EXPECT_EQ(speed.GetValue<int>(), 0);
    EXPECT_EQ(speed.parameterType, SerializedType::Float);

    SerializedValue lives(SerializedType::Integer, "lives");
    lives.SetValue(7);
    EXPECT_EQ(lives.GetValue<int>(), 7);
    // Only after this change of type does the container accept a text.
    lives.SetParameterType<std::string>();
    lives.SetValue(std::string("nine"));
    EXPECT_EQ(lives.GetValue<std::string>(), "nine");
}

}
