#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Label;
}

namespace game {

class GalvoraButton;
class IPiratesMenuUIService;

/// The last chest has been found. Only its button closes it.
class PiratesWinPopup : public PopupMenu {
public:
    static void Describe(Type<PiratesWinPopup>& type);

    void SetData();
    /// Its button also pays what was won.
    bool CanClose() const override { return false; }

protected:
    void SubscribeToEventsInternal() override;

private:
    void OnClaimClicked();

    Inject<IPiratesMenuUIService> _piratesMenuUIService;
    Ref<GalvoraButton> _claimButton;
    Ref<Label> _pointsLabel;
};

} // namespace game
