/*
 * Takes the super video's spin from the tap to its prizes. The video and the gems both end in
 * OnSpinEarned, which saves the spin as owed and only then launches it. When the prizes arrive the
 * debt is taken off and they are shown; when the launch fails it stays, and the next call of
 * WatchVideo launches the spin again without a video. The menu's model reads the same statistic
 * and the daily counter, so it shows an owed spin as ready whatever the counter says.
 */
#include "game/features/offers/super_video/ui/SuperVideoOfferMenuUIService.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/offers/super_video/ui/SuperVideoOfferAccessWidget.h"
#include "game/features/offers/super_video/ui/SuperVideoOfferMenu.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/store/ui/PurchaseConfirmationData.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {
namespace {

constexpr const char* Spin = ISuperVideoOfferMenuUIService::SPIN;
/// A statistic of the park: the spins that were earned and have not arrived yet.
constexpr const char* OwedSpins = "SUPERVIDEO_SPINS_OWED";

} // namespace

/// Follows the spin's daily counter.
class SuperVideoOfferMenuUIModel : public ISuperVideoOfferMenuUIModel {
public:
    static void Describe(Type<SuperVideoOfferMenuUIModel>& type);

    std::string SpinId() const override { return Spin; }
    // Reads what the service's AddOwedSpins writes, so both must use the same statistic.
    bool IsSpinOwed() const override { return _marketSystem->GetStatistic(OwedSpins) > 0; }
    // With a maximum of 5 and 2 counted, 3 are left. An owed spin is already among the counted
    // ones, as it was counted when it was earned.
    int AvailableAttempts() const override { return MaxAttempts() - _spinUseCases->GetSpinCounter(Spin); }
    int MaxAttempts() const override { return _spinUseCases->GetSpinMaxCounter(Spin); }

    bool IsInCooldown() const override {
        // Neither enabled nor used up means waiting. At the maximum this is false, so the menu
        // then shows its claimable visual with no attempts left.
        return !IsSpinOwed() && !_spinUseCases->IsSpinVideoEnabled(Spin) && !_spinUseCases->IsInMaxCounter(Spin);
    }

    GachaItemUIModels GachaModels() const override {
        return GachaItemWidgetUIModel::CreateAll(*_container,
                                                 _staticModel->GetGachaView(_staticModel->GetGachaSpin(Spin)->gacha));
    }

    Ref<IResourceUIModel> Cost() const override {
        const int gems =
            _conversors->CalculateResourceConvertPrize(CurrencyIds::Gems, ISuperVideoOfferMenuUIService::CONTEXT);
        return _resourcesUIService->GetResourceUIModel(eResource::GEMS, gems);
    }

    Ref<IProgressBarLabelModel> CooldownBarModel() const override {
        return _container->Create<SuperVideoOfferCooldownProgressBarUIModel>();
    }

private:
    Inject<Container> _container;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketSystem> _marketSystem;
    Inject<VideoDailyCounterSpinUseCases> _spinUseCases;
    Inject<ConversorsUseCases> _conversors;
    Inject<IResourcesUIService> _resourcesUIService;
};

DESCRIBE(SuperVideoOfferMenuUIModel) {
    INJECT(_container, _staticModel, _marketSystem, _spinUseCases, _conversors, _resourcesUIService);
}

/// Saves each spin as owed from when it is earned until its prizes have come.
class SuperVideoOfferMenuUIService : public ISuperVideoOfferMenuUIService {
public:
    static void Describe(Type<SuperVideoOfferMenuUIService>& type);

    Ref<ISuperVideoOfferMenuUIModel> GetMenuUIModel() const override {
        // A new model at each call does no harm, since it keeps no state and reads everything from
        // the systems.
        return _container->Create<SuperVideoOfferMenuUIModel>();
    }

    GachaItemUIModels GetGachaModels(const Ref<GachaViewStaticModel>& gachaView) const override {
        return GachaItemWidgetUIModel::CreateAll(*_container, gachaView);
    }

    void BuyOffer() override;
    void WatchVideo() override;

private:
    void OnSpinEarned();
    void AddOwedSpins(int count);
    void LaunchSpin();
    void ShowPrizes(const GalvoraSpinsAdapter::Prizes& prizes);
    void OnPrizesShown();

    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<SaveSystem> _saveSystem;
    Inject<VideoDailyCounterSpinUseCases> _spinUseCases;
    Inject<GalvoraSpinsAdapter> _spinsAdapter;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<WaitingService> _waitingService;
};

BIND_UI_SERVICE(ISuperVideoOfferMenuUIService, SuperVideoOfferMenuUIService);

DESCRIBE(SuperVideoOfferMenuUIService) {
    INJECT(_container, _uiSystem, _marketSystem, _saveSystem, _spinUseCases, _spinsAdapter, _rewardsUIService,
           _waitingService);
}

void SuperVideoOfferMenuUIService::BuyOffer() {
    const Ref<ISuperVideoOfferMenuUIModel> model = GetMenuUIModel();
    PurchaseConfirmationData data{.title = Localization::Get("UI_SUPER_VIDEO_PAY_CONFIRMATION_TITLE"),
                                  .info = Localization::Get("UI_SUPER_VIDEO_PAY_CONFIRMATION_DESC"),
                                  .costAmount = model->Cost()->Amount()};
    // The confirmation shows each possible prize with the first of its preview icons.
    for (const Ref<IGachaItemWidgetUIModel>& item : model->GachaModels()) {
        data.previewModels.Add(
            New<CommonPurchasePreviewWidgetUIModel>(item->TitleIcon(), item->Title(), item->PreviewIcons().First()));
    }
    // Runs only after the player confirms. The use case checks then that the spin is still
    // enabled, and does nothing if it no longer is.
    const auto pay = [this] {
        _spinUseCases->PayToSkipPremiumVideoForSpin(SPIN, CONTEXT, {this, &SuperVideoOfferMenuUIService::OnSpinEarned});
    };
    _uiSystem->ShowPurchaseConfirmationMenu(data, {this, pay});
}

void SuperVideoOfferMenuUIService::WatchVideo() {
    // An owed spin goes past the use cases and their gate: it has been counted already, and the
    // wait that began with it must not hold it back.
    if (GetMenuUIModel()->IsSpinOwed()) {
        LaunchSpin();
    } else {
        _spinUseCases->PlayPremiumVideoForSpin(SPIN, CONTEXT, {this, &SuperVideoOfferMenuUIService::OnSpinEarned});
    }
}

void SuperVideoOfferMenuUIService::OnSpinEarned() {
    // Saved before the launch, so that a spin whose launch fails or is cut off is still owed the
    // next time.
    AddOwedSpins(1);
    LaunchSpin();
}

void SuperVideoOfferMenuUIService::AddOwedSpins(int count) {
    // One earned spin takes the statistic from 0 to 1, and its prizes take it back to 0. Each
    // change is saved at once.
    _marketSystem->SetStatistic(OwedSpins, _marketSystem->GetStatistic(OwedSpins) + count, /*ignoreEvent=*/true);
    _saveSystem->Save();
}

void SuperVideoOfferMenuUIService::LaunchSpin() {
    // Serves both a wait that fails and a launch that fails. Neither touches the owed spins, so
    // the player can try again.
    const Action<> showError{this, [this] { _uiSystem->Popups->ShowErrorPopup(); }};
    const auto launch = [this, showError](const Waiting& waiting) {
        _spinsAdapter->LaunchSpin(
            SPIN, waiting.Then<const GalvoraSpinsAdapter::Prizes&>({this, &SuperVideoOfferMenuUIService::ShowPrizes}),
            waiting.Then<int>({this, showError}));
    };
    _waitingService->While({this, launch}, showError);
}

void SuperVideoOfferMenuUIService::ShowPrizes(const GalvoraSpinsAdapter::Prizes& prizes) {
    // Taken off as soon as the prizes are here and before they are shown. Otherwise, a game closed
    // during the rewards would launch the same spin again.
    AddOwedSpins(-1);
    _rewardsUIService->ShowRewards(prizes, {this, &SuperVideoOfferMenuUIService::OnPrizesShown},
                                   eRewardsMenuType::GACHA_BALL);
}

void SuperVideoOfferMenuUIService::OnPrizesShown() {
    // Looked up only now, since the player may have left the menu in the meantime; it can be
    // empty.
    const Ref<SuperVideoOfferMenu> menu = _uiSystem->FindVisibleMenu<SuperVideoOfferMenu>();
    // After the day's last spin there is nothing more to offer, so the menu closes. CloseOfferMenu
    // copes with an empty menu; the refresh below needs the check.
    if (_spinUseCases->IsInMaxCounter(SPIN)) {
        CloseOfferMenu(*_uiSystem, menu);
    } else if (menu) {
        menu->Refresh();
    }
}

} // namespace game
