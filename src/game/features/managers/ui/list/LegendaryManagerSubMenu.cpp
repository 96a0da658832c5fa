// A page of the managers' menu. Only its prefab names this class.

#include "game/features/managers/ui/list/EventAlertPopup.h"
#include "game/features/managers/ui/list/GeneratorManagersMenuUIService.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

/// The manager who works for the whole park, and the way to the season pass that has his cards.
class LegendaryManagerSubMenu : public SubMenuView<ILegendaryManagerSubMenuUIModel> {
public:
    static void Describe(Type<LegendaryManagerSubMenu>& type);

private:
    void InitializeInternal() override {
        SubMenuView::InitializeInternal();
        _cardWidget->SetListener(_menuService);
    }

    void SubscribeToEventsInternal() override {
        Listen(_goToSeasonPassButton->onClick, {this, [this] { _menuService->OnGoToSeasonPassButtonClicked(); }});
    }

    void SetDataInternal(const Ref<ILegendaryManagerSubMenuUIModel>& model) override {
        _cardWidget->SetData(model->LegendaryManager());
    }

    void RefreshInternal() override {
        _seasonPassInactive->SetActive(!_model->IsSeasonPassActive());
        _seasonPassActive->SetActive(_model->IsSeasonPassActive());
        _cardWidget->Refresh();
        _menuService->SetManagersOrdered({IGeneratorManagersUIService::LEGENDARY_MANAGER_ID});
    }

    void PreShow() override { _eventAlertPopup->HideInstantly(); }

    void PostShow() override {
        if (_model->IsEventIsland()) {
            _eventAlertPopup->Show();
        }
    }

    void PreHide() override { _eventAlertPopup->Hide(); }

    Inject<IGeneratorManagersMenuUIService> _menuService;
    Ref<GeneratorManagerCardWidget> _cardWidget;
    Ref<Node> _seasonPassInactive;
    Ref<Node> _seasonPassActive;
    Ref<GalvoraButton> _goToSeasonPassButton;
    Ref<EventAlertPopup> _eventAlertPopup;
};

DESCRIBE(LegendaryManagerSubMenu) {
    INJECT(_menuService);
    FIELDS(_seasonPassInactive, _seasonPassActive);
    PARTS(_cardWidget, _goToSeasonPassButton, _eventAlertPopup);
}

} // namespace game
