#pragma once

#include "game/ui/buttons/GalvoraButton.h"

namespace game {

/// Leads to where a quest is worked on. It comes up where "Claim" has been, and rests until the player has had the time
/// to see it, so that a double tap there does not lead away.
class GoButton : public GalvoraButton {
public:
    bool CanBePressed() const override;

protected:
    void OnEnable() override;

private:
    double _restsUntil = 0;
};

} // namespace game
