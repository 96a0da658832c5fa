/*
 * Stands between the menu and the roulette system, so that the menu reads plain display values.
 * The getters are const, yet IsAvailable, GemsCost and TimeToNextRefresh can set off the daily
 * reset in the system behind them. HasPaidSpin and the spin counts don't, and report the state as
 * it stands.
 */
#pragma once

#include "game/features/roulette/PurchaseSpinRouletteUseCases.h"

namespace game {

class IRouletteSystem;
class IUIRouletteModel;

/// The wheel, its prices and the spins that are left today.
class IRouletteMenuUIModel : public virtual Object {
public:
    virtual Ref<IUIRouletteModel> rouletteModel() const = 0;
    virtual bool IsAvailable() const = 0;
    virtual bool HasPaidSpin() const = 0;
    // Zero when there is no current tier.
    virtual float GemsCost() const = 0;
    virtual int AvailableSpins() const = 0;
    virtual int TotalSpins() const = 0;
    /// In seconds; -1 while a spin is available.
    virtual int TimeToNextRefresh() const = 0;
    virtual bool HasPurchaseType(eRoulettePurchaseType kind) const = 0;
};

class RouletteMenuUIModel : public IRouletteMenuUIModel {
public:
    static void Describe(Type<RouletteMenuUIModel>& type);

    Ref<IUIRouletteModel> rouletteModel() const override;
    bool IsAvailable() const override;
    bool HasPaidSpin() const override;
    float GemsCost() const override;
    int AvailableSpins() const override;
    int TotalSpins() const override;
    int TimeToNextRefresh() const override;
    bool HasPurchaseType(eRoulettePurchaseType kind) const override;

private:
    Inject<Container> _container;
    Inject<IRouletteSystem> _rouletteSystem;
};

} // namespace game
