#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Label;
}

namespace game {

class IPiratesMenuUIService;

/// Tells the player that the points so far are safe.
class PiratesGoalCheckPopup : public PopupMenu {
public:
    static constexpr const char* SHIELD_SOUND = "shield_sound";

    static void Describe(Type<PiratesGoalCheckPopup>& type);

    void SetData();
    void OnCloseButtonClicked() override;

protected:
    void PostShow() override;

private:
    Inject<IPiratesMenuUIService> _piratesMenuUIService;
    Ref<Label> _pointsLabel;
};

} // namespace game
