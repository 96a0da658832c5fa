/*
 * Turns the bank's current state into the numbers and texts of its menu. Progress, the reached
 * checks and the discount rest on Shown, which leaves out the gems that are still in the resources
 * cache, so the bar grows as they land. CurrentGemsAmount counts them already, so the two amounts
 * may differ for a while.
 */
#include "game/features/offers/piggy_bank/ui/PiggyBankMenuModel.h"

#include "engine/core/locale/Localization.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/piggy_bank/IPiggyBankStaticModel.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

constexpr const char* ReferencePackId = "tokens_1";
constexpr float MinimumProgress = 0.5f;

float Ratio(int part, int whole) {
    // A whole of zero or less gives 0 instead of a division by zero, for example when the maximum
    // equals the minimum.
    return whole > 0 ? static_cast<float>(part) / static_cast<float>(whole) : 0;
}

} // namespace

DESCRIBE(PiggyBankMenuModel) {
    INJECT(_piggyBankSystem, _inAppsUIService, _resourcesCache);
}

std::string PiggyBankMenuModel::Info() const {
    const IPiggyBankModel& bank = *_piggyBankSystem->Model();
    const int nextMaximum = bank.StaticModel()->MaximumAmount() + bank.GetExtraGemsForLevel(bank.Level() + 1);
    const char* key = HasReachedMaxLevel() ? "UI_PIGGY_BANK__FULL_LEVEL_INFO_FORMAT" : "UI_PIGGY_BANK_INFO_FORMAT";
    // Both texts receive the same five arguments, so their order here has to match the
    // placeholders of either one.
    return Localization::GetFormatted(key, MaxGems(), NumberUtils::ToReadableValue(nextMaximum),
                                      NumberUtils::ToReadableValue(_piggyBankSystem->GetIncomeToAdd()), MinGems(),
                                      bank.Level() + 1);
}

float PiggyBankMenuModel::Progress() const {
    // Each half of the bar has its own scale. With a minimum of 100 and a maximum of 300, 50 gems
    // give 0.5 * 0.5 = 0.25, 100 give 0.5, and 200 give 0.5 + 0.5 * 100 / 200 = 0.75.
    if (Shown() > Minimum()) {
        return MinimumProgress + (1 - MinimumProgress) * Ratio(Shown() - Minimum(), Maximum() - Minimum());
    }
    return MinimumProgress * Ratio(Shown(), Minimum());
}

std::string PiggyBankMenuModel::ProgressString() const {
    return NumberUtils::ToReadableValue(Shown()) + "/" + MaxGems();
}

std::string PiggyBankMenuModel::MinGems() const {
    return NumberUtils::ToReadableValue(Minimum());
}

std::string PiggyBankMenuModel::MaxGems() const {
    return NumberUtils::ToReadableValue(Maximum());
}

std::string PiggyBankMenuModel::TimeLeft() const {
    return _piggyBankSystem->GetBankRemainingTimeFormatted();
}

std::string PiggyBankMenuModel::Level() const {
    // The level is shown one higher than the bank stores it, so a stored 0 reads as 1.
    return HasReachedMaxLevel() ? Localization::Get("UI_MAXIMUM_LEVEL_REDUCED")
                                : Localization::GetFormatted("UI_ISLAND_LEVEL", _piggyBankSystem->Model()->Level() + 1);
}

std::string PiggyBankMenuModel::CurrentGemsAmount() const {
    return NumberUtils::ToReadableValue(_piggyBankSystem->Model()->AccumulatedAmount());
}

std::string PiggyBankMenuModel::PurchasePrice() const {
    return _inAppsUIService->GetInAppPrice(_piggyBankSystem->Model()->StaticModel()->InApps().First());
}

bool PiggyBankMenuModel::HasTimeLeftActive() const {
    return _piggyBankSystem->GetBankRemainingTime() > 0;
}

bool PiggyBankMenuModel::HasReachedMin() const {
    return Shown() >= Minimum();
}

bool PiggyBankMenuModel::HasReachedMax() const {
    return Shown() >= Maximum();
}

std::string PiggyBankMenuModel::Discount() const {
    return Format("{0}%", DiscountPercent());
}

std::string PiggyBankMenuModel::SaveAtLeastText() const {
    return Localization::GetFormatted("UI_PIGGY_BANK_SAVE_AT_LEAST", MinGems());
}

bool PiggyBankMenuModel::HasReachedMaxLevel() const {
    return _piggyBankSystem->Model()->Level() >= _piggyBankSystem->Model()->MaxLevel();
}

int PiggyBankMenuModel::Shown() const {
    const int flying = ToInt(_resourcesCache->GetCachedAmount(IPiggyBankSystem::BankId));
    // The bank's amount already includes the flying gems: 120 accumulated with 20 flying show as
    // 100. The floor of 0 covers a cache that holds more than the bank.
    return std::max(_piggyBankSystem->Model()->AccumulatedAmount() - flying, 0);
}

int PiggyBankMenuModel::Minimum() const {
    return _piggyBankSystem->Model()->StaticModel()->MinimumAmount();
}

int PiggyBankMenuModel::Maximum() const {
    return _piggyBankSystem->Model()->MaxAmountWithExtra();
}

int PiggyBankMenuModel::DiscountPercent() const {
    const InAppStaticModel& pack = *_inAppsUIService->GetInApp(ReferencePackId);
    const float usualGemPrice = Ratio(pack.pseudoprice, pack.amount1);
    // With no gems shown, Ratio would make the price of a gem 0 and the discount 100%. A usual
    // price of 0 would be divided by below.
    if (Shown() == 0 || usualGemPrice <= 0) {
        return 0;
    }
    const float gemPrice = Ratio(_piggyBankSystem->GetInAppByIndex(0)->pseudoprice, Shown());
    // If the pack has 100 gems for 2 and the bank 400 for 4, a gem costs 0.01 instead of 0.02,
    // which gives (1 - 0.5) * 100 = 50. A bank that is dearer per gem would give a negative number
    // and shows 0.
    return std::max(ToInt((1 - gemPrice / usualGemPrice) * 100), 0);
}

} // namespace game
