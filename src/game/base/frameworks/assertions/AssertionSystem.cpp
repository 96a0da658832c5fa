/*
 * Evaluates the game's expectations and reports the surprising ones to analytics without
 * interrupting the caller. The overloads reduce their arguments to a condition and two texts, and
 * all end in Check, which decides from the mode whether to report. The value returned is the
 * condition itself, so the mode affects reporting and never the answer.
 */
#include "game/base/frameworks/assertions/AssertionSystem.h"

#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {

namespace {

// Null is handled first because typeid on a dereferenced null pointer throws. For a real object
// the text is its dynamic class name.
std::string TextOf(const Object* object) {
    return object ? ClassName(typeid(*object)) : "null";
}

/// What a check expects, which a check that reports on a true condition turns round.
std::string Expecting(const std::string& text, EErrorMode mode) {
    return mode == EErrorMode::OnTrue ? "Not " + text : text;
}

} // namespace

DESCRIBE(AssertionSystemSettings) {
    FIELDS(ShowPopupOnError, SendAnalyticOnError);
}

// Analytics may be absent, so Check tests the provider before using it; the settings are used
// without such a test and must be bound.
DESCRIBE(AssertionSystem) {
    INJECT(_settings);
    INJECT_OPTIONAL(_analyticsProvider);
}

// Pointers are compared, not contents. Two distinct objects of one class therefore fail the check,
// and the report shows the same class name on both sides.
bool AssertionSystem::IsEqual(const Object* expected, const Object* received, const std::string& message,
                              EErrorMode mode) {
    return Check(expected == received, mode, message, Expecting(TextOf(expected), mode), TextOf(received));
}

bool AssertionSystem::IsEqual(int expected, int received, const std::string& message, EErrorMode mode) {
    // Whole numbers have one decimal text each, so comparing the texts gives the same answer as
    // comparing the numbers, and the texts serve the report too.
    return IsEqual(std::to_string(expected), std::to_string(received), message, mode);
}

bool AssertionSystem::IsEqual(float expected, float received, const std::string& message, EErrorMode mode) {
    // Nearly equal values pass, so a small rounding difference is not taken for a mismatch.
    return Check(Approximately(expected, received), mode, message, Expecting(ToText(expected), mode), ToText(received));
}

bool AssertionSystem::IsEqual(const std::string& expected, const std::string& received, const std::string& message,
                              EErrorMode mode) {
    return Check(expected == received, mode, message, Expecting(expected, mode), received);
}

bool AssertionSystem::IsNotEqual(const Object* expected, const Object* received, const std::string& message,
                                 EErrorMode mode) {
    // With a null expected object and OnTrue, a report means that something other than null
    // arrived. The expectation is then plain "null" instead of a doubled negation.
    const bool expectsNull = !expected && mode == EErrorMode::OnTrue;
    const std::string expectation = expectsNull ? "null" : Expecting("Not " + TextOf(expected), mode);
    return Check(expected != received, mode, message, expectation, TextOf(received));
}

bool AssertionSystem::IsNotEqual(int expected, int received, const std::string& message, EErrorMode mode) {
    return IsNotEqual(std::to_string(expected), std::to_string(received), message, mode);
}

bool AssertionSystem::IsNotEqual(float expected, float received, const std::string& message, EErrorMode mode) {
    const std::string expectation = "NOT " + Expecting(ToText(expected), mode);
    return Check(!Approximately(expected, received), mode, message, expectation, ToText(received));
}

bool AssertionSystem::IsNotEqual(const std::string& expected, const std::string& received, const std::string& message,
                                 EErrorMode mode) {
    return Check(expected != received, mode, message, Expecting(expected, mode), received);
}

bool AssertionSystem::IsTrue(bool received, const std::string& message, EErrorMode mode) {
    return Check(received, mode, message, mode == EErrorMode::OnFalse ? "true" : "false", received ? "True" : "False");
}

// The condition is the negated value, so a received false returns true. With OnFalse, a received
// true is reported as "Expected: false Received: True".
bool AssertionSystem::IsFalse(bool received, const std::string& message, EErrorMode mode) {
    return Check(!received, mode, message, mode == EErrorMode::OnFalse ? "false" : "true", received ? "True" : "False");
}

bool AssertionSystem::Check(bool condition, EErrorMode mode, const std::string& message, const std::string& expected,
                            const std::string& received) {
    // A surprise is a condition that matches the reporting mode: false under OnFalse gives false
    // == false and is reported, while true under OnFalse gives true == false and is not.
    const bool isSurprise = condition == (mode == EErrorMode::OnTrue);
    if (isSurprise && _settings->SendAnalyticOnError && _analyticsProvider) {
        // The text and the stack trace are built only after all three tests pass, so an expected
        // outcome costs no formatting.
        const std::string report = fmt::format("{0}\nExpected: {1} Received: {2}\nStack: {3}", message, expected,
                                               received, Error(message).Trace());
        _analyticsProvider->SendEvent(ErrorEvent("ASSERTION_FAILED", ErrorEvent::ESeverity::Debug, report));
    }
    return condition;
}

REGISTER(DiAssertionSystemInstaller);

void DiAssertionSystemInstaller::InstallBindings(Container& container) {
    // Only the system is bound here; its settings and the analytics provider have to come from
    // other bindings.
    container.BindWithInterfaces<AssertionSystem>();
}

} // namespace game
