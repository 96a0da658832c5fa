#pragma once

#include "game/Game.h"

namespace game::ui {

class PopupsSystem;

/// The park's menus.
class GalvoraUISystem : public Component {
public:
    bool HasMenuVisible() const;
    bool HasPopupVisible() const;
    void OnBuyEvolution();
    void ShowPiggyBankMenu(const Action<>& onClosed = {});
    void ShowMaintenanceMenu();
    /// The scene object of the main HUD.
    Ref<Node> MainMenuNode() const;

    Ref<PopupsSystem> Popups;
};

} // namespace game::ui
