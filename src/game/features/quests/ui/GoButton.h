#pragma once

#include "game/ui/buttons/GalvoraButton.h"

namespace game {

/// Leads to where a quest is worked on. Where it comes up under the last tap, which was for "Claim", it rests until the
/// player has had the time to see it, so that a double tap does not lead away.
class GoButton : public GalvoraButton {
public:
    bool CanBePressed() const override;

protected:
    void OnEnable() override;

private:
    double _restsUntil = 0;
    Vec2 _lastTap{0}; ///< Before it came up.
};

} // namespace game
