#pragma once

#include "game/Game.h"

namespace game {

/// Whether a check reports when its condition holds, or when it does not.
enum class EErrorMode { OnTrue, OnFalse };

/// Lets the game state what it expects without stopping: each check answers its condition, and reports a surprise to
/// analytics. Objects are compared by identity: `IsNotEqual(nullptr, _camera.Get(), "No camera")`.
class IAssertionSystem : public virtual Object {
public:
    virtual bool IsEqual(const Object* expected, const Object* received, const std::string& message,
                         EErrorMode mode = EErrorMode::OnFalse) = 0;
    virtual bool IsEqual(int expected, int received, const std::string& message,
                         EErrorMode mode = EErrorMode::OnFalse) = 0;
    virtual bool IsEqual(float expected, float received, const std::string& message,
                         EErrorMode mode = EErrorMode::OnFalse) = 0;
    virtual bool IsEqual(const std::string& expected, const std::string& received, const std::string& message,
                         EErrorMode mode = EErrorMode::OnFalse) = 0;

    virtual bool IsNotEqual(const Object* expected, const Object* received, const std::string& message,
                            EErrorMode mode = EErrorMode::OnFalse) = 0;
    virtual bool IsNotEqual(int expected, int received, const std::string& message,
                            EErrorMode mode = EErrorMode::OnFalse) = 0;
    virtual bool IsNotEqual(float expected, float received, const std::string& message,
                            EErrorMode mode = EErrorMode::OnFalse) = 0;
    virtual bool IsNotEqual(const std::string& expected, const std::string& received, const std::string& message,
                            EErrorMode mode = EErrorMode::OnFalse) = 0;

    virtual bool IsTrue(bool received, const std::string& message, EErrorMode mode = EErrorMode::OnFalse) = 0;
    virtual bool IsFalse(bool received, const std::string& message, EErrorMode mode = EErrorMode::OnFalse) = 0;
};

} // namespace game
