/*
 * Serves the shop's screens: it builds their models from the static tables, passes questions of
 * availability on, and carries out purchases and free claims. An in-game purchase checks the gems,
 * calls the adapter, and hands the prizes to Deliver before the caller hears of success. A free
 * spin goes from its video through LaunchEarnedSpin to LaunchSpin, which runs under the waiting
 * service. The statistic of the owed spin ties these steps together: it is set before the launch
 * and cleared only when prizes arrive, so a failed launch can be repeated without a second video.
 */
#include "game/features/shop/ShopUIService.h"

#include "engine/ui/RectTransform.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/calls/CallInGame.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/GalvoraItemType.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/season_sales/ui/SeasonSaleUIService.h"
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/rewards/spins/GalvoraSpinStaticModel.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/shop/InAppUIModel.h"
#include "game/features/shop/InGameUIModel.h"
#include "game/features/shop/ShopAvailability.h"
#include "game/features/shop/SpinUIModel.h"
#include "game/features/shop/ui/offers/MultiSaleShopOfferWidgetUIModel.h"
#include "game/features/shop/ui/offers/SeasonalSaleShopOfferWidgetUIModel.h"
#include "game/features/shop/ui/offers/WeekendSaleShopOfferWidgetUIModel.h"
#include "game/features/store/GalvoraInGameAdapter.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/OfferTakingResult.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/videos/VideoDailyFlagsUseCases.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/IPremiumCurrencyController.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

namespace {

/// The statistic that is 1 while a video has earned the spin. It is saved with the used-up video, and with the prizes.
std::string OwedSpin(const std::string& spinId) {
    // The id "BOX" gives "OWED_SPIN_BOX". Setting, reading and clearing all build the name here,
    // so they can't drift apart. As the name is saved, another prefix would lose sight of spins
    // already owed.
    return "OWED_SPIN_" + spinId;
}

} // namespace

BIND_UI_SERVICE(IShopUIService, ShopUIService);
BIND_UI_SERVICE(ShopAvailability, ShopAvailability);

DESCRIBE(ShopUIService) {
    INJECT(_container, _currencyRewards, _inGameAdapter, _spinsAdapter, _uiSystem, _gameplaySystem, _managersSettings,
           _timeWarpService, _currenciesSystem, _inAppAdapter, _messageBus, _rewardsUIService, _gameStaticModel,
           _marketSystem, _popups, _availability, _tutorialSystem, _videoSpins, _videoFlags, _waitingService,
           _clientSaleService, _purchaseTiersSystem, _seasonSaleUIService);
}

bool ShopUIService::CanRefresh() const {
    return _gameplaySystem->IsInitialized();
}

bool ShopUIService::IsSectionAvailable(eShopSection section) const {
    return _availability->IsSectionAvailable(section);
}

Ref<IInAppUIModel> ShopUIService::GetInAppUIModel(const std::string& inAppId) const {
    // An id that the catalogue lacks gives null, so callers must be ready for a missing model. The
    // test comes before GetInApp, which is then asked only for known ids.
    const bool isKnown = _gameStaticModel->InApps().Contains(inAppId);
    return isKnown ? _container->Create<InAppUIModel>(_gameStaticModel->GetInApp(inAppId)) : nullptr;
}

Ref<GalvoraInGameStaticModel> ShopUIService::FindArticle(const std::string& inGameId) const {
    // The cast gives access to the game's own fields, such as shop_section and item.
    // PurchaseInGame checks the result for null before it uses it.
    return _gameStaticModel->GetInGame(inGameId).As<GalvoraInGameStaticModel>();
}

Ref<IInGameUIModel> ShopUIService::GetInGameUIModel(const std::string& inGameId) const {
    return New<InGameUIModel>(FindArticle(inGameId));
}

List<Ref<IInGameUIModel>> ShopUIService::GetInGameUIModels(const std::string& sectionId) const {
    return _gameStaticModel->InGames()
        .Where([&](const std::string& id) { return FindArticle(id)->shop_section == sectionId; })
        .Select([this](const std::string& id) { return GetInGameUIModel(id); });
}

List<Ref<ISpinUIModel>> ShopUIService::GetGeneratorManagersPacksUIModels(bool isEvent) const {
    const auto& packs = isEvent ? _managersSettings->shopEventPackSettings : _managersSettings->shopPackSettings;
    // The explicit return type makes Select build a list of the interface type that this method
    // returns, not of ManagerSpinUIModel. The container creates the models because they need
    // injected services.
    return packs.Select([this](const Ref<ShopPackSettings>& pack) -> Ref<ISpinUIModel> {
        return _container->Create<ManagerSpinUIModel>(_gameStaticModel->GetGachaSpin(pack->spinId));
    });
}

List<Ref<SaleStaticModel>> ShopUIService::GetShopActiveClientSales() const {
    return _availability->GetShopActiveClientSales();
}

List<Ref<ISeasonalSaleShopOfferWidgetUIModel>> ShopUIService::GetSeasonalSaleOfferModels() const {
    // The list has one entry at most, and is empty while no season sale is active.
    if (!_seasonSaleUIService->IsSaleActive()) {
        return {};
    }
    return {_container->Create<SeasonalSaleShopOfferWidgetUIModel>(_seasonSaleUIService->SaleModel())};
}

List<Ref<IMultiSaleShopOfferWidgetUIModel>> ShopUIService::GetMultiSaleOfferModels() const {
    List<Ref<IMultiSaleShopOfferWidgetUIModel>> models;
    for (const Ref<SaleStaticModel>& sale : GetShopActiveClientSales()) {
        // The active sales come as one mixed list, so each kind of offer picks out its own. A sale
        // that is not a multi-sale is passed over here.
        if (_clientSaleService->IsMultiSale(sale->id)) {
            models.Add(_container->Create<MultiSaleShopOfferWidgetUIModel>(sale->id));
        }
    }
    return models;
}

List<Ref<IWeekendSaleShopOfferWidgetUIModel>> ShopUIService::GetWeekendSaleOfferModels() const {
    List<Ref<IWeekendSaleShopOfferWidgetUIModel>> models;
    for (const Ref<SaleStaticModel>& sale : GetShopActiveClientSales()) {
        // A weekend sale that has been bought completely gets no widget, even while it is still
        // among the active sales.
        if (_clientSaleService->IsWeekendSale(sale->id) && !_clientSaleService->IsClientSaleFullyPurchased(sale->id)) {
            // The pack depends on the player's tier: the tier selected for this sale's
            // purchase_tier_id decides which of its in-apps is offered. It is read anew on each
            // call, so models built earlier keep the pack they were given.
            const int tier = _purchaseTiersSystem->GetTierSelected(sale->purchase_tier_id);
            const std::string inAppId = _clientSaleService->GetInAppByClientSaleId(sale->id, tier)->id;
            models.Add(_container->Create<WeekendSaleShopOfferWidgetUIModel>(sale->id, inAppId));
        }
    }
    return models;
}

void ShopUIService::PurchaseInGame(const std::string& inGameId, const Action<>& onSuccess) {
    const Ref<GalvoraInGameStaticModel> article = FindArticle(inGameId);
    if (!article) {
        Debug::LogError("#SHOP UI SERVICE# Cannot find InGame with id " + inGameId);
        return;
    }
    // Checked before the purchase is sent, so a player short of gems gets the offer of packs
    // instead of an error. The popup is given the full price and subtracts the gems in hand by
    // itself; passing the difference would subtract them twice.
    if (!_currenciesSystem->GetPremiumCurrencyController(CurrencyIds::Gems)->CanAffordPremiumPrice(article->amount)) {
        _popups->ShowBuyTokensPopup(article->amount);
        return;
    }
    // The article is captured as a Ref, which keeps it alive until the reply. Prizes are delivered
    // first, so onSuccess runs after a time warp has been paid out and the rewards menu requested.
    const auto onBought = [this, article, onSuccess](CallInGame& call) {
        Deliver(*article, call.prizes);
        onSuccess();
    };
    _inGameAdapter->Purchase(article, {"SHOP", inGameId}, {this, onBought}, {this, &ShopUIService::ShowFailure});
}

void ShopUIService::Deliver(const GalvoraInGameStaticModel& article, const Prizes& prizes) {
    // Many kinds of article may pass through here, and one with an empty item skips the lookup.
    // The null item then makes isTimeWarp false.
    const Ref<GalvoraItemStaticModel> item = article.item.empty() ? nullptr : _gameStaticModel->GetItem(article.item);
    const bool isTimeWarp = item && item->type == GalvoraItemType::TimeWarp.Id;
    if (isTimeWarp) {
        _timeWarpService->PaySpentTimeWarp(item->id);
    }
    // A time warp is used up at once, so its own prize must not be shown as something received.
    // With the item "WARP" and the prizes "WARP" and "GEMS", only "GEMS" remains. For other
    // articles the condition holds for every prize, and all are shown. If nothing is left, no
    // rewards menu opens.
    const Prizes unspent = prizes.Where([&](const auto& prize) { return !isTimeWarp || prize->json != article.item; });
    if (!unspent.IsEmpty()) {
        _rewardsUIService->ShowRewards(unspent, {}, eRewardsMenuType::GACHA_BALL);
    }
}

void ShopUIService::PurchaseInApp(const std::string& inAppId, const OfferAction& onSuccess, const Action<>& onError) {
    // An unknown id is only logged: neither onSuccess nor onError is called, so a caller must not
    // rely on one of them to end a waiting state.
    if (!_gameStaticModel->InApps().Contains(inAppId)) {
        Debug::LogError("#SHOP UI SERVICE# Cannot find InApp with id " + inAppId);
        return;
    }
    // The popup is requested before onError runs, so callers need not report the failure
    // themselves. Success goes straight to the caller's action.
    const auto onFailed = [this, onError] {
        ShowFailure();
        onError();
    };
    _inAppAdapter->Purchase(inAppId, {"SHOP"}, {this, onFailed}, onSuccess);
}

void ShopUIService::ClaimFreeDailySpin(const std::string& id, const Action<const Prizes&>& onSuccess) {
    // The spin launched is the free one linked to the pack, not the pack itself. The debt and the
    // video flag are both kept under that linked id.
    const std::string freeSpin =
        _gameStaticModel->GetGachaSpin(id).Cast<GalvoraSpinStaticModel>()->associated_free_spin;
    const Action<> launch{this, [=, this] { LaunchEarnedSpin(freeSpin, onSuccess); }};
    // A debt means that the video was already watched and the launch did not finish, so the spin
    // starts without another video.
    if (IsFreeSpinOwed(freeSpin)) {
        launch();
    } else {
        _videoFlags->PlayVideoForFlag(freeSpin, launch);
    }
}

bool ShopUIService::IsGachaponTicketsInGameFreeVideoAvailable(const std::string& inGameId) const {
    // An empty id means that there is no article to ask about, and is answered before the flags
    // are consulted.
    return !inGameId.empty() && _videoFlags->IsVideoEnabled(inGameId);
}

void ShopUIService::ClaimFreeGachaponTicketsInGame(const std::string& inGameId) {
    const Ref<GalvoraInGameStaticModel> article = FindArticle(inGameId);
    // Only the first currency and its amount are granted, so both arrays need an entry. They are
    // copied into the action, which therefore does not depend on the article when the video ends.
    const auto grant = [this, inGameId, currency = article->currencies.First(),
                        amount = article->currencies_amount.First()] {
        _currenciesSystem->Add(currency, amount, {"GACHAPON", "FREE_INGAME", inGameId});
        _currencyRewards->ShowCurrencyReward(currency, amount, _uiSystem->UIContainer().GetNode());
    };
    _videoFlags->PlayVideoForFlag(inGameId, {this, grant});
}

bool ShopUIService::IsFreeSpinOwed(const std::string& id) const {
    return _marketSystem->GetStatistic(OwedSpin(id)) > 0;
}

void ShopUIService::ClaimFreeCounterSpin(const std::string& id, const Action<>& onSuccess) {
    // The tutorial is asked about again when the prizes arrive, as it may have ended or begun
    // since the claim. The caller's onSuccess is handed to the rewards menu and not called here.
    const auto present = [this, onSuccess](const Prizes& prizes) {
        if (_tutorialSystem->IsAnyTutorialRunning()) {
            _messageBus->Notify(FreeDraftClickedEvent{});
        }
        _rewardsUIService->ShowRewards(prizes, onSuccess, eRewardsMenuType::GACHA_BALL);
    };
    const Action<> launch{this, [=, this] { LaunchEarnedSpin(id, {this, present}); }};
    // A running tutorial comes first: it gets its fixed spin whatever id was asked for, with no
    // video. It calls LaunchSpin directly, so no debt is recorded and a debt for the requested id
    // stays untouched.
    if (_tutorialSystem->IsAnyTutorialRunning()) {
        LaunchSpin(TUTORIAL_FIXED_SPIN, {this, present});
    } else if (IsFreeSpinOwed(id)) {
        launch();
    } else {
        _videoSpins->PlayVideoForSpin(id, ToUpper(id), launch);
    }
}

void ShopUIService::LaunchEarnedSpin(const std::string& id, const Action<const Prizes&>& onSuccess) {
    const auto settle = [this, id, onSuccess](const Prizes& prizes) {
        // The debt is cleared before the caller is told, so a screen that refreshes in onSuccess
        // no longer sees the spin as owed.
        _marketSystem->SetStatistic(OwedSpin(id), 0, /*ignoreEvent=*/true);
        onSuccess(prizes);
    };
    // Must come before the launch. If the launch fails, settle never runs, the value stays 1, and
    // the next claim goes straight to the spin. Repeating an owed spin writes 1 again, which is
    // right for a flag that is not a count.
    _marketSystem->SetStatistic(OwedSpin(id), 1, /*ignoreEvent=*/true);
    LaunchSpin(id, {this, settle});
}

void ShopUIService::LaunchSpin(const std::string& id, const Action<const Prizes&>& onSuccess) {
    // Both outcomes are wrapped by the waiting object, so that the wait is tied to the spin's
    // reply whether it succeeds or fails. On failure the player sees the popup and onSuccess is
    // not called.
    const auto launch = [=, this](const Waiting& waiting) {
        _spinsAdapter->LaunchSpin(id, waiting.Then<const Prizes&>(onSuccess),
                                  waiting.Then<int>({this, &ShopUIService::ShowFailure}));
    };
    _waitingService->While({this, launch}, {this, &ShopUIService::ShowFailure});
}

void ShopUIService::ShowFailure() {
    // The same general message serves failed purchases and failed spins, so the cause is not
    // shown.
    _popups->ShowLabelPopup("UI_LABEL_POPUP_TITLE", "ERROR_DESCRIPTION");
}

} // namespace game
