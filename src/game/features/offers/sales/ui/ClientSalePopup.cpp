#include "game/features/offers/sales/ui/ClientSalePopup.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/offers/no_ads/ui/NewManagerPackOfferPopup.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/ClientSaleUIService.h"
#include "game/features/offers/sales/ui/SalePresentationView.h"
#include "game/features/offers/sales/ui/SalePurchaseButton.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {
namespace {

constexpr int TimerUnits = 3;

void ShowSaleIn(GalvoraUISystem& ui, ClientSalePopupBase& popup, const Ref<SaleStaticModel>& sale) {
    popup.SetClientSaleModel(sale);
    ui.ShowMenu(popup);
}

} // namespace

void PopupsSystem::ShowClientSalePopup(const Ref<SaleStaticModel>& sale) {
    GalvoraUISystem& ui = *_uiSystem;
    ClientSaleService& sales = *_clientSaleService;
    const auto sellsPremiumRide = [&](const std::string& inAppId) {
        const Ref<InAppStaticModel> inApp = sales.GetInAppById(inAppId);
        return inApp && inApp->category_id == MarketSystem::PREMIUM_GENERATOR_SALE_CATEGORY_INDEX;
    };

    sales.AddSaleShow(sale->id);
    if (TestABUtils::NewWelcomePack() && sale->id == ClientSaleService::WelcomePackId) {
        ShowSaleIn(ui, ui.GetMenu<WelcomePackSalePopup>(), sale);
    } else if (TestABUtils::NewFTUE() && sale->id == NewManagerPackOfferPopup::SaleId) {
        ui.GetMenu<NewManagerPackOfferPopup>().SetSale(sale->id);
        ui.ShowMenu(ui.GetMenu<NewManagerPackOfferPopup>());
    } else if (sale->in_apps.Any(sellsPremiumRide)) {
        ui.ShowPremiumGeneratorMenu(sale->id);
    } else if (sales.IsMultiSale(sale->id)) {
        ui.ShowMultiSaleOfferMenu(sale->id);
    } else if (sales.IsWeekendSale(sale->id)) {
        ui.ShowWeekendSaleOfferMenu();
    } else if (!sale->in_apps.IsEmpty()) {
        ShowSaleIn(ui, ui.GetMenu<ClientSalePopup>(), sale);
    }
}

DESCRIBE(ClientSalePopupBase) {
    INJECT(_clientSaleService, _clientSaleUIService, _staticModel);
    FIELDS(_timer, _timerLabel, _buyButton);
}

void ClientSalePopupBase::SetClientSaleModel(const Ref<SaleStaticModel>& sale) {
    _saleStaticModel = sale;
    _inAppStaticModel = nullptr;
    if (!sale) {
        Debug::LogError("Sale static model is null. We shouldn't enter sale menu");
        return;
    }
    if (!_staticModel->salesInfo.Contains(sale->id)) {
        Debug::LogError("Sale info static model is null. We shouldn't enter sale menu");
        return;
    }
    _inAppStaticModel = _clientSaleService->GetInAppByClientSaleId(sale->id);
    if (!_inAppStaticModel) {
        Debug::LogError("In app static model is null. We shouldn't enter sale menu");
        return;
    }
    ShowContents();
    _buyButton->SetData(sale);
}

void ClientSalePopupBase::Refresh() {
    if (!_saleStaticModel) {
        return;
    }
    const int secondsLeft = _clientSaleService->GetClientSaleRemainingTime(_saleStaticModel->id);
    _timer->SetActive(secondsLeft > 0);
    _timerLabel->SetText(FormatTimeLeft("UI_EXPIRES_IN", secondsLeft, TimerUnits));
    if (secondsLeft == 0) {
        Close();
    }
}

void ClientSalePopupBase::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, [this] {
                                     if (_inAppStaticModel) {
                                         OnBuyButtonClick();
                                     }
                                 }});
}

void ClientSalePopupBase::PreShow() {
    PopupMenu::PreShow();
    Refresh();
}

void ClientSalePopupBase::Close() {
    CloseOfferMenu(*UiSystem, this);
}

DESCRIBE(ClientSalePopup) {
    PARTS(_presentation);
}

void ClientSalePopup::OnCloseButtonClicked() {
    if (_saleStaticModel && _saleStaticModel->Type() == ClientSaleType::onetime) {
        AskToGiveUpOffer(*UiSystem, {this, &ClientSalePopup::Close});
    } else {
        ClientSalePopupBase::OnCloseButtonClicked();
    }
}

void ClientSalePopup::ShowContents() {
    _presentation->Show(*_staticModel->salesInfo.At(_saleStaticModel->id), _inAppStaticModel,
                        _clientSaleService->GetSaleItemsByInApp(*_inAppStaticModel));
}

/// A premium ride is seen being built, in place of any rewards.
void ClientSalePopup::OnBuyButtonClick() {
    ClientSalePurchase purchase{.saleId = _saleStaticModel->id,
                                .inAppId = _inAppStaticModel->id,
                                .onSuccessStart = {this, &ClientSalePopup::Close}};
    const auto isRide = [](const Ref<SaleItemStaticModel>& item) {
        return item->Type() == SaleItemType::premium_generator;
    };
    if (_clientSaleService->GetSaleItemsByInApp(*_inAppStaticModel).Keys().Any(isRide)) {
        purchase.rewardsMenu.reset();
    }
    _clientSaleUIService->PurchaseClientSale(purchase);
}

DESCRIBE(WelcomePackSalePopup) {
    FIELDS(_gemsLabel, _boosterNameLabel);
    OPTIONAL_FIELDS(_gachaLabel);
}

void WelcomePackSalePopup::ShowContents() {
    for (const auto& [item, quantity] : _clientSaleService->GetSaleItemsByInApp(*_inAppStaticModel)) {
        if (item->Type() == SaleItemType::gems) {
            _gemsLabel->SetText(fmt::format("+{} {}", quantity, Localization::Get("gems", "RESOURCES")));
        } else if (item->Type() == SaleItemType::timewarp) {
            const std::string time =
                ToShortReadableTime(_staticModel->GetItem(item->id)->timeAmount, /*maxTimeUnits=*/1);
            _boosterNameLabel->SetText(
                fmt::format("{} {} x{}", Localization::Get("UI_SALE_ITEM_TIMEWARP"), time, quantity));
        }
    }
    if (const Ref<GachaViewStaticModel> view = _staticModel->GetGachaView(_inAppStaticModel->gacha);
        view && _gachaLabel) {
        _gachaLabel->SetText(Localization::Get(fmt::format("UI_GACHA_TITLE_{}", view->gacha_index)));
    }
}

void WelcomePackSalePopup::OnBuyButtonClick() {
    _clientSaleUIService->PurchaseClientSale(
        {.saleId = _saleStaticModel->id, .inAppId = _inAppStaticModel->id, .context = "WELCOME_PACK"});
    Close();
}

} // namespace game
