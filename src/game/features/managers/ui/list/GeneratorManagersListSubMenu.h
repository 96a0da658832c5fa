/*
 * Declares the list page that serves any rarity, including the event's: the rarity field alone
 * decides which managers it asks for, which packs its button leads to and which islands count as
 * elsewhere. It listens to the filter dropdown, and refreshes itself through the same handler with
 * no filter.
 */
#pragma once

#include "game/features/managers/ui/list/GeneratorManagerFilterDropdown.h"
#include "game/features/managers/ui/list/GeneratorManagersMenuUIService.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace engine {
class LayoutGroup;
} // namespace engine

namespace game {

class EventAlertPopup;
class GalvoraButton;
class ParallaxEffect;

/// The managers of one rarity: those who are hired, above those who are not.
class GeneratorManagersListSubMenu : public SubMenuView<IGeneratorManagersListSubMenuUIModel>,
                                     public GeneratorManagerFilterDropdown::Listener {
public:
    static void Describe(Type<GeneratorManagersListSubMenu>& type);

    void OnFilterSelected(eGeneratorManagerFilterType filterType) override;

private:
    /// Below the hired managers, when no others follow.
    static constexpr float LastPadding = 150;

    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PostShow() override;
    void PreHide() override;
    void RefreshInternal() override;
    void ShowWhoCanBeUpgraded();
    // Expects the hired cards in the order shown, and adds the locked ones itself.
    void SetManagersOrderCacheForInfoPopup(const IGeneratorManagersListSubMenuUIModel::Cards& hired);
    bool WorksElsewhere() const;
    bool IsEventList() const { return rarity == eGeneratorManagerRarity::EVENT; }
    void OnBuyButtonClicked();

    Inject<IGeneratorManagersMenuUIService> _menuService;
    Inject<IGeneratorManagersUIService> _managersService;

    // Filled in through Describe, so each page can have its own; COMMON holds where nothing else
    // is set.
    eGeneratorManagerRarity rarity = eGeneratorManagerRarity::COMMON;
    Ref<GeneratorManagerCardWidgetsPool> _availablesPool;
    Ref<LayoutGroup> _availablesLayout;
    Ref<GeneratorManagerCardWidgetsPool> _lockedPool;
    Ref<ParallaxEffect> _pattern;
    Ref<GalvoraButton> _buyButton;
    Ref<Node> _noHiredManagers;
    Ref<EventAlertPopup> _eventAlertPopup;
    // The value here lasts only until initialization, which takes the layout's own bottom padding.
    float availablesRegularPadding = 32;
    // True from PreShow until the next refresh, which uses it up.
    bool _isOpening = false;
};

} // namespace game
