#pragma once

#include "game/Game.h"

namespace game {

class DraftBoosterSystem;
class GachaPrizesModel;
class ICollectibleModel;
class ICollectionsSystem;
class ICurrenciesSystem;
class IGeneratorManagersSystem;
class MarketGameDynamicModel;
class MarketSystem;
class PremiumResearchesBackup;
class PremiumResearchSystem;

/// Pays for the prizes that a player cannot use: duplicates of collectibles, and what a manager's or a research's last
/// level leaves over.
class GachaExtraMoneyUseCases : public virtual Object {
public:
    static void Describe(Type<GachaExtraMoneyUseCases>& type);

    /// The prizes have been granted already. What is paid for one is written into it.
    void CalculateExtraResourceRewards(const List<Ref<GachaPrizesModel>>& prizes);

    /// A token is worth a minute of the island's income, and more in a higher tier.
    double ConvertTokensToMoney(int remainingTokens, int tier) const;
    double ConvertCollectibleToResource(const ICollectibleModel& collectible, int amount) const;
    static float GetMultiplierForTier(int tier);

private:
    void CalculateCollectibleExtraResource(GachaPrizesModel& prize);
    void CalculateManagerExtraMoney(GachaPrizesModel& prize);
    void CalculateResearchExtraMoney(GachaPrizesModel& prize);
    /// Pays the prize's `convertibleResourceId`, and notes that in the prize.
    void Pay(GachaPrizesModel& prize, int extraTokens, double amount, const char* reason);

    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<PremiumResearchesBackup> _premiumResearchesBackup;
    Inject<MarketSystem> _marketSystem;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<ICollectionsSystem> _collectionsSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
};

} // namespace game
