// The rest of the game knows this menu by its opener.

#include "engine/scene/Node.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/features/shop/ui/SpinShopWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIComponent.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

/// Lists the packs of managers' cards, of the islands or of the event.
class BuyManagersPackMenu : public MarketMenu, public ISpinShopWidgetEventsListener {
public:
    static void Describe(Type<BuyManagersPackMenu>& type);

    void SetData(bool showEvent) { _showEvent = showEvent; }
    bool HideCameraOnShow() const override { return false; }

    void OnBuyButtonClicked(const std::string& spinId) override {
        UiSystem->Popups->ShowManagersPackConfirmationPopup(spinId);
    }

    void OnVideoButtonClicked(const std::string& spinId) override {
        _shopUIService->ClaimFreeCounterSpin(spinId, {this, [this, spinId] { OnGachaPurchaseSuccess(spinId); }});
    }

private:
    SpinShopWidgetsPool& ShownPool() const { return _showEvent ? *_widgetsPoolEvent : *_widgetsPool; }

    void PreShow() override {
        MarketMenu::PreShow();
        for (const auto& pool : {_widgetsPool, _widgetsPoolEvent}) {
            pool->SetListener(this);
            pool->GetNode().SetActive(&*pool == &ShownPool());
        }
        ShownPool().ShowWidgets(_shopUIService->GetGeneratorManagersPacksUIModels(_showEvent));
    }

    void OnGachaPurchaseSuccess(const std::string& spinId) {
        _biGameEventUseCases->EnqueueUniqueObjectiveEvent("open_manager_pack", {}, {spinId});
        ShownPool().RefreshWidgets();
    }

    Inject<IShopUIService> _shopUIService;
    Inject<BiGameEventUseCases> _biGameEventUseCases;
    Ref<SpinShopWidgetsPool> _widgetsPool;
    Ref<SpinShopWidgetsPool> _widgetsPoolEvent;
    bool _showEvent = false;
};

DESCRIBE(BuyManagersPackMenu) {
    INJECT(_shopUIService, _biGameEventUseCases);
    PARTS(_widgetsPool, _widgetsPoolEvent);
}

Sequence GalvoraUISystem::ShowBuyManagersPackMenu(bool showEvent) {
    BuyManagersPackMenu& menu = GetMenu<BuyManagersPackMenu>();
    menu.SetData(showEvent);
    return ShowMenu(menu);
}

} // namespace game
