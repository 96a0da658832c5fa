/*
 * Turns the table entry of a premium research into typed values and into the texts shown to the
 * player. Types are stored as names and parsed on request; the type then decides whether a bonus
 * reads as a percentage or a time, and also picks the description's text key. The models of
 * pricing and of the player's progress are only described here.
 */
#include "game/features/figures/PremiumResearchStaticModel.h"

#include "engine/core/locale/Localization.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

bool IsTime(eResearchType type) {
    using enum eResearchType;
    return type == MAX_VIDEO_POWER_UP || type == VIDEO_POWER_UP || type == NO_ADS || type == PREMIUM_CAR;
}

// This depends on the order of the enumeration: everything up to the named value is a percentage,
// except the time types. NO_ADS lies within the range but is a time, and DOUBLE_GACHAPON lies
// beyond it and is neither. Inserting or moving a value can change how it is formatted.
bool IsPercentage(eResearchType type) {
    return !IsTime(type) && type <= eResearchType::SHOP_ENTRANCE_EARNING_MULT;
}

} // namespace

DESCRIBE(PremiumResearchStaticModel) {
    FIELDS(id, type, shop, category, category_index, tier, icon, bonus_icon, bonus_type, max_level, bonus_per_level,
           secondaryBonusPerLevel, bonus_in_level, prices, show_in_menu, is_in_app, in_app, eventResearch,
           starsProgress, group, weeklyEvent);
}

eResearchType PremiumResearchStaticModel::Type() const {
    return ParseEnum<eResearchType>(type).value_or(eResearchType::CLIENTS_SPEED);
}

eResearchCategory PremiumResearchStaticModel::Category() const {
    return ParseEnum<eResearchCategory>(category).value_or(eResearchCategory::GENERAL);
}

eResearchBonusType PremiumResearchStaticModel::BonusType() const {
    return ParseEnum<eResearchBonusType>(bonus_type).value_or(eResearchBonusType::UNKNOWN);
}

List<double> PremiumResearchStaticModel::TokensNeeded() const {
    // Only the first inner list is used, and an entry without prices gives an empty list.
    return prices.IsEmpty() ? List<double>() : prices.First();
}

std::string PremiumResearchStaticModel::GetBonusValueFormatted(int level, bool withSymbols, bool secondaryBonus) const {
    // The bonus grows in proportion to the level, and bonus_in_level plays no part. At 0.05 per
    // level, level 3 gives 0.15, which is shown as "+15%", or "15" without symbols.
    const float bonus = (secondaryBonus ? secondaryBonusPerLevel : bonus_per_level) * static_cast<float>(level);
    if (IsPercentage(Type())) {
        const std::string percent = ToDotSeparated(RoundToInt(bonus * 100));
        return withSymbols ? "+" + percent + "%" : percent;
    }
    if (IsTime(Type())) {
        const std::string time = ToShortReadableTime(FloorToInt(bonus));
        // The time of a PREMIUM_CAR never gets a plus sign, even when symbols are asked for.
        return withSymbols && Type() != eResearchType::PREMIUM_CAR ? "+" + time : time;
    }
    Debug::LogError("GetProgressValue not defined for the type " + EnumName(Type()));
    return {};
}

std::string PremiumResearchStaticModel::GetDescriptionBonus(int level, const MarketSystem& marketSystem) const {
    const std::string format = Localization::Get(EnumName(Type()) + "_DESC", LanguageConstants::SHEET_RESEARCHES);
    const std::string shopId = marketSystem.GetGeneratorIdOnIsland(shop);
    // An empty id or "none" leaves the shop name blank, so nothing is looked up in the shops
    // sheet.
    const bool namesShop = !shopId.empty() && shopId != "none";
    const std::string shopName = namesShop ? ToLower(Localization::Get(shopId, LanguageConstants::SHEET_SHOPS)) : "";
    // Symbols are left out, so any sign or percent mark has to be in the localized sentence.
    const std::string bonus = GetBonusValueFormatted(level, false);
    // Without a secondary bonus the format gets two arguments, so the text of such a type may
    // refer only to the bonus and the shop name. Otherwise the secondary bonus and the entrance's
    // name follow as third and fourth.
    if (secondaryBonusPerLevel == 0) {
        return Format(format, bonus, shopName);
    }
    return Format(format, bonus, shopName, GetBonusValueFormatted(level, false, true),
                  Localization::Get(ENTRANCE_NAME));
}

DESCRIBE(PremiumResearchPricingStaticModel) {
    FIELDS(id, min_amount, max_amount);
}

// The event fields are loaded with the level because PremiumResearchController compares them with
// the running events to decide whether that level counts.
DESCRIBE(PremiumResearchDynamicModel) {
    FIELDS(templateId, level, tokens, eventID, weeklyEventId, weeklyEventStartTimestamp);
}

} // namespace game
