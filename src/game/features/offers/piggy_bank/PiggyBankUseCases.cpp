#include "game/features/offers/piggy_bank/PiggyBankUseCases.h"

#include "game/features/offers/UnaskedOffers.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "platform/device/Preferences.h"

namespace game {

using platform::Preferences;

namespace {

constexpr const char* FullShownKey = "PIGGY_FULL_SHOW";

} // namespace

DESCRIBE(PiggyBankUseCases) {
    INJECT(_piggyBankSystem, _uiSystem, _unaskedOffers);
}

void PiggyBankUseCases::TryShowPiggyBankMenu() {
    _unaskedOffers->Postpone({this, &PiggyBankUseCases::ShowIfFull});
}

void PiggyBankUseCases::ResetFullFlag() {
    Preferences::DeleteKey(FullShownKey);
}

void PiggyBankUseCases::ShowIfFull() {
    if (_piggyBankSystem->IsBankActive() && !Preferences::HasKey(FullShownKey) && _piggyBankSystem->Model()->IsFull()) {
        Preferences::SetInt(FullShownKey, std::numeric_limits<int>::max());
        _uiSystem->ShowPiggyBankMenu();
        _unaskedOffers->OnShown("PIGGY_BANK");
    }
}

} // namespace game
