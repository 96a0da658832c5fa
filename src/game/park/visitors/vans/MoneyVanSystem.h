#pragma once

#include "game/park/visitors/vans/MoneyVanView.h"

namespace game {

class CurrencyRewardsUseCases;
class GalvoraGameStaticModelProvider;
class IBonusesSystem;
class ICurrenciesSystem;
class IMessageBus;
class IResearchesSystem;
class MarketSystem;
class PremiumResearchSystem;
class TutorialSystem;

/// Is bound with the park's other emitters, but has nothing to tell: the vans speak on the bus themselves.
class MoneyVanEventsEmitter : public virtual Object {};

/// Sends food vans to the island's van places, where each waits until the player taps it for its money.
class MoneyVanSystem : public Component {
public:
    static void Describe(Type<MoneyVanSystem>& type);

    void Initialize();

    /// The wait for the next van stands still while every place is taken.
    void Tick(float deltaTime);

    /// Both answer nothing when every place is taken. A van that is only created does not drive in.
    Ref<MoneyVanView> SpawnVan();
    Ref<MoneyVanView> CreateVan(int tier);
    void OnMoneyVanClicked(MoneyVanView& view);
    void DestroyVan(int id);
    void DespawnVan(int id) { DestroyVan(id); }

    Ref<MoneyVanView> FindView(int id) const { return views.GetOr(id); }
    Ref<MoneyVanModel> FindModel(int id) const { return models.GetOr(id); }
    bool HasAvailableView() const { return vansUsage.Contains(false); }
    bool IsAnyMoneyVanActive() const { return !views.IsEmpty(); }
    Ref<MoneyVanView> GetFirstUsedView() const;

    /// The first place, whether a van is there or not.
    Ref<MoneyVanView> GetRandomUnusedView() const;
    Ref<MoneyVanView> LastMoneyVanClicked() const { return _lastMoneyVanClicked; }
    float GetMultiplierFromBonuses() const;

    /// The tier for a draw from 0 to 100.
    static int TierOfDraw(const List<float>& probabilities, float draw);

private:
    void PrepareNextVanSpawn();
    int CalculateRandomTier() const;
    float CalculateRandomSpawnDelay(int tier) const;
    float CalculateRandomMultiplier(int tier) const;
    double CalculateReward(const MoneyVanModel& van) const;
    static int GenerateNewId();

    Ref<MoneyVanView> FindAvailableView() const;
    void UseView(MoneyVanView& view) { SetIsInUse(view, true); }
    void FreeView(MoneyVanView& view) { SetIsInUse(view, false); }
    void SetIsInUse(MoneyVanView& view, bool isInUse);

    Inject<Container> _container;
    Inject<GalvoraGameStaticModelProvider> gameStaticModelProvider;
    Inject<PremiumResearchSystem> premiumResearchSystem;
    Inject<IResearchesSystem> researchesSystem;
    Inject<IBonusesSystem> bonusesSystem;
    Inject<ICurrenciesSystem> currenciesSystem;
    Inject<CurrencyRewardsUseCases> currencyRewardsUseCases;
    Inject<MarketSystem> _marketSystem;
    Inject<IMessageBus> MessageBus;
    Inject<TutorialSystem> _tutorialSystem;

    Ref<MoneyVanStaticModel> _template;
    List<Ref<MoneyVanView>> vansPool;
    List<bool> vansUsage;
    Map<int, Ref<MoneyVanView>> views;
    Map<int, Ref<MoneyVanModel>> models;
    float timeRemainingForVan = 0; ///< Seconds.
    int nextVanTier = 0;
    Weak<MoneyVanView> _lastMoneyVanClicked;
};

} // namespace game
