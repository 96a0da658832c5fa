#include "game/features/offers/no_ads/ui/TimedOfferMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/EpicResearchView.h"
#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/NoAdsQualitySealComboController.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/offers/ui/OfferPriceView.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {
namespace {

constexpr float LimitedDiscount = 0.5f;

} // namespace

void GalvoraUISystem::ShowNoAdsQualitySealMenu() {
    if (_container->Resolve<NoAdsQualitySealComboController>()->IsDiscountActive()) {
        ShowMenu(GetMenu<NoadsQualitySealMenu>());
    }
}

DESCRIBE(TimedOfferMenu) {
    INJECT(_marketSystem, _inAppsUIService, _premiumResearchSystem, _purchaseService);
    FIELDS(_priceView, _limitOffer, _limitOfferTimer);
    PARTS(_buyButton);
}

void TimedOfferMenu::Refresh() {
    inAppStaticModel = Offer().GetInAppStaticModel();
    const std::string inAppId = Offer().GetInAppId();
    const bool isLimited = Offer().IsDiscountActive();
    _priceView->Show(_inAppsUIService->GetOriginalInAppPriceWithDiscount(inAppId, LimitedDiscount),
                     _inAppsUIService->GetInAppPrice(inAppId), isLimited ? LimitedDiscount : 0);
    _limitOffer->SetActive(isLimited);
    if (isLimited) {
        _limitOfferTimer->SetText(ToShortReadableTime(Offer().GetLimitOfferRemainingTime()));
    }
}

void TimedOfferMenu::SubscribeToEventsInternal() {
    InAppMarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &TimedOfferMenu::OnBuyButtonClick});
}

void TimedOfferMenu::PreShow() {
    InAppMarketMenu::PreShow();
    Refresh();
}

void TimedOfferMenu::OnPurchaseSuccess(const OfferTakingResult& result) {
    _purchaseService->Present(inAppStaticModel, result);
    CloseOfferMenu(*UiSystem, this);
}

void TimedOfferMenu::ShowSeal(EpicResearchView& view) const {
    const std::string& researchId = _marketSystem->CurrentIslandModel()->staticModel->quality_research_id;
    view.RefreshData(_premiumResearchSystem->GetResearchStaticModel(researchId));
}

DESCRIBE(NoadsQualitySealMenu) {
    INJECT(_comboController);
    FIELDS(_epicResearchView);
}

void NoadsQualitySealMenu::Refresh() {
    if (!Offer().IsDiscountActive()) {
        CloseOfferMenu(*UiSystem, this);
        return;
    }
    TimedOfferMenu::Refresh();
    ShowSeal(*_epicResearchView);
}

const TimedOfferController& NoadsQualitySealMenu::Offer() const {
    return *_comboController;
}

void NoadsQualitySealMenu::InitializeInternal() {
    TimedOfferMenu::InitializeInternal();
    context = {"QUALITY_SEAL"};
}

DESCRIBE(QualitySealMenu::QualitySealTheme) {
    FIELDS(descriptionKey, background, isPremanent);
}

DESCRIBE(QualitySealMenu) {
    INJECT(_qualitySealController);
    FIELDS(_epicResearchView, _descriptionLabel, _permanentLabel, _themes);
}

void QualitySealMenu::Refresh() {
    TimedOfferMenu::Refresh();
    ShowSeal(*_epicResearchView);

    const QualitySealTheme theme = _themes.GetOr(UiSystem->GetCurrentIslandId(), _themes.At("main"));
    for (const auto& [islandId, other] : _themes) {
        other.background->SetActive(other.background == theme.background);
    }
    _permanentLabel->SetActive(theme.isPremanent);
    _descriptionLabel->SetText(Localization::Get(theme.descriptionKey));
}

const TimedOfferController& QualitySealMenu::Offer() const {
    return *_qualitySealController;
}

void QualitySealMenu::InitializeInternal() {
    TimedOfferMenu::InitializeInternal();
    context = {"QUALITY_SEAL"};
}

DESCRIBE(GeneralManagerMenu) {
    INJECT(_generalManagerController, _assetProvider);
    FIELDS(_picture, _title, _hoursLabel, _unlimitedLabel, _buyArea, _obtainedArea);
}

void GeneralManagerMenu::Refresh() {
    TimedOfferMenu::Refresh();
    const IslandStaticModel& island = *_marketSystem->CurrentIslandModel()->staticModel;
    if (const Ref<Sprite> picture = _assetProvider->ProvideResourceByName(island.manager_icon)) {
        _picture->SetSprite(picture);
    }
    _title->SetText(Localization::Get(island.manager_localization_key));
    _hoursLabel->SetText(Localization::Get(island.is_event_island ? "UI_DIRECTOR_BENEFIT_QUEST_EVENT" : "UI_10_HOURS"));
    _unlimitedLabel->SetActive(!island.is_event_island);
    _buyArea->SetActive(!_marketSystem->HasGeneralManager());
    _obtainedArea->SetActive(_marketSystem->HasGeneralManager());
}

const TimedOfferController& GeneralManagerMenu::Offer() const {
    return *_generalManagerController;
}

void GeneralManagerMenu::InitializeInternal() {
    TimedOfferMenu::InitializeInternal();
    context = {"GENERAL_MANAGER"};
}

} // namespace game
