/*
 * Declares a tabbed menu that takes a generator's id as its data and holds one UI model, which it
 * lends out by reference.
 */
#pragma once

#include "game/park/ui/base/TabbedGeneratorMenu.h"

namespace game {

class AlertIndicator;
class IParkingMenuUIModel;
class IParkingMenuUIService;
struct ProductUpgradedEvent;

/// The sheet of the car park.
class ParkingMenu : public TabbedGeneratorMenu {
public:
    // SelectSubmenu casts these values straight to tab indices, so their order has to match that
    // of the tabs: FIGURES selects tab 1.
    enum class eSubmenu { UPGRADES, FIGURES, VEHICLES };

    static void Describe(Type<ParkingMenu>& type);

    const Ref<IParkingMenuUIModel>& Model() const { return _model; }
    void SelectSubmenu(eSubmenu submenu) { SelectTab(static_cast<int>(submenu)); }
    void Refresh() override;

protected:
    void SetDataInternal(const std::string& generatorId) override;
    void OnTabButtonSelected(MarketToggleButton& tab) override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;

private:
    void OnProductUpgraded(const ProductUpgradedEvent& event);

    Inject<IParkingMenuUIService> _menuService;
    Ref<Node> _figuresTabButton;
    Ref<AlertIndicator> _vehiclesAlertIndicator;
    Ref<IParkingMenuUIModel> _model;
};

} // namespace game
