#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace game::ui {

/// The park's popups. Showing and hiding answer their animation.
class PopupsSystem : public Component {
public:
    Sequence ShowWaitingServerResponsePopup();
    Sequence HideCurrentPopup();
    /// True while the current popup is the one that waits for the server.
    bool IsWaitingServerResponsePopupCurrent() const;
};

} // namespace game::ui
