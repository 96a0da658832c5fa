/*
 * Works out the bank's capacity from its rules and its level.
 */
#include "game/features/offers/piggy_bank/PiggyBankModel.h"

#include "game/features/offers/piggy_bank/IPiggyBankStaticModel.h"

namespace game {

int PiggyBankModel::MaxLevel() const {
    return staticModel->ExtraByLevel().Count() - 1;
}

int PiggyBankModel::MaxAmountWithExtra() const {
    return staticModel->MaximumAmount() + GetExtraGems();
}

int PiggyBankModel::GetExtraGemsForLevel(int level) const {
    // Clamping holds a level beyond the list, such as one loaded from a save, at the last entry:
    // level 7 with 5 entries reads index 4.
    return staticModel->ExtraByLevel()[Clamp(level, 0, MaxLevel())];
}

} // namespace game
