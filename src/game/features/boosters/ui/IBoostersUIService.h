/*
 * Declares the service through which menus use boosters and time warps, and its implementation.
 * Callers depend on the interface alone, and the implementation is bound to it in the source file.
 */
#pragma once

#include "game/Game.h"

namespace game {

class BoostersSystem;
class MarketGameStaticModel;
class TimeWarpService;
class UIGalvoraBoosterModel;
class UITimeWarpModel;

/// Uses boosters and time warps for the menus, and describes them.
class IBoostersUIService : public virtual Object {
public:
    // The callback may be left out when calling through the interface. The override declares no
    // default, so a call on the concrete class has to pass one.
    virtual void TryUseTimeWarp(const UITimeWarpModel& timeWarpModel,
                                const Action<>& onConsumeTimeWarpSuccess = {}) = 0;
    // Returns nothing, so the caller does not learn from it whether the booster was used.
    virtual void TryUseBooster(const UIGalvoraBoosterModel& boosterModel) = 0;
    // Takes the id of a sale item, not of a booster; an unknown one gives false.
    virtual bool IsBooster(const std::string& saleItemStaticId) const = 0;

    // Empty for an unknown id.
    virtual std::string GetBoosterMuliplier(const std::string& boosterStaticId) const = 0;
    virtual std::string GetBoosterDuration(const std::string& boosterStaticId) const = 0;
};

/// Answers from the tables.
class BoostersUIService : public IBoostersUIService {
public:
    static void Describe(Type<BoostersUIService>& type);

    void TryUseTimeWarp(const UITimeWarpModel& timeWarpModel, const Action<>& onConsumeTimeWarpSuccess) override;
    void TryUseBooster(const UIGalvoraBoosterModel& boosterModel) override;
    bool IsBooster(const std::string& saleItemStaticId) const override;
    std::string GetBoosterMuliplier(const std::string& boosterStaticId) const override;
    std::string GetBoosterDuration(const std::string& boosterStaticId) const override;

private:
    Inject<TimeWarpService> _timeWarpService;
    Inject<BoostersSystem> _boostersSystem;
    // Source of the answers about sale items, multipliers and durations.
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
