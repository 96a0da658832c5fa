/*
 * Runs the cases of each added suite in turn, collects a status for each, then prints a line per
 * case and a total. A failing assertion throws to leave its case, and TestCase::Run turns the
 * exception into an outcome, so the cases after it still run. A case that returns without
 * asserting gets a warning, which counts against the overall result.
 */
#include "game/base/buildings/selfcheck/TestRunner.h"

#include <filesystem>

namespace game {

namespace {

using Outcome = TestStatus::Outcome;

// Its own type lets TestCase::Run tell a check that did not hold from other exceptions, which it
// reports as errors.
class FailedAssertion : public Error {
public:
    using Error::Error;
};

std::string Described(const TestStatus& status) {
    switch (status.outcome) {
    case Outcome::Passed:
        return "passed";
    case Outcome::Warning:
        return "WARNING: it asserts nothing";
    case Outcome::Failed:
        return "FAILED: " + status.detail;
    case Outcome::Error:
        break;
    }
    return "ERROR: " + status.detail;
}

} // namespace

TestStatus TestCase::Run(const Case& testCase) {
    TestStatus status{ClassName(), testCase.name};
    // One suite object serves all its cases, so the flag left by the case before has to be
    // cleared.
    _hasAsserted = false;
    try {
        setup();
        testCase.run();
        status.outcome = _hasAsserted ? Outcome::Passed : Outcome::Warning;
    } catch (const FailedAssertion& failure) {
        status.outcome = Outcome::Failed;
        status.detail = failure.what();
    } catch (const std::exception& error) {
        status.outcome = Outcome::Error;
        status.detail = error.what();
    }
    tearDown();
    return status;
}

void TestCase::assertTrue(bool condition, Position position) {
    // The texts can be fixed: they matter only when the check fails, and then the actual value is
    // the opposite one.
    Assert(condition, "true", "false", position);
}

void TestCase::assertFalse(bool condition, Position position) {
    Assert(!condition, "false", "true", position);
}

void TestCase::assertEquals(double expected, double actual, Position position) {
    Assert(expected == actual, fmt::format("{}", expected), fmt::format("{}", actual), position);
}

void TestCase::Assert(bool holds, const std::string& expected, const std::string& actual, Position position) {
    _hasAsserted = true;
    if (!holds) {
        const std::string file = std::filesystem::path(position.file_name()).filename();
        throw FailedAssertion("expected {} but was {} ({}:{})", expected, actual, file, position.line());
    }
}

bool TestRunner::Run() {
    List<TestStatus> results;
    for (const Ref<TestCase>& suite : _suites) {
        for (const TestCase::Case& testCase : suite->Cases()) {
            results.Add(suite->Run(testCase));
        }
    }
    for (const TestStatus& status : results) {
        fmt::print("{}.{}: {}\n", status.className, status.caseName, Described(status));
    }
    const int passed = results.CountIf([](const TestStatus& status) { return status.outcome == Outcome::Passed; });
    fmt::print("{} of {} cases passed\n", passed, results.Count());
    // Without any cases this compares 0 with 0 and gives true.
    return passed == results.Count();
}

} // namespace game
