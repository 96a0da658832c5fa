/*
 * Checks text from its tagged source to the vertices that draw it. ParseRichText turns tags into a
 * look for each character, TextBlock measures and lays out those characters in a box, and DrawText
 * adds the visible glyphs to a DrawList. The layout tests lean on Measure and LayOut agreeing: a
 * room that one asks for must satisfy the other.
 */
#include "engine/render/flat/DrawList.h"
#include "engine/render/text/TextBlock.h"
#include "engine/render/text/TextPainter.h"

namespace engine {
namespace {

// Builds a block in one expression, so that a test can also measure a second text merely to learn
// a width.
TextBlock Block(std::string_view text, TextFormat format = {}) {
    TextBlock block;
    block.SetText(text);
    block.SetFormat(format);
    return block;
}

TEST(RichText, HidesItsTagsAndShowsEverythingElse) {
    // A stray closing tag vanishes, but an unknown tag or one with a bad value is shown as typed.
    // In the last case the lead byte C3 lacks its successor and becomes one U+FFFD without
    // swallowing the z; the cut-off pair E2 82 also becomes just one.
    const std::pair<std::string_view, std::string_view> cases[] = {
        {"<b>a</b><i>ñ<br>€", "añ\n€"},   {"</color></size>a", "a"},
        {"1 < 2 <b>> 0", "1 < 2 > 0"},    {"<color=#12>a<wave>", "<color=#12>a<wave>"},
        {"<size=big>a<", "<size=big>a<"}, {"a\xC3z\xFF\xE2\x82", "a\uFFFDz\uFFFD\uFFFD"},
    };
    for (const auto& [text, shown] : cases) {
        EXPECT_EQ(PlainTextOf(ParseRichText(text)), shown) << text;
    }
}

TEST(RichText, NestsColoursAndSizes) {
    const auto characters =
        ParseRichText(R"(<color=#F00>a<color=#00FF0000><size=0.5em>b</color>c<sprite="gems" index=0>)");
    ASSERT_EQ(characters.size(), 4u);
    EXPECT_EQ(characters[0].look.color, (Color{1, 0, 0, 1}));
    EXPECT_EQ(characters[1].look.color, (Color{0, 1, 0, 0}));
    EXPECT_EQ(characters[2].look.color, (Color{1, 0, 0, 1}));
    EXPECT_EQ(characters[2].look.scale, 0.5f);
    EXPECT_EQ(characters[3].sprite, "gems");
}

TEST(TextBlock, WrapsAtBlanksAndFitsTheRoomThatItAsksFor) {
    TextBlock block = Block("Ferris wheel tickets");
    const Vec2 oneLine = block.Measure();
    EXPECT_EQ(block.LayOut(oneLine).lineCount, 1);

    // Five units too few push the last word down. The width then equals that of "Ferris wheel"
    // alone, so the blank at the break is not counted.
    const Vec2 wrapped = block.Measure(oneLine.x - 5);
    EXPECT_FLOAT_EQ(wrapped.x, Block("Ferris wheel").Measure().x);
    EXPECT_FLOAT_EQ(wrapped.y, 2 * oneLine.y);
    EXPECT_FALSE(block.LayOut(wrapped).isClipped);
    EXPECT_TRUE(block.LayOut({wrapped.x, oneLine.y}).isClipped);
    // The height is ample here; a layout also counts as clipped when a word is wider than the box.
    EXPECT_TRUE(block.LayOut({60, 1000}).isClipped) << "a word had to be split";
}

TEST(TextBlock, LeavesNoWordAloneOnTheLastLine) {
    const auto lastLineOf = [](std::string_view text, std::string_view widest) {
        TextBlock block = Block(text);
        // The room is as wide as the text without its last word, so plain wrapping would leave
        // that word alone. Measure has to allow for the word that moves down to join it, or the
        // layout would be clipped.
        const Vec2 room = block.Measure(Block(widest).Measure().x);
        const TextLayout& layout = block.LayOut(room);
        EXPECT_FALSE(layout.isClipped) << text;
        std::string line;
        for (const PlacedGlyph& glyph : layout.glyphs) {
            // Glyphs of one line share a pen height, so those level with the last glyph make up
            // the last line. The cast to char limits this helper to ASCII texts.
            if (glyph.pen.y == layout.glyphs.back().pen.y) {
                line += char(block.Characters()[glyph.character].code);
            }
        }
        return line;
    };
    EXPECT_EQ(lastLineOf("A bus is passing by. Wave it in!", "A bus is passing by. Wave it"), "it in!");
    EXPECT_EQ(lastLineOf("The park is open 10 hours without you", "The park is open 10 hours without"), "without you");
    EXPECT_EQ(lastLineOf("Take it easy\nNow", "Take it easy"), "Now") << "the text has its own lines";
    // Both words together are wider than the room, so the last one has to stay alone.
    EXPECT_EQ(lastLineOf("Wonderful rollercoasters", "rollercoasters"), "rollercoasters") << "there is no room";
}

TEST(TextBlock, ShrinksNoFurtherThanItMustOrMay) {
    TextBlock block = Block("Rollercoaster", {.size = 60, .minSize = 20});
    const Vec2 full = block.Measure();
    EXPECT_EQ(block.LayOut(full).size, 60);
    // Half the width calls for half the size, 60 / 2 = 30, and the height of 500 sets no limit. A
    // sixth would call for 10, below minSize, so the size stops at 20 and the text is clipped.
    EXPECT_NEAR(block.LayOut({full.x / 2, 500}).size, 30, 0.5);
    EXPECT_FALSE(block.LayOut({full.x / 2, 500}).isClipped);
    EXPECT_EQ(block.LayOut({full.x / 6, 20}).size, 20);
    EXPECT_TRUE(block.LayOut({full.x / 6, 20}).isClipped);
}

TEST(TextBlock, AlignsInItsBox) {
    const Rect bounds = Block("Open", {.alignment = {1, 1}}).LayOut({400, 300}).bounds;
    EXPECT_FLOAT_EQ(bounds.Max().x, 400);
    EXPECT_FLOAT_EQ(bounds.Max().y, 300);
}

TEST(TextBlock, FindsLettersThatTheRoundedFaceLacks) {
    for (const ShapedGlyph& glyph : Fonts::Shape(U"añЖ★∞")) {
        // Index 0 is the glyph that a font shows for a missing character.
        EXPECT_NE(glyph.id.index, 0u);
    }
}

TEST(TextPainter, DrawsAJoinedEmojiOnceInItsOwnColours) {
    TextBlock block = Block("Zo👩‍❤️‍👨❤️1️⃣<color=#F00>🎡");
    DrawList list;
    list.Begin({100, 100});
    list.SetTransform(Mat4(1));
    DrawText(list, block, {-500, -50, 1000, 100}, {.outline = 0.1f}, {});

    constexpr size_t Letters = 2;
    constexpr size_t Emoji = 4;
    // A quad has four vertices. The two letters are drawn twice, for outline and face, and the
    // four emoji once: 4 * (2 * 2 + 4) = 32. An emoji split at its joiners would add more.
    ASSERT_EQ(list.Vertices().size(), 4 * (2 * Letters + Emoji));
    // The last quad is the wheel, which stays white in spite of the red tag, so its picture is not
    // tinted.
    EXPECT_EQ(list.Vertices().back().color, (std::array<uint8_t, 4>{255, 255, 255, 255}));
}

TEST(TextPainter, DrawsOnlyTheVisibleCharactersInOneBatch) {
    TextBlock block = Block("<b>Hi there");
    DrawList list;
    list.Begin({100, 100});
    list.SetTransform(Mat4(1));
    DrawText(list, block, {-500, -50, 1000, 100}, {.outline = 0.1f, .visibleCharacters = 4}, {});

    // Four visible characters are H, i, the blank and t. The blank uses up one of the four but
    // draws nothing, and the tag is not counted.
    constexpr size_t Letters = 3;
    constexpr size_t Coats = 2;
    EXPECT_EQ(list.Vertices().size(), 4 * Letters * Coats);
    EXPECT_EQ(list.Batches().size(), 1u);
}

} // namespace
} // namespace engine
