/*
 * Declares the analytics-backed implementation of the assertion interface, its settings and its
 * installer. Each public check has overloads for objects, whole numbers, floats and strings, and
 * all of them pass through one private method that applies the mode and the settings.
 */
#pragma once

#include "engine/scene/Scene.h"
#include "game/base/frameworks/assertions/IAssertionSystem.h"

namespace game {

class IAnalyticsProvider;

/// What a failed check leads to.
class AssertionSystemSettings : public virtual Object {
public:
    static void Describe(Type<AssertionSystemSettings>& type);

    bool ShowPopupOnError = true; ///< Not consulted: the player is never shown a failed check.
    // When this is off, checks still return their conditions but send nothing.
    bool SendAnalyticOnError = true;
};

/// Reports failed checks as the analytics error "ASSERTION_FAILED".
class AssertionSystem : public IAssertionSystem {
public:
    static void Describe(Type<AssertionSystem>& type);

    // The default mode is declared on the interface only. A call through IAssertionSystem may
    // leave it out; one through this class must pass it.
    bool IsEqual(const Object* expected, const Object* received, const std::string& message, EErrorMode mode) override;
    bool IsEqual(int expected, int received, const std::string& message, EErrorMode mode) override;
    // A double converts equally well to int and to float, which makes the call ambiguous, so pass
    // float values such as 1.5f.
    bool IsEqual(float expected, float received, const std::string& message, EErrorMode mode) override;
    bool IsEqual(const std::string& expected, const std::string& received, const std::string& message,
                 EErrorMode mode) override;

    bool IsNotEqual(const Object* expected, const Object* received, const std::string& message,
                    EErrorMode mode) override;
    bool IsNotEqual(int expected, int received, const std::string& message, EErrorMode mode) override;
    bool IsNotEqual(float expected, float received, const std::string& message, EErrorMode mode) override;
    bool IsNotEqual(const std::string& expected, const std::string& received, const std::string& message,
                    EErrorMode mode) override;

    bool IsTrue(bool received, const std::string& message, EErrorMode mode) override;
    bool IsFalse(bool received, const std::string& message, EErrorMode mode) override;

private:
    // Returns the condition unchanged; the two texts matter only for the report.
    bool Check(bool condition, EErrorMode mode, const std::string& message, const std::string& expected,
               const std::string& received);

    Inject<AssertionSystemSettings> _settings;
    Inject<IAnalyticsProvider> _analyticsProvider;
};

/// Binds the assertions.
class DiAssertionSystemInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
