#pragma once

#include "game/Game.h"

namespace game::ui {

/// The park's menus.
class GalvoraUISystem : public Component {
public:
    bool HasMenuVisible() const;
    bool HasPopupVisible() const;
    void OnBuyEvolution();
    void ShowPiggyBankMenu(const Action<>& onClosed = {});
};

} // namespace game::ui
