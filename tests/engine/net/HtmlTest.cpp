/*
 * Checks that Html::FindText follows a path of elements to a text, and finds nothing in broken
 * markup.
 */
#include "engine/net/Html.h"

#include <gtest/gtest.h>

namespace engine {

TEST(Html, ATextIsFoundByThePathOfItsElement) {
    const std::string page = R"(<!DOCTYPE html><html><body><p>First<br>line</p>
        <div class='box row'><b>1</b><span>no</span></div>
        <DIV class="row"><img src="a.png"><span>Version <b>1.2</b>.3</span></DIV><div></body></html>)";
    // The number counts siblings of any tag: after the p the first div is 2, and after the b its
    // span is 2.
    EXPECT_EQ(Html::FindText(page, {{2, "div", "row"}, {2, "span"}}), "no");
    EXPECT_EQ(Html::FindText(page, {{3, "div", "row"}, {2, "span"}}), "Version 1.2.3");
    EXPECT_EQ(Html::FindText(page, {{3, "div", "box"}, {2, "span"}}), std::nullopt);
    EXPECT_EQ(Html::FindText(page, {{1, "p"}}), "Firstline");
    for (const char* broken : {"", "<", "<div", "</div></div>", "<div class=", "<div class=><"})
        EXPECT_FALSE(Html::FindText(broken, {{1, "span"}})) << broken;
}

}
