/*
 * Declares the menu that joins tab buttons, pages and badges. It listens to the tab buttons
 * itself, and passes their choice on to the controller of the pages. Other code opens it at a
 * given tab through SelectSubmenu, whose enum value doubles as the tab's index.
 */
#pragma once

#include "game/ui/menus/MarketMenu.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/submenus/SubMenusController.h"
#include "game/ui/widgets/tabs/TabButtonsGroup.h"

namespace engine {
class Image;
} // namespace engine

namespace game {

class AlertsBadgesControllerWidget;
class IGeneratorManagersMenuUIModel;
class IGeneratorManagersMenuUIService;

// Adds nothing to its base but a type of its own, under which it is registered.
class GeneratorManagersSubMenusController : public SubMenusController {};

/// The player's managers, on three tabs: those of the rides, the legendary one, and those of the event.
class GeneratorManagersMenu : public MarketMenu, public ITabButtonEventsListener {
public:
    using eSubMenu = eGeneratorManagersSubMenu;

    static void Describe(Type<GeneratorManagersMenu>& type);

    void SetData(const Ref<IGeneratorManagersMenuUIModel>& model);
    void SelectSubmenu(eSubMenu submenu, bool instantly);
    // Redraws from the model at hand; it does not fetch a new one.
    void Refresh() override;
    void OnTabSelected(int selectedTabIndex, std::optional<int> prevTabIndex) override;

protected:
    void InitializeInternal() override;
    void PreShow() override;
    void PreHide() override;
    void GainFocusInternal() override;

private:
    void ChangeBackgroundColor(int index);

    Inject<IGeneratorManagersMenuUIService> _menuService;
    Ref<GeneratorManagersSubMenusController> _subMenusController;
    Ref<TabButtonsGroup> _tabButtonsGroup;
    Ref<Node> _eventTabButton;
    Ref<AlertsBadgesControllerWidget> _badgesController;
    Ref<Image> _background;
    Ref<Image> _gradient;
    Array<Color> backgroundColors; ///< By tab, as are the next.
    Array<Color> gradientColors;

    // Replaced before each showing, so it should not be kept elsewhere for longer than that.
    Ref<IGeneratorManagersMenuUIModel> _model;
};

} // namespace game
