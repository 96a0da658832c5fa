#pragma once

#include "engine/core/Error.h"
#include "engine/core/List.h"
#include "engine/core/Object.h"

#include <source_location>

namespace game {

using namespace engine;

/// How one self-check case has ended.
struct TestStatus {
    enum class Outcome {
        Passed,
        Warning, ///< It asserted nothing.
        Failed,
        Error, ///< Something other than an assertion was thrown.
    };

    std::string className;
    std::string caseName;
    Outcome outcome = Outcome::Warning;
    std::string detail;
};

/// A suite of self-checks. An assertion that fails ends its case.
class TestCase : public virtual Object {
public:
    struct Case {
        std::string name;
        std::function<void()> run;
    };

    virtual std::string ClassName() const = 0;
    /// In the order in which they run.
    virtual List<Case> Cases() = 0;

    /// These run before and after every case.
    virtual void setup() {}
    virtual void tearDown() {}

    TestStatus Run(const Case& testCase);

protected:
    using Position = std::source_location;

    void assertTrue(bool condition, Position position = Position::current());
    void assertFalse(bool condition, Position position = Position::current());
    /// Compares by value, so that 96.0 equals 96.
    void assertEquals(double expected, double actual, Position position = Position::current());

private:
    void Assert(bool holds, const std::string& expected, const std::string& actual, Position position);

    bool _hasAsserted = false;
};

/// An entry of a suite's `Cases`, named after its method.
#define SELF_CHECK(method)                                                                                             \
    Case {                                                                                                             \
        #method, [this] { method(); }                                                                                  \
    }

/// Runs suites in the order in which they were added.
class TestRunner {
public:
    void Add(const Ref<TestCase>& suite) { _suites.Add(suite); }

    /// Prints a line for each case and one for the whole. True when all have passed.
    bool Run();

private:
    List<Ref<TestCase>> _suites;
};

} // namespace game
