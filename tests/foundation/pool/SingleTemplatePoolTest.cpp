/*
 * Checks a pool that hands out copies of one template and treats a copy as free while its object
 * is inactive. Get doesn't mark a copy as taken, so the caller has to activate it before the next
 * call.
 */
#include "foundation/pool/SingleTemplatePool.h"

#include "tests/EngineTest.h"
#include "tests/TestFolder.h"

#include "engine/core/Templates.h"

namespace GameFlow {

class CupPool : public SingleTemplatePool<engine::Sprite> {
    FIELDS(CupPool, Component, parent, templateObject)
};
COMPONENT(CupPool)

TEST(SingleTemplatePool, ReusesInactiveCopiesBeforeItCreatesMore) {
    // The template is inactive, so a new copy is still free: the second Get below returns the
    // first copy again.
    const engine::TestFolder folder(std::map<std::string, std::string>{{"Cup", "active: false\nSprite:"}});
    engine::Templates templates(folder.path);
    engine::Loop loop;
    SceneObject& shelf = loop.GetScene().GetRoot().AddChild("Shelf");
    auto& pool = shelf.Add<CupPool>();
    pool.parent = shelf;
    static_cast<engine::AnyTemplate&>(pool.templateObject) = templates.Find("Cup");

    engine::Sprite& first = pool.Get();
    EXPECT_EQ(&pool.Get(), &first);
    first.GetOwner().SetActive(true);
    engine::Sprite& second = pool.Get();
    EXPECT_NE(&second, &first);
    EXPECT_EQ(second.GetOwner().GetParent(), &shelf);
    second.GetOwner().SetActive(true);
    first.GetOwner().SetActive(false);
    EXPECT_EQ(&pool.Get(), &first);
}

}
