#pragma once

#include "game/ui/menus/MarketMenu.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

class BackgroundParallax;
class MarketSystem;
class MarketToggleButton;
class OfficeManagerTab;

/// The office, where the player builds the island's rides or reads the park's figures.
class OfficeManagerMenu : public MarketMenu {
public:
    using Tab = eOfficeManagerTab;

    static void Describe(Type<OfficeManagerMenu>& type);

    Tab SelectedTab() const { return _selectedTab; }

    /// Also hides the tab buttons: a menu that is opened on a tab shows only that one.
    void SetSelectedTab(Tab tab);

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PreHide() override;
    void TickInternal(float deltaTime) override;

private:
    void SelectTab(Tab tab, float duration);
    void ShowTab(Tab tab, float duration);
    Sequence HideTab(OfficeManagerTab& tab, float duration);
    void FinishTabChange();
    void RefreshBuildingsAlert();
    void OnTabButtonSelected(MarketToggleButton& button);
    OfficeManagerTab& CurrentTab() const;
    MarketToggleButton& ButtonOf(Tab tab) const;

    Inject<MarketSystem> _marketSystem;
    Ref<CanvasGroup> _tabsArea;
    Array<Ref<OfficeManagerTab>> _tabs; ///< In the order of `Tab`, as are the buttons.
    Ref<Node> _buildingsAlert;
    Ref<BackgroundParallax> _background;

    List<Ref<MarketToggleButton>> _tabButtons;
    Tab _selectedTab = Tab::Buildings;
    Sequence _showing;
    Sequence _hiding;
};

} // namespace game
