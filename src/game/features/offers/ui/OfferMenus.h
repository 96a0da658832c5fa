// What the menus of offers share.
#pragma once

#include "game/base/server/GachaPrizesModel.h"

namespace game {

class GalvoraUISystem;
class Menu;

/// Closes a menu whatever lies on top of it, such as the rewards of its purchase, and then goes on.
void CloseOfferMenu(GalvoraUISystem& ui, const Ref<Menu>& menu, const Action<>& onClosed = {});

/// Asks whether to let an offer go that will not come back.
void AskToGiveUpOffer(GalvoraUISystem& ui, const Action<>& onAccept, const Action<>& onCancel = {});

/// A text of one place, filled with a time left: "Ends in 2d 5h".
std::string FormatTimeLeft(const std::string& key, int seconds, int maxTimeUnits = 2);

/// "Expires in 1d 5h 30m".
std::string FormatExpiry(int seconds);
/// "-40%".
std::string FormatOffValue(float percent);

} // namespace game
