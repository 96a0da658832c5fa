#pragma once

#include "game/Game.h"

namespace game {

class IOrderStaticModelsRepository;
class MarketSystem;

/// The rules of the board.
class IOrderSettingsService : public virtual Object {
public:
    /// In seconds.
    virtual float GetCooldown() const = 0;
    virtual int GetMaxSlotsActive() const = 0;
    virtual int GetMinEvolutionNeeded() const = 0;
    virtual bool IsEvolutionMinAchieved() const = 0;
};

/// Reads them from the tables, and measures the park against them.
class OrderSettingsService : public IOrderSettingsService {
public:
    static void Describe(Type<OrderSettingsService>& type);

    float GetCooldown() const override;
    int GetMaxSlotsActive() const override { return 1; }
    int GetMinEvolutionNeeded() const override;
    bool IsEvolutionMinAchieved() const override;

private:
    Inject<IOrderStaticModelsRepository> _repository;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
