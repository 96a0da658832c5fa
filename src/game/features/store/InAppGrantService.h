#pragma once

#include "game/features/store/OfferTakingResult.h"

namespace game {

class DraftBoosterSystem;
class GalvoraInAppStaticModel;
class GemsProgressUseCases;
class ICostRebalanceListener;
class ICurrenciesSystem;
class InAppStaticModel;
class InAppSystem;
class LocalGachaPrizeModelService;
class MarketSystem;
class PremiumResearchSystem;
class SaleService;
class SaveSystem;

/// The park's share of a pack that was paid for, and the bookkeeping by which it arrives exactly once: the save that
/// holds a grant also holds the mark of its order, and only then is the receipt given up.
class InAppGrantService : public virtual Object {
public:
    static void Describe(Type<InAppGrantService>& type);
    void OnInject() override;

    /// What the player has ever spent, in dollars.
    double TotalSpent() const;

    void BuildPremiumGenerators(const InAppStaticModel& inApp);
    /// Adds the pack's currencies and the prizes that the park keeps, and reports the prizes' gems.
    void AddContents(const Ref<InAppStaticModel>& inApp, const OfferTakingResult& result);
    /// Saves, and gives the receipt up once that has worked.
    void Settle(const std::string& order);
    bool WasGranted(const std::string& order) const;

    /// Lets the researches that a pack has brought show in the park, and marks its boosters as new.
    void RefreshPark(const Ref<InAppStaticModel>& inApp);

    static List<std::string> ContextOf(const InAppStaticModel& inApp);

private:
    Routine FinishOnceSaved(std::string order);
    void AddCurrencies(const GalvoraInAppStaticModel& inApp);

    Inject<InAppSystem> _inAppSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<SaleService> _saleService;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<ICostRebalanceListener> _costRebalanceListener;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Inject<SaveSystem> _saveSystem;
};

} // namespace game
