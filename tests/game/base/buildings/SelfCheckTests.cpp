/*
 * Runs the two building suites as a whole and reads what they print. They must pass with the real
 * rules and fail, with exact messages, once a wrapper puts in rules that are wrong on purpose,
 * which shows that the suites can notice a fault. A third, tiny suite pins how the runner reports
 * cases that throw or assert nothing.
 */
#include "game/base/buildings/selfcheck/BuildingsUnitTests.h"
#include "game/base/buildings/selfcheck/RoomsUnitTests.h"

#include <gmock/gmock.h>

namespace game {
namespace {

using testing::EndsWith;
using testing::HasSubstr;

std::string PrintedBy(const std::function<void()>& run) {
    testing::internal::CaptureStdout();
    run();
    return testing::internal::GetCapturedStdout();
}

std::string ReportOfFailing(const Ref<TestCase>& suite) {
    TestRunner runner;
    runner.Add(suite);
    // The expectation runs while stdout is captured, so if the suite passes after all, the failure
    // message lands in the returned report.
    return PrintedBy([&] { EXPECT_FALSE(runner.Run()); });
}

/// Rules that keep their workers and produce too much.
class BrokenRules : public BuildingsController {
public:
    explicit BrokenRules(const BuildingsController& rules) : BuildingsController(rules) {}

    void FreeWorker(const std::string&) override {}
    int ProduceResources(const std::string& id) override { return 2 * BuildingsController::ProduceResources(id); }
};

template <class Suite>
class WithBrokenRules : public Suite {
public:
    void setup() override {
        // The suite's own setup must run first, because it makes the controller that the next line
        // copies.
        Suite::setup();
        this->controller = New<BrokenRules>(*this->controller);
    }
};

class SloppySuite : public TestCase {
public:
    std::string ClassName() const override { return "Sloppy"; }
    List<Case> Cases() override {
        return {{"testIdle", [] {}}, {"testThrows", [] { throw Error("oops"); }}};
    }
};

TEST(BuildingSelfChecks, BothSuitesPass) {
    // The leading line break makes the total a line of its own, and EndsWith makes it the last.
    EXPECT_THAT(PrintedBy(buildings::test::DoTests::main), EndsWith("\n56 of 56 cases passed\n"));
    EXPECT_THAT(PrintedBy(buildings::rooms::test::DoTests::main), EndsWith("\n5 of 5 cases passed\n"));
}

TEST(BuildingSelfChecks, BrokenRulesFailThem) {
    const std::string report = ReportOfFailing(New<WithBrokenRules<buildings::test::UnitTests>>());
    EXPECT_THAT(report, HasSubstr("testWorkerRequiredForCreate: FAILED: expected 1 but was 0 (WorkerCases.cpp:"));
    EXPECT_THAT(report, HasSubstr("testClear: passed"));
    EXPECT_THAT(ReportOfFailing(New<WithBrokenRules<buildings::rooms::test::UnitTests>>()),
                HasSubstr("testProductionWithOneWorker: FAILED: expected 66 but was 72"));
}

TEST(BuildingSelfChecks, ACaseThatThrowsOrAssertsNothingDoesNotPass) {
    EXPECT_EQ(ReportOfFailing(New<SloppySuite>()),
              "Sloppy.testIdle: WARNING: it asserts nothing\nSloppy.testThrows: ERROR: oops\n0 of 2 cases passed\n");
}

} // namespace
} // namespace game
