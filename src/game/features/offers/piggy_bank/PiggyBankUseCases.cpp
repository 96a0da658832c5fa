/*
 * Opens the piggy bank's menu unasked when the bank has become full. Each attempt waits a moment,
 * then checks the bank and the screen and asks UnaskedOffers whether it may come.
 */
#include "game/features/offers/piggy_bank/PiggyBankUseCases.h"

#include "game/features/offers/UnaskedOffers.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "platform/device/Preferences.h"

namespace game {

using platform::Preferences;

namespace {

constexpr const char* FullShownKey = "PIGGY_FULL_SHOW";
constexpr float ShowDelaySeconds = 0.15f;

} // namespace

DESCRIBE(PiggyBankUseCases) {
    INJECT(_piggyBankSystem, _uiSystem, _unaskedOffers);
}

void PiggyBankUseCases::TryShowPiggyBankMenu() {
    StartRoutine(*this, ShowSoonIfFull());
}

void PiggyBankUseCases::ResetFullFlag() {
    Preferences::DeleteKey(FullShownKey);
}

Routine PiggyBankUseCases::ShowSoonIfFull() {
    co_await RealSeconds(ShowDelaySeconds);
    // IsBankActive goes first, because a reset that it sets off deletes the key and empties the
    // bank.
    const bool isDue =
        _piggyBankSystem->IsBankActive() && !Preferences::HasKey(FullShownKey) && _piggyBankSystem->Model()->IsFull();
    const bool isParkBare = _uiSystem->IsMainMenuEnabled() && !_uiSystem->HasMenuVisible();
    if (isDue && isParkBare && _unaskedOffers->MayCome()) {
        // Only the key's presence is tested. It is written just before the menu is shown, so an
        // attempt that was blocked can be repeated, and it stays until ResetFullFlag deletes it.
        Preferences::SetInt(FullShownKey, std::numeric_limits<int>::max());
        _uiSystem->ShowPiggyBankMenu();
        _unaskedOffers->OnShown("PIGGY_BANK");
    }
}

} // namespace game
