/*
 * Holds the ids under which bonuses are stored and read, with two small helpers, one for showing a
 * bonus and one for turning it into a price factor. An id goes to the bonus system as plain text,
 * so the code that gives a bonus and the code that reads it must use the same text. The price
 * helper divides by one plus the bonus, so a growing reduction cheapens ever more slowly: a bonus
 * of 1 halves the price, 3 quarters it, and no positive bonus makes it free.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// The ids of the bonuses that several features share.
struct BonusesConstants {
    static constexpr const char* ENTRANCE_TICKET_PRICE_BONUS_ID = "ENTRANCE_TICKET_PRICE_BONUS";
    static constexpr const char* FOOD_INCOME_MULTIPLIER_BONUS_ID = "FOOD_INCOME_MULTIPLIER";
    static constexpr const char* PEOPLE_SPEED_MULTIPLIER_BONUS_ID = "PEOPLE_SPEED_MULTIPLIER";
    static constexpr const char* FIRST_SHOP_TICKET_MULTIPLIER_BONUS_ID = "FIRST_SHOP_TICKET_MULTIPLIER";
    static constexpr const char* SPECIFIC_TICKET_PRICE_MULTIPLIER_ID = "SPECIFIC_TICKET_PRICE_MULTIPLIER";
    static constexpr const char* GENERAL_TICKET_PRICE_MULTIPLIER_BONUS_ID = "GENERAL_TICKET_PRICE_MULTIPLIER";
    static constexpr const char* LIMITED_TICKET_PRICE_MULTIPLIER_BONUS_ID = "LIMITED_TICKET_PRICE_MULTIPLIER";
    // The text leaves out the word RIDE, so a search for one form does not find the other.
    static constexpr const char* MAXIMUM_RIDE_SPEED_BONUS_ID = "MAXIMUM_SPEED_MULTIPLIER";
    static constexpr const char* COMMITTED_CUSTOMERS_MULTIPLIER_ID = "COMMITTED_CUSTOMERS_MULTIPLIER";
    static constexpr const char* ENTHUSIASTIC_CUSTOMERS_MULTIPLIER_ID = "ENTHUSIASTIC_CUSTOMERS_MULTIPLIER";
    static constexpr const char* SATISFIED_CUSTOMERS_MULTIPLIER_ID = "SATISFIED_CUSTOMERS_MULTIPLIER";
    static constexpr const char* CHAINED_FANATICISM_BONUS_ID = "CHAINED_FANATICISM_BONUS";
    static constexpr const char* RELATED_CUSTOMER_MULTIPLIER_ID = "RELATED_CUSTOMER_MULTIPLIER";
    static constexpr const char* MANAGER_MONEY_BOOSTER_ID = "MANAGER_MONEY_BOOSTER";
    // A separate id from the one above, although it ends in the same words; a value stored under
    // one does not count towards the other.
    static constexpr const char* GLOBAL_MANAGER_MONEY_BOOSTER_ID = "GLOBAL_MANAGER_MONEY_BOOSTER";
    static constexpr const char* CHECKOUT_SPEED_BONUS = "CHECKOUT_SPEED_BONUS";
    static constexpr const char* GENERATOR_CAPACITY_COST_BONUS = "GENERATOR_CAPACITY_COST_BONUS";
    static constexpr const char* GENERATOR_ISLAND_COST_BONUS = "GENERATOR_ISLAND_COST_BONUS";
    static constexpr const char* GENERATOR_CHECKOUT_COST_BONUS = "GENERATOR_CHECKOUT_COST_BONUS";
    static constexpr const char* VIP_BONUS = "VIP_BONUS";
    static constexpr const char* MAX_TIME_WELCOME_BACK_BONUS = "MAX_TIME_WELCOME_BACK_BONUS";
    static constexpr const char* VIP_CAMPAIGN_DURATION_BONUS = "VIP_CAMPAIGN_DURATION_BONUS";
    static constexpr const char* VIP_CAMPAIGN_MAX_DURATION_BONUS = "VIP_CAMPAIGN_MAX_DURATION_BONUS";
    static constexpr const char* VIP_CAMPAIGN_MONEY_BONUS = "VIP_CAMPAIGN_MONEY_BONUS";
    static constexpr const char* GENERAL_COST_REDUCTION_BONUS_ID = "GENERAL_COST_REDUCTION";
    static constexpr const char* OFFLINE_BONUS_ID = "OFFLINE_BONUS";
    static constexpr const char* THIRD_SHOP_TICKET_MULTIPLIER_BONUS_ID = "THIRD_SHOP_TICKET_MULTIPLIER";
    // This id and the two after it drop the word BONUS from the text, while CHECKOUT_SPEED_BONUS
    // and others keep it, so use the constant rather than work the text out from its name.
    static constexpr const char* ORDER_SPEED_BONUS = "ORDER_SPEED";
    static constexpr const char* STAR_ICREASE_BONUS = "STAR_INCREASE";
    static constexpr const char* FULL_STARS_BONUS = "FULL_STARS";

    /// The fans whose number the chained fanaticism counts.
    static constexpr const char* CHAINED_FANATICISM_FAN_ID = "ARABIAN_NIGHTS";

    /// The global that says how many uses a visitor's bonus has.
    static constexpr const char* BONUSES_USES_FORMAT = "{0}_USES";

    /// The sign that the menus show before a bonus's value.
    static std::string GetOperator(const std::string& bonusId) {
        // bonusId is a std::string, so this compares the characters and not the addresses. An id
        // that is not listed here, or an empty one, gets the plus.
        return bonusId == GENERAL_COST_REDUCTION_BONUS_ID ? "-" : "+";
    }
};

/// Arithmetic on bonuses.
struct BonusesUtils {
    /// The factor on a price that a reduction gives: 0.25 gives 0.8.
    static float GetReductionMultiplierFromBonus(float bonus) { return 1 / (bonus + 1); }
};

} // namespace game
