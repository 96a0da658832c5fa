#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenu.h"
#include "game/features/rotating_events/ui/older/QuestRotatingEventProgressMenu.h"
#include "game/features/shop/ui/ShopOfferWidget.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/hud/HudParts.h"
#include "game/hud/MainMenu.h"
#include "game/park/analytics/IGameAnalyticsCustomDimensionsService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

/// What the two menus that sell the event's pass share.
class QuestRotatingEventPassMenu : public MarketMenu {
public:
    static void Describe(Type<QuestRotatingEventPassMenu>& type) { INJECT(_uiService, _rotatingEventsUIService); }

    bool HideCameraOnShow() const override { return false; }

protected:
    void OnPassBought() {
        if (const auto progress = UiSystem->FindVisibleMenu<QuestRotatingEventProgressMenu>()) {
            progress->Refresh();
        }
        if (const auto hub = UiSystem->FindVisibleMenu<QuestRotatingEventHubMenu>()) {
            hub->Refresh();
        }
        UiSystem->GetMainMenu().RefreshQuestRotatingEventBoard();
        game::StartRoutine(*_rotatingEventsUIService, CloseAndShowPass());
    }

    Inject<IQuestRelatedRotatingEventUIService> _uiService;

private:
    Routine CloseAndShowPass() {
        co_await UiSystem->CloseMenu(this);
        _rotatingEventsUIService->ShowInAppRewards({});
    }

    Inject<RotatingEventsUIService> _rotatingEventsUIService;
};

/// Sells the pass on a screen of its own.
class QuestRotatingEventVipOfferMenu : public QuestRotatingEventPassMenu {
public:
    static void Describe(Type<QuestRotatingEventVipOfferMenu>& type) {
        INJECT(_rotatingEventsService, _inAppsUIService, _inAppPurchaseAdapter, _premiumResearchSystem,
               _customDimensionsService);
        FIELDS(_rideImage, _rideDioramaImage, _priceLabel, _timeLeftLabel);
        PARTS(_buyButton);
    }

protected:
    void SubscribeToEventsInternal() override {
        MarketMenu::SubscribeToEventsInternal();
        Listen(_buyButton->onClick, {this, &QuestRotatingEventVipOfferMenu::PurchasePremiumPass});
    }

    void PreShow() override {
        MarketMenu::PreShow();
        const std::string rideId = _uiService->GetCurrentEventTokenGeneratorId();
        _rideImage->SetSprite(_uiService->GetEventRideEntrySprite(rideId));
        _rideDioramaImage->SetSprite(_uiService->GetEventRideSprite(rideId));
        _priceLabel->SetText(_inAppsUIService->GetInAppPrice(RotatingEventConstants::PREMIUM_PASS_IN_APP_ID));
        RefreshTime();
    }

    void TickInternal(float deltaTime) override {
        MarketMenu::TickInternal(deltaTime);
        RefreshTime();
    }

private:
    void RefreshTime() {
        const int seconds = _rotatingEventsService->eventController()->timeToFinish();
        _timeLeftLabel->SetText(ToCountdown(std::max(seconds, 0)));
        _buyButton->GetNode().SetActive(seconds > 0);
    }

    void PurchasePremiumPass() {
        const auto onBought = [this](const OfferTakingResult&) {
            _premiumResearchSystem->RefreshAll();
            _customDimensionsService->UpdateDimension03();
            OnPassBought();
        };
        _inAppPurchaseAdapter->Purchase(RotatingEventConstants::PREMIUM_PASS_IN_APP_ID,
                                        {RotatingEventConstants::REWARD_CONTEXT}, ShowPurchaseError(*UiSystem->Popups),
                                        {this, onBought});
    }

    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<IGameAnalyticsCustomDimensionsService> _customDimensionsService;
    Ref<Image> _rideImage;
    Ref<Image> _rideDioramaImage;
    Ref<Label> _priceLabel;
    Ref<Label> _timeLeftLabel;
    Ref<GalvoraButton> _buyButton;
};

/// Sells the pass with the shop's card, over the hub.
class QuestRotatingEventVipOfferMiniMenu : public QuestRotatingEventPassMenu, public IShopOfferWidgetEventListener {
public:
    static void Describe(Type<QuestRotatingEventVipOfferMiniMenu>& type) { PARTS(_shopOfferWidget); }

    void OnOfferClicked(ShopOfferWidget& offer) override {
        _uiService->PurchaseOffer(offer.Model()->InAppId(), {this, [this] { OnPassBought(); }});
    }

protected:
    void PreShow() override {
        MarketMenu::PreShow();
        _shopOfferWidget->SetListener(this);
        ShowModel(*_shopOfferWidget, _uiService->GetShopOfferWidgetModel());
    }

private:
    Ref<ShopOfferWidget> _shopOfferWidget;
};

REGISTER(QuestRotatingEventPassMenu);
REGISTER(QuestRotatingEventVipOfferMenu);
REGISTER(QuestRotatingEventVipOfferMiniMenu);

void GalvoraUISystem::ShowQuestRotatingEventVipOfferMenu() {
    ShowMenu(GetMenu<QuestRotatingEventVipOfferMenu>());
}

void GalvoraUISystem::ShowQuestRotatingEventVipOfferMiniMenu() {
    ShowMenu(GetMenu<QuestRotatingEventVipOfferMiniMenu>());
}

} // namespace game
