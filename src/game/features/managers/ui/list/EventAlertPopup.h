#pragma once

#include "game/ui/widgets/popups/InfoPopupWidget.h"

namespace game {

/// Warns that the managers on the page do not work on the island that the player is on.
class EventAlertPopup : public InfoPopupWidget<int> {};

} // namespace game
