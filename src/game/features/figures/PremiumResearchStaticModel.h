#pragma once

#include "game/Game.h"

namespace game {

class MarketSystem;

/// What a premium research improves.
enum class eResearchType {
    CLIENTS_SPEED,
    SHOP_SPEED_MULT,
    CASHIER_SPEED_MULT,
    FAMILY_MULT,
    SALARY_COST_MULT,
    CASHIER_COST_MULT,
    EVOLUTION_MULT,
    MAX_VIDEO_POWER_UP,
    VIDEO_POWER_UP,
    SHOP_COST_MULT,
    VIP_REWARD_BONUS_MULT,
    GENERAL_MANAGER,
    QUALITY_SEAL,
    SHOP_EARNING_MULT,
    EMPLOYEE_COST_MULT,
    EVOLUTION_COST_MULT,
    PROFITS_MULT,
    MONEY_VAN_MULT,
    OFFLINE_DURATION,
    NO_ADS,
    BLACK_FRIDAY,
    SAINT_VALENTINE,
    EVENT_QUALITY_SEAL,
    EVENT_GENERAL_MANAGER,
    SHOP_ENTRANCE_EARNING_MULT,
    EVENT_SHOP_ENTRANCE_EARNING_MULT,
    PREMIUM_GENERATOR_BUFF_BONUSES,
    ROTATING_EVENT_PREMIUM_PASS,
    ROTATING_EVENT_PRESTIGE_MULTIPLIER,
    PREMIUM_CAR,
    DOUBLE_GACHAPON,
    FAST_TICKETS,
    ORDER_STAR_CAPACITY,
    ROTATING_EVENT_PRESTIGE_POINTS_MULTIPLIER
};
ENUM_NAMES(eResearchType, CLIENTS_SPEED, SHOP_SPEED_MULT, CASHIER_SPEED_MULT, FAMILY_MULT, SALARY_COST_MULT,
           CASHIER_COST_MULT, EVOLUTION_MULT, MAX_VIDEO_POWER_UP, VIDEO_POWER_UP, SHOP_COST_MULT, VIP_REWARD_BONUS_MULT,
           GENERAL_MANAGER, QUALITY_SEAL, SHOP_EARNING_MULT, EMPLOYEE_COST_MULT, EVOLUTION_COST_MULT, PROFITS_MULT,
           MONEY_VAN_MULT, OFFLINE_DURATION, NO_ADS, BLACK_FRIDAY, SAINT_VALENTINE, EVENT_QUALITY_SEAL,
           EVENT_GENERAL_MANAGER, SHOP_ENTRANCE_EARNING_MULT, EVENT_SHOP_ENTRANCE_EARNING_MULT,
           PREMIUM_GENERATOR_BUFF_BONUSES, ROTATING_EVENT_PREMIUM_PASS, ROTATING_EVENT_PRESTIGE_MULTIPLIER, PREMIUM_CAR,
           DOUBLE_GACHAPON, FAST_TICKETS, ORDER_STAR_CAPACITY, ROTATING_EVENT_PRESTIGE_POINTS_MULTIPLIER);

enum class eResearchCategory { GENERAL, SHOP, EVENTS, VIDEO, VISITORS, SECURITY, SERVICES, VIKING_RIDE };
ENUM_NAMES(eResearchCategory, GENERAL, SHOP, EVENTS, VIDEO, VISITORS, SECURITY, SERVICES, VIKING_RIDE);

enum class eResearchBonusType { UNKNOWN, MONEY, TIME, VISITORS_SPEED, PEOPLE_CHANCE };
ENUM_NAMES(eResearchBonusType, UNKNOWN, MONEY, TIME, VISITORS_SPEED, PEOPLE_CHANCE);

/// A permanent upgrade, which the player knows as an epic research.
class PremiumResearchStaticModel : public virtual Object {
public:
    using eResearchType = game::eResearchType;
    using eResearchCategory = game::eResearchCategory;
    using eResearchBonusType = game::eResearchBonusType;

    static constexpr int TIER_COMMON = 0;
    static constexpr int TIER_SPECIAL = 1;
    static constexpr int TIER_COLLECTOR = 2;
    static constexpr const char* ENTRANCE_NAME = "CHECKOUT_TITLE";

    static void Describe(engine::Type<PremiumResearchStaticModel>& type);

    // A name that is not known gives the first value of its enumeration.
    eResearchType Type() const;
    eResearchCategory Category() const;
    eResearchBonusType BonusType() const;

    /// The tokens that each level takes.
    List<double> TokensNeeded() const;

    /// The bonus of a level as a percentage or a time; empty for a type that is neither.
    std::string GetBonusValueFormatted(int level, bool withSymbols = true, bool secondaryBonus = false) const;

    /// The sentence that tells the player what a level does.
    std::string GetDescriptionBonus(int level, const MarketSystem& marketSystem) const;

    std::string id;
    std::string type;
    List<std::string> shop; ///< The generators that it applies to; none for one that applies to the whole park.
    std::string category;
    int category_index = 0;
    int tier = 0;
    std::string icon;
    std::string bonus_icon;
    std::string bonus_type;
    int max_level = 0;
    float bonus_per_level = 0;
    float secondaryBonusPerLevel = 0;
    List<float> bonus_in_level;
    List<List<double>> prices;
    bool show_in_menu = false;
    bool is_in_app = false;
    std::string in_app;
    bool eventResearch = false; ///< It also counts on an event island.
    bool starsProgress = false;
    int group = 0; ///< Of the draft; a negative one is never drawn.
    std::string weeklyEvent;
};

/// How many tokens of a research the draft offers.
class PremiumResearchPricingStaticModel : public virtual Object {
public:
    static void Describe(Type<PremiumResearchPricingStaticModel>& type);

    std::string id;
    int min_amount = 0;
    int max_amount = 0;
};

/// What the player owns of a research. The server keeps it.
class PremiumResearchDynamicModel : public virtual Object {
public:
    static void Describe(Type<PremiumResearchDynamicModel>& type);

    std::string templateId;
    int level = 0;
    int tokens = 0;

    // One that was won or bought for an event counts only while that event runs.
    std::string eventID;
    std::string weeklyEventId;
    int weeklyEventStartTimestamp = 0;
};

} // namespace game
