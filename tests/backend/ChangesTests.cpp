/*
 * Checks that one change can be undone after others have been built on it. Each case takes the
 * changes from before to after, undoes them in the later state and compares what is left.
 */
#include "backend/storage/Changes.h"

#include <gtest/gtest.h>

using backend::Json;

namespace {

TEST(Changes, AreTakenBackFromUnderLaterOnes) {
    struct Case {
        const char* before;
        const char* after;
        const char* later;
        const char* undone;
    };
    // Numbers give back the difference: 50 to 20 took 30, so 25 becomes 55. Lists lose what was
    // added and regain at their end what was removed. A text replaced since then stays, and so
    // does the later time in the last case.
    const Case cases[] = {
        {"50", "20", "25", "55"},
        {R"("one")", R"("one,two")", R"("one,two,three")", R"("one,three")"},
        {R"("")", R"("two")", R"("two,three")", R"("three")"},
        {R"("old")", R"("new")", R"("newest")", R"("newest")"},
        {R"(["a","b"])", R"(["b","c"])", R"(["c","d"])", R"(["d","a"])"},
        {"false", "true", "true", "false"},
        {"null", R"({"id":1})", R"({"id":1})", "null"},
        {R"({"hall":{"level":1}})", R"({"hall":{"level":2}})", "{}", "{}"},
        {"null", "5", "7", "2"},
        {"null", R"({"id":"warp","count":5,"won":["a"],"at":1766000000})",
         R"({"id":"warp","count":7,"won":["a","b"],"at":1766000060})",
         R"({"id":"warp","count":2,"won":["b"],"at":1766000060})"},
    };
    for (const auto& [before, after, later, undone] : cases) {
        const auto stateOf = [](const char* value) { return Json::MakeObject({{"value", Json::Parse(value)}}); };
        Json state = stateOf(later);
        backend::Undo(backend::ChangesBetween(stateOf(before), stateOf(after)), state);
        EXPECT_EQ(state["value"].ToString(), undone) << before << " " << after << " " << later;
    }
}

} // namespace
