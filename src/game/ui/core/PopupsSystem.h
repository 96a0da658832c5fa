#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace game::ui {

/// The park's popups. Showing and hiding answer their animation.
class PopupsSystem : public Component {
public:
    Sequence ShowWaitingServerResponsePopup();
    Sequence HideCurrentPopup();
};

} // namespace game::ui
