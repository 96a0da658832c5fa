/*
 * Applies, removes and logs bonuses by hand, using the ids and the value held in the component's
 * fields. Each method first checks the ids it needs, and logs an error instead of calling the
 * bonus system when one is empty.
 */
#include "game/park/bonuses/BonusesShortcuts.h"

#include "engine/core/locale/Format.h"
#include "game/park/bonuses/IBonusesSystem.h"

namespace game {

namespace {

constexpr const char* PEOPLE_ID_FORMAT = "PEOPLE_{0}";
constexpr int VisitorCount = 500;
constexpr const char* CannotApply = "#Bonus# Could not apply bonus. Bonus ID or OwnerID are not valid";

} // namespace

DESCRIBE(BonusesShortcuts) {
    INJECT(_bonusesSystem);
    FIELDS(_ownerID, _bonusID, _bonusValue);
    METHODS(ApplyBonus, RemoveBonus, GetBonus, ApplyLocalBonus);
}

void BonusesShortcuts::ApplyBonus() {
    if (_ownerID.empty() || _bonusID.empty()) {
        Log::Error(CannotApply);
        return;
    }
    // The owner field serves as the source here, so applying again with the same owner replaces
    // the value instead of adding to it.
    _bonusesSystem->UpdateGlobalBonus(_bonusID, _ownerID, _bonusValue);
}

void BonusesShortcuts::RemoveBonus() {
    if (_ownerID.empty() || _bonusID.empty()) {
        Log::Error("#Bonus# Could not remove bonus. Bonus ID or OwnerID are not valid");
        return;
    }
    _bonusesSystem->RemoveGlobalBonus(_bonusID, _ownerID);
}

void BonusesShortcuts::GetBonus() {
    if (_bonusID.empty()) {
        Log::Error("#Bonus# Could not get bonus. Bonus ID is not valid");
        return;
    }
    Log::Info(Format("#Bonus# Bonus {0} has a value of {1}", _bonusID, _bonusesSystem->GetGlobalBonus(_bonusID)));
}

void BonusesShortcuts::ApplyLocalBonus() {
    if (_bonusID.empty()) {
        Log::Error(CannotApply);
        return;
    }
    // Covers PEOPLE_0 to PEOPLE_499. The fixed source makes a repeat call replace the earlier
    // value, and RemoveBonus does not undo it, as that touches global bonuses only.
    for (int visitor = 0; visitor < VisitorCount; ++visitor) {
        _bonusesSystem->UpdateLocalBonus(Format(PEOPLE_ID_FORMAT, visitor), _bonusID, "SHORTCUT", _bonusValue);
    }
}

} // namespace game
