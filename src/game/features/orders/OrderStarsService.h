/*
 * Declares the questions that can be asked about the star vault and the one action that enlarges
 * it. The implementation stores no level or capacity of its own: it derives them at each call from
 * the settings and the research, so there is nothing to refresh after a purchase.
 */
#pragma once

#include "game/Game.h"

namespace game {

class GachaSpinStaticModel;
class GalvoraSpinsAdapter;
class IOrderEventEmitter;
class IOrderStaticModelsRepository;
class MarketGameStaticModel;
class PremiumResearchController;
class PremiumResearchSystem;

/// The size of the vault, and how it is bought.
class IOrderStarsService : public virtual Object {
public:
    virtual int GetStartStars() const = 0;
    virtual int GetStarBaseCapacity() const = 0;
    // Comes on top of the base capacity and does not include it.
    virtual int GetStarBonusCapacity() const = 0;

    /// From 0.
    virtual int GetStarCapacityLevel() const = 0;
    virtual bool IsCapacityAtMaxLevel() const = 0;
    virtual bool CanExpandCapacity() const = 0;
    // The whole capacity after the next level, not the gain: a base of 10 and a next bonus of 5
    // give 15.
    virtual int GetNextExpandCapacity() const = 0;
    virtual int GetCurrentExpandCapacityCost() const = 0;
    virtual std::string GetCurrentExpandCapacityResource() const = 0;
    // The result comes through the callbacks, so the capacity need not have changed when the call
    // returns.
    virtual void ExpandCapacity(const Action<>& onSuccess, const Action<>& onFail) = 0;
};

/// The vault's level is a premium research, and each level is bought by a spin of its own.
class OrderStarsService : public IOrderStarsService {
public:
    static void Describe(Type<OrderStarsService>& type);

    int GetStartStars() const override;
    int GetStarBaseCapacity() const override;
    int GetStarBonusCapacity() const override { return GetBonusCapacity(0); }

    int GetStarCapacityLevel() const override;
    bool IsCapacityAtMaxLevel() const override;
    bool CanExpandCapacity() const override;
    int GetNextExpandCapacity() const override { return GetStarBaseCapacity() + GetBonusCapacity(1); }
    int GetCurrentExpandCapacityCost() const override;
    std::string GetCurrentExpandCapacityResource() const override;
    void ExpandCapacity(const Action<>& onSuccess, const Action<>& onFail) override;

private:
    // May return null, which the callers turn into level 0 or no bonus.
    Ref<PremiumResearchController> FindResearch() const;
    Ref<GachaSpinStaticModel> FindCurrentSpin() const;
    // 0 asks for the current level and 1 for the next.
    int GetBonusCapacity(int levelsAhead) const;

    Inject<IOrderStaticModelsRepository> _repository;
    Inject<IOrderEventEmitter> _emitter;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<GalvoraSpinsAdapter> _spinsAdapter;
};

} // namespace game
