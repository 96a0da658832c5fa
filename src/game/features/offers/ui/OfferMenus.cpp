/*
 * Holds what the offers' menus share: closing a menu and then going on, asking before an offer is
 * given up, and the texts for times and discounts.
 */
#include "game/features/offers/ui/OfferMenus.h"

#include "engine/core/locale/Localization.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/PopupMenu.h"

namespace game {
namespace {

// Takes its arguments by value, because a coroutine outlives the call that starts it and
// references could dangle after the first wait.
Routine CloseThen(Ref<GalvoraUISystem> ui, Ref<Menu> menu, Action<> onClosed) {
    if (menu) {
        co_await ui->CloseMenu(menu);
    }
    // Without a menu this runs with no close to wait for.
    onClosed();
}

} // namespace

void CloseOfferMenu(GalvoraUISystem& ui, const Ref<Menu>& menu, const Action<>& onClosed) {
    StartRoutine(ui, CloseThen(ui, menu, onClosed));
}

void AskToGiveUpOffer(GalvoraUISystem& ui, const Action<>& onAccept, const Action<>& onCancel) {
    // The popup is looked up on accepting, when it is the one that asks.
    const auto accept = [&ui, onAccept] { CloseOfferMenu(ui, ui.Popups->CurrentPopup(), onAccept); };
    ui.Popups->ShowBinaryChoicePopup("UI_ONE_TIME_OFFER_CLOSE_TITLE", "UI_ONE_TIME_OFFER_CLOSE_DESC", {&ui, accept},
                                     onCancel);
}

std::string FormatTimeLeft(const std::string& key, int seconds, int maxTimeUnits) {
    return Localization::GetFormatted(key, ToShortReadableTime(std::max(seconds, 0), maxTimeUnits));
}

std::string FormatExpiry(int seconds) {
    return FormatTimeLeft("UI_EXPIRES_IN", seconds, /*maxTimeUnits=*/3);
}

std::string FormatOffValue(float percent) {
    // Rounded to whole percents: 39.6 gives "-40%".
    return fmt::format("-{}%", RoundToInt(percent));
}

} // namespace game
