/*
 * Registers openings that show one reward each, and two purchase menus. Rewards take one of two
 * paths to the rewards service: ShowPrize hands over a prize described by type, id and amount,
 * while ShowReward creates the finished UI model itself. Openings whose prize needs a table entry
 * write that entry into the park's shared tables first. The purchase menus go through the UI
 * system instead.
 */
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rewards/ui/models/PassRewardUIModels.h"
#include "game/features/rewards/ui/models/ResourceRewardUIModel.h"
#include "game/features/store/ui/PurchaseConfirmationData.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

using support::ParkService;

// Wraps a single prize in a list, since the service takes lists. The id has to be one that can be
// found for the given type, which is why some callers register it just before. The menu type
// changes only the presentation asked for, not the prize.
void ShowPrize(const char* type, const char* id, double amount, eRewardsMenuType menuType = eRewardsMenuType::BASIC) {
    const List<Ref<GachaPrizesModel>> prizes{New<GachaPrizesModel>(type, id, amount)};
    ParkService<IRewardsUIService>().ShowRewards(prizes, {}, menuType);
}

// Skips the prize step, for rewards that are easier to give as a ready UI model. The park's
// container creates the Model, with the arguments passed on in the order given.
template <class Model, class... Arguments>
void ShowReward(const Arguments&... arguments) {
    const List<Ref<IRewardUIModel>> rewards{drive::ParkProbe::ParkContainer().Create<Model>(arguments...)};
    ParkService<IRewardsUIService>().ShowRewards(rewards);
}

Ref<GachaPrizesModel> ConvertedPrize(const char* type) {
    // The amount and the extra tokens are both 12, so the whole prize counts as extra, and 4800 is
    // the resource amount it converts to.
    const auto prize = New<GachaPrizesModel>(type, "", 12);
    prize->convertibleResourceAmount = 4800;
    prize->extraTokens = 12;
    return prize;
}

MENU_OPENING(RewardResource, [](GalvoraUISystem&) { ShowPrize("RESOURCES", "discovery_points", 25); });
MENU_OPENING(RewardManager, [](GalvoraUISystem&) { ShowPrize("GENERATOR_MANAGER", "MANAGER_FERRIS_WHEEL", 4); });
MENU_OPENING(RewardResearch, [](GalvoraUISystem&) {
    const auto research = New<PremiumResearchStaticModel>();
    research->id = "BONUS_CLIENT_SPEED_TITLE";
    research->type = "PREMIUM_CAR";
    research->icon = "icon_car";
    research->tier = -1;
    // The table entry must exist before the prize is shown, because the prize carries only the id.
    // Using research->id both as key and as prize id keeps the two from drifting apart.
    ParkService<MarketGameStaticModel>().premiumResearches.Set(research->id, research);
    ShowPrize("RESEARCH", research->id.c_str(), 3);
});
MENU_OPENING(RewardItem, [](GalvoraUISystem&) {
    const auto item = New<GalvoraItemStaticModel>();
    item->type = "TimeWarp";
    item->iconName = "icon_boost_time_complete";
    item->timeAmount = 90000;
    // The item is stored under the same "WARP" id that the prize names in the next line; changing
    // one without the other would break the link.
    ParkService<MarketGameStaticModel>().SetItem("WARP", item);
    ShowPrize("ITEMS", "WARP", 2);
});
MENU_OPENING(RewardCollectible, [](GalvoraUISystem&) { ShowPrize("COLLECTIBLE", "FIGURE_WHALE", 1); });
MENU_OPENING(RewardToken, [](GalvoraUISystem&) { ShowPrize("tokenEntity", "STAR_CAROUSEL", 8); });
MENU_OPENING(RewardSeasonPass, [](GalvoraUISystem&) { ShowPrize("SEASON_PASS_ELITE_PASS", "", 1); });
MENU_OPENING(RewardEventPass, [](GalvoraUISystem&) { ShowReward<RotatingEventPassRewardUIModel>(); });
// The prize type passed in is the only difference between this opening and the recycle points one,
// apart from the UI model that wraps it.
MENU_OPENING(RewardExtraMoney,
             [](GalvoraUISystem&) { ShowReward<ExtraMoneyRewardUIModel>(ConvertedPrize("RESEARCH")); });
MENU_OPENING(RewardRecyclePoints, [](GalvoraUISystem&) {
    ShowReward<ExtraCollectibleRecyclePointsRewardUIModel>(ConvertedPrize("COLLECTIBLE"));
});
MENU_OPENING(RewardSpecial, [](GalvoraUISystem&) {
    ShowReward<CustomRewardUIModel>("", eRewardType::SPECIAL, Sprite::Load("icon_no_ads"), "No more ads!", "", 0);
});
MENU_OPENING(RewardBenefits, [](GalvoraUISystem&) {
    ShowReward<MultipleDescRewardUIModel>("", eRewardType::MULTIPLE_DESC, Sprite::Load("icon_seasonpass"), "Season",
                                          List<std::string>{"Double income", "No ads", "Ten levels"}, "", 0);
});
// Same path as the plain resource reward, but it overrides the default BASIC menu type.
MENU_OPENING(RewardGachaBall,
             [](GalvoraUISystem&) { ShowPrize("RESOURCES", "gems", 20, eRewardsMenuType::GACHA_BALL); });

MENU_OPENING(PurchaseConfirmationMenu, [](GalvoraUISystem& ui) {
    const auto preview = New<CommonPurchasePreviewWidgetUIModel>(Sprite::Load("icon_clock_blue"), "12m 30s",
                                                                 Sprite::Load("icon_boost_time_complete"));
    // The preview is passed as a list of one, and the last argument is left empty because the
    // opening only needs the menu on screen, not a reaction to the purchase.
    ui.ShowPurchaseConfirmationMenu(
        {.title = "Finish now?", .info = "Get it instantly!", .costAmount = 15, .previewModels = {preview}}, {});
});
MENU_OPENING(PurchaseResourcesMenu, [](GalvoraUISystem& ui) {
    ui.ShowPurchasesResourcesMenu({{"MANAGER_FERRIS_WHEEL", 3}}, {{eResource::DISCOVERY_POINTS, 40}}, false, {});
});

} // namespace
} // namespace game
