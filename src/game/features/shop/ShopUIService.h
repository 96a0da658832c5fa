/*
 * Declares the single service through which the shop's widgets get their models, buy things and
 * claim free spins. The const methods only look things up or build fresh models, while the
 * purchase and claim methods start work that ends in callbacks. All of its members are injected
 * services; the one lasting mark it makes itself, that of an owed spin, lives in MarketSystem's
 * statistics. Questions of what the shop may show go to ShopAvailability.
 */
#pragma once

#include "game/features/shop/IShopUIService.h"
#include "game/features/store/OfferTakingResult.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

class ClientSaleService;
class CurrencyRewardsUseCases;
class GalvoraInGameAdapter;
class GalvoraInGameStaticModel;
class GalvoraSpinsAdapter;
class GalvoraUISystem;
class GameplaySystem;
class GeneratorManagersUISettings;
class ICurrenciesSystem;
class IGalvoraInAppPurchaseAdapter;
class IMessageBus;
class IPurchaseTiersSystem;
class IRewardsUIService;
class ISeasonSaleUIService;
class MarketGameStaticModel;
class MarketSystem;
class PopupsSystem;
class SaleStaticModel;
class ShopAvailability;
class TimeWarpService;
class TutorialSystem;
class VideoDailyCounterSpinUseCases;
class VideoDailyFlagsUseCases;
class WaitingService;

class ShopUIService : public IShopUIService {
public:
    // Replaces the requested spin in ClaimFreeCounterSpin while any tutorial runs, so the id must
    // exist among the spins that the adapter can launch.
    static constexpr const char* TUTORIAL_FIXED_SPIN = "TUTORIAL_BASIC_MANAGER_BOX";

    static void Describe(Type<ShopUIService>& type);

    bool CanRefresh() const override;
    bool IsSectionAvailable(eShopSection section) const override;

    // Null for an unknown id, unlike the list methods below, which return an empty list when they
    // have nothing to offer.
    Ref<IInAppUIModel> GetInAppUIModel(const std::string& inAppId) const override;
    Ref<IInGameUIModel> GetInGameUIModel(const std::string& inGameId) const override;
    List<Ref<IInGameUIModel>> GetInGameUIModels(const std::string& sectionId) const override;
    List<Ref<ISpinUIModel>> GetGeneratorManagersPacksUIModels(bool isEvent) const override;
    List<Ref<SaleStaticModel>> GetShopActiveClientSales() const override;
    List<Ref<ISeasonalSaleShopOfferWidgetUIModel>> GetSeasonalSaleOfferModels() const override;
    List<Ref<IMultiSaleShopOfferWidgetUIModel>> GetMultiSaleOfferModels() const override;
    List<Ref<IWeekendSaleShopOfferWidgetUIModel>> GetWeekendSaleOfferModels() const override;

    // onSuccess runs only after a completed purchase. A missing article or too few gems ends the
    // call without it.
    void PurchaseInGame(const std::string& inGameId, const Action<>& onSuccess) override;
    // onError follows a failure reported by the adapter, not an id missing from the catalogue.
    void PurchaseInApp(const std::string& inAppId, const OfferAction& onSuccess, const Action<>& onError) override;

    bool IsSpinFreeDailyVideoAvailable(const std::string& id) const override { return false; }
    void ClaimFreeDailySpin(const std::string& id, const Action<const Prizes&>& onSuccess) override;
    bool IsGachaponTicketsInGameFreeVideoAvailable(const std::string& inGameId) const override;
    void ClaimFreeGachaponTicketsInGame(const std::string& inGameId) override;
    // True from the moment an earned spin is launched until its prizes arrive. ManagerSpinUIModel
    // reads it too, to keep offering the spin.
    bool IsFreeSpinOwed(const std::string& id) const override;
    void ClaimFreeCounterSpin(const std::string& id, const Action<>& onSuccess) override;

private:
    Ref<GalvoraInGameStaticModel> FindArticle(const std::string& inGameId) const;
    // Expects an article whose purchase has gone through, since it pays out time warps without any
    // check of its own.
    void Deliver(const GalvoraInGameStaticModel& article, const Prizes& prizes);
    // Call it only once the right to a free spin is earned, by a video or an earlier debt, because
    // it records the debt before launching.
    void LaunchEarnedSpin(const std::string& id, const Action<const Prizes&>& onSuccess);
    // Leaves the debt alone, so it suits the tutorial's spin. Earned spins must go through
    // LaunchEarnedSpin, or a failure would cost the player the video.
    void LaunchSpin(const std::string& id, const Action<const Prizes&>& onSuccess);
    void ShowFailure();

    Inject<Container> _container;
    Inject<ClientSaleService> _clientSaleService;
    Inject<IPurchaseTiersSystem> _purchaseTiersSystem;
    Inject<ISeasonSaleUIService> _seasonSaleUIService;
    Inject<CurrencyRewardsUseCases> _currencyRewards;
    Inject<GalvoraInGameAdapter> _inGameAdapter;
    Inject<GalvoraSpinsAdapter> _spinsAdapter;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<GeneratorManagersUISettings> _managersSettings;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IGalvoraInAppPurchaseAdapter> _inAppAdapter;
    Inject<IMessageBus> _messageBus;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<MarketSystem> _marketSystem;
    Inject<PopupsSystem> _popups;
    Inject<ShopAvailability> _availability;
    Inject<TimeWarpService> _timeWarpService;
    Inject<TutorialSystem> _tutorialSystem;
    // Counts videos for spins that can be claimed several times, as used by ClaimFreeCounterSpin.
    Inject<VideoDailyCounterSpinUseCases> _videoSpins;
    // Handles the videos tied to a flag, for the daily spin and the free gachapon tickets.
    Inject<VideoDailyFlagsUseCases> _videoFlags;
    Inject<WaitingService> _waitingService;
};

} // namespace game
