// A page of the managers' menu. Only its prefab names this class.

#include "engine/ui/layout/LayoutGroup.h"
#include "game/features/managers/ui/list/EventAlertPopup.h"
#include "game/features/managers/ui/list/GeneratorManagerFilterDropdown.h"
#include "game/features/managers/ui/list/GeneratorManagersMenuUIService.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

/// The managers of one rarity: those who are hired, above those who are not.
class GeneratorManagersListSubMenu : public SubMenuView<IGeneratorManagersListSubMenuUIModel>,
                                     public GeneratorManagerFilterDropdown::Listener {
public:
    static void Describe(Type<GeneratorManagersListSubMenu>& type);

    void OnFilterSelected(eGeneratorManagerFilterType filterType) override {
        const auto hired = _model->AvailableManagersSorted(rarity, filterType);
        _availablesPool->ShowWidgets(hired);

        const auto idOf = [](const Ref<IGeneratorManagerCardUIModel>& card) { return card->Id(); };
        List<std::string> order = hired.Select(idOf);
        order.AddRange(_model->LockedManagers(rarity).Select(idOf));
        _menuService->SetManagersOrdered(order);
    }

private:
    /// Below the hired managers, when no others follow.
    static constexpr float LastPadding = 150;

    void InitializeInternal() override {
        SubMenuView::InitializeInternal();
        _availablesPool->SetListener(_menuService);
        _lockedPool->SetListener(_menuService);
        availablesRegularPadding = _availablesLayout->Padding().bottom;
    }

    void SubscribeToEventsInternal() override {
        Listen(_buyButton->onClick, {this, &GeneratorManagersListSubMenu::OnBuyButtonClicked});
    }

    void PreShow() override {
        _managersService->MarkManagersAsSeen();
        _eventAlertPopup->HideInstantly();
    }

    void PostShow() override {
        if (WorksElsewhere()) {
            _eventAlertPopup->Show();
        }
    }

    void PreHide() override { _eventAlertPopup->Hide(); }

    void RefreshInternal() override {
        OnFilterSelected(eGeneratorManagerFilterType::NONE);
        _noHiredManagers->SetActive(_availablesPool->Widgets().IsEmpty());

        const auto locked = _model->LockedManagers(rarity);
        _lockedPool->GetNode().SetActive(!locked.IsEmpty());
        _lockedPool->ShowWidgets(locked);
        Insets padding = _availablesLayout->Padding();
        padding.bottom = locked.IsEmpty() ? LastPadding : availablesRegularPadding;
        _availablesLayout->SetPadding(padding);
    }

    bool WorksElsewhere() const { return IsEventList() != _model->IsEventIsland(); }
    bool IsEventList() const { return rarity == eGeneratorManagerRarity::EVENT; }

    void OnBuyButtonClicked() {
        if (IsEventList()) {
            _menuService->OnBuyEventManagersButtonClicked();
        } else {
            _menuService->OnBuyManagersButtonClicked();
        }
    }

    Inject<IGeneratorManagersMenuUIService> _menuService;
    Inject<IGeneratorManagersUIService> _managersService;

    eGeneratorManagerRarity rarity = eGeneratorManagerRarity::COMMON;
    Ref<GeneratorManagerCardWidgetsPool> _availablesPool;
    Ref<LayoutGroup> _availablesLayout;
    Ref<GeneratorManagerCardWidgetsPool> _lockedPool;
    Ref<ParallaxEffect> _pattern;
    Ref<GalvoraButton> _buyButton;
    Ref<Node> _noHiredManagers;
    Ref<EventAlertPopup> _eventAlertPopup;
    float availablesRegularPadding = 32;
};

DESCRIBE(GeneratorManagersListSubMenu) {
    INJECT(_menuService, _managersService);
    FIELDS(rarity, _availablesLayout, _noHiredManagers);
    PARTS(_availablesPool, _lockedPool, _pattern, _buyButton, _eventAlertPopup);
}

REGISTER(EventAlertPopup);

} // namespace game
