#pragma once

#include "game/Game.h"

namespace game {

class MarketSystem;

/// Reads and counts the park's statistics.
class IRotatingEventQuestsGoalChecker : public virtual Object {
public:
    virtual double GetActualValue(const std::string& parameter) const = 0;
    virtual void IncreaseValue(const std::string& statistic, double amount) = 0;
};

/// On the event's island the market writes a statistic under its name with "EVENT_" before it.
class RotatingEventQuestsGoalChecker : public IRotatingEventQuestsGoalChecker {
public:
    static void Describe(Type<RotatingEventQuestsGoalChecker>& type);

    double GetActualValue(const std::string& parameter) const override;
    void IncreaseValue(const std::string& statistic, double amount) override;

private:
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
