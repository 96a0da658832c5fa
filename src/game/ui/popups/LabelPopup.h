#pragma once

#include "game/ui/popups/MessagePopup.h"

namespace game {

/// A message from the game's texts, such as the report of an error.
class LabelPopup : public MessagePopup {
public:
    void OnAndroidBackButtonClicked() override;

    void PlayErrorSound();

    Action<> OnClose; ///< Called when the player closes it, with the button or the back key.
};

} // namespace game
