/*
 * Declares a stopwatch with a limit for one ball. Initialize fetches the limit, Start lets Tick
 * count, and Check compares the two without changing anything.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IControlConfigurationService;

/// Times one ball's fall.
class IRoundTimerController : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Reset() = 0;
    virtual void Start() = 0;
    virtual void Stop() = 0;
    /// Whether the fall has taken too long.
    virtual bool Check() const = 0;
};

class RoundTimerController : public IRoundTimerController {
public:
    static void Describe(Type<RoundTimerController>& type);

    void Initialize() override;
    void Tick(float deltaTime) override;
    // Clears the time alone; a running timer keeps running.
    void Reset() override { _currentTime = 0; }
    void Start() override { _isRunning = true; }
    // Keeps the elapsed time, so a later Start continues from there.
    void Stop() override { _isRunning = false; }
    bool Check() const override;

private:
    Inject<IControlConfigurationService> _configurationService;
    // Stays 0 until Initialize, and Check is then true at once, since 0 <= 0.
    float _maxRoundTime = 0;
    float _currentTime = 0;
    bool _isRunning = false;
};

} // namespace game
