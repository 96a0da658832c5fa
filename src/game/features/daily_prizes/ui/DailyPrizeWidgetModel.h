/*
 * Holds the names that tie quest rewards to their looks, and the models through which widgets see
 * a day. A day's model owns a list of reward models, and each of those answers for one icon and
 * one amount. The widgets depend on the interfaces alone. A new reward type needs a name here, an
 * entry in the icon map if it has a small icon, and a case in Amount.
 */
#pragma once

#include "game/features/quests/MarketQuestStaticModel.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IAssetProvider;
class IDailyPrize;

/// How the calendar's quests name their rewards.
struct UIDailyPrizesUseCasesConstants {
    static constexpr const char* COMMON_LANGUAGE_SHEET = "COMMON";
    static constexpr const char* DAY_X_LANGUAGE_KEY = "CM_DAY_X";
    static constexpr const char* UI_LANGUAGE_SHEET = "UI";
    // Compared with the json of a claimed prize, while the reward type below is compared with a
    // quest's reward. The texts are equal but belong to different data.
    static constexpr const char* GEMS_RESOURCE = "gems";
    static constexpr const char* REWARD_TYPE_GEMS = "gems";
    static constexpr const char* REWARD_TYPE_BOOSTER = "booster";
    static constexpr const char* REWARD_TYPE_TIMEWARP = "timewarp";
    static constexpr const char* REWARD_TYPE_GACHA = "gacha";
    static constexpr const char* REWARD_TYPE_DISCOVERY = "discovery_points";
    static constexpr const char* REWARD_TYPE_TICKETS = "gachapon_tickets";

    /// The small icon beside an amount.
    static inline const Map<std::string, std::string> REWARD_AMOUNT_ICONS = {
        {REWARD_TYPE_GEMS, "icon_premium"},
        {REWARD_TYPE_BOOSTER, "icon_shop_clock"},
        {REWARD_TYPE_TIMEWARP, "icon_shop_clock"},
        {REWARD_TYPE_GACHA, "pixel_alpha"},
        {REWARD_TYPE_DISCOVERY, "icon_discovery_points"},
        {REWARD_TYPE_TICKETS, "icon_gachapon_tickets"}};
};

/// One reward of a day.
class IDailyPrizeRewardWidgetModel : public virtual Object {
public:
    virtual Ref<Sprite> Icon() const = 0;
    /// Empty for a kind of reward that has none.
    virtual Ref<Sprite> AmountIcon() const = 0;
    // Text ready to show, empty for a type that Amount doesn't handle.
    virtual std::string Amount() const = 0;
};

class DailyPrizeRewardWidgetModel : public IDailyPrizeRewardWidgetModel {
public:
    static void Describe(Type<DailyPrizeRewardWidgetModel>& type);

    explicit DailyPrizeRewardWidgetModel(MarketQuestRewardStaticModel reward) : _reward(std::move(reward)) {}

    Ref<Sprite> Icon() const override;
    Ref<Sprite> AmountIcon() const override;
    std::string Amount() const override;

private:
    Inject<IAssetProvider> _assetProvider;
    // The model's own copy, so it doesn't depend on the quest data staying alive.
    MarketQuestRewardStaticModel _reward;
};

/// A day as the calendar shows it.
class IDailyPrizeWidgetModel : public virtual Object {
public:
    virtual std::string Title() const = 0;
    virtual bool CanBeClaimed() const = 0;
    virtual bool Claimed() const = 0;
    virtual List<Ref<IDailyPrizeRewardWidgetModel>> Rewards() const = 0;
};

class DailyPrizeWidgetModel : public IDailyPrizeWidgetModel {
public:
    DailyPrizeWidgetModel(Ref<IDailyPrize> prize, List<Ref<IDailyPrizeRewardWidgetModel>> rewards)
        : _prize(std::move(prize)), _rewards(std::move(rewards)) {}

    std::string Title() const override;
    bool CanBeClaimed() const override;
    bool Claimed() const override;
    List<Ref<IDailyPrizeRewardWidgetModel>> Rewards() const override;

private:
    // Asked again on each call, so the day's state follows the player's record.
    Ref<IDailyPrize> _prize;
    // Fixed when the model is made.
    List<Ref<IDailyPrizeRewardWidgetModel>> _rewards;
};

} // namespace game
