#pragma once

#include "game/Game.h"

namespace game {

/// The prestige of one island, to read.
class IPrestigeModel : public virtual Object {
public:
    virtual double PrestigePoints() const = 0;

    /// What the island has earned since its last prestige.
    virtual double MoneyAccumulated() const = 0;
};

/// The prestige of one island.
class PrestigeModel : public IPrestigeModel {
public:
    double PrestigePoints() const override { return prestigePoints; }
    double MoneyAccumulated() const override { return moneyAccumulated; }

    double prestigePoints = 0;
    double moneyAccumulated = 0;
};

/// The prestige of one island in the save.
class PrestigeSaveModel : public virtual Object {
public:
    static void Describe(Type<PrestigeSaveModel>& type);

    double prestigePoints = 0;
    double moneyAccumulated = 0;
};

} // namespace game
