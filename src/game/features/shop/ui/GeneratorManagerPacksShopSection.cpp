/*
 * Shows manager packs and handles the taps on them. The section registers itself as the pool's
 * listener once, at initialization, and each refresh asks the UI service for the models to show. A
 * gem purchase goes through a confirmation popup, while a video claim goes straight to the
 * service.
 */
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/features/shop/ui/SpinShopWidget.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIComponent.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

/// The packs of managers' cards, of the islands or of the event.
class GeneratorManagerPacksShopSection : public SimpleShopSection, public ISpinShopWidgetEventsListener {
public:
    static void Describe(Type<GeneratorManagerPacksShopSection>& type);

    void OnBuyButtonClicked(const std::string& spinId) override { _popups->ShowManagersPackConfirmationPopup(spinId); }

    void OnVideoButtonClicked(const std::string& spinId) override {
        // The id is copied into the callback, because the reference passed in may be gone by the
        // time the claim finishes.
        const auto onOpened = [this, spinId] {
            _biGameEventUseCases->EnqueueUniqueObjectiveEvent("open_manager_pack", {}, {spinId});
            _widgetsPool->RefreshWidgets();
        };
        _uiService->ClaimFreeCounterSpin(spinId, {this, onOpened});
    }

protected:
    void InitializeInternal() override { _widgetsPool->SetListener(this); }

    void RefreshInternal() override {
        // The flag selects the event's packs; a section under another id gets the islands' packs.
        _widgetsPool->ShowWidgets(
            _uiService->GetGeneratorManagersPacksUIModels(ShopSection() == eShopSection::EVENT_MANAGERS));
    }

private:
    Inject<BiGameEventUseCases> _biGameEventUseCases;
    Inject<PopupsSystem> _popups;
    Ref<SpinShopWidgetsPool> _widgetsPool;
};

DESCRIBE(GeneratorManagerPacksShopSection) {
    INJECT(_biGameEventUseCases, _popups);
    PARTS(_widgetsPool);
}

} // namespace game
