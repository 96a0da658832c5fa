#include "drive/library/Errands.h"

#include "drive/library/ParkProbe.h"
#include "drive/library/Pastimes.h"
#include "game/base/data/user/UserController.h"
#include "game/features/daily_prizes/DailyPrize.h"
#include "game/features/daily_prizes/DailyPrizesSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/features/researches/ui/PermanentResearchWidget.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/quests/ISeasonPassQuestsService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"

namespace drive {

using namespace game;

namespace {

/// Discovery points that are kept for the next construction.
constexpr double PointsInReserve = 40;

/// Gems that are kept for missing cards.
constexpr int GemsInReserve = 30;
constexpr int GemsPerCard = 8;

constexpr const char* FreeBox = "BASIC_MANAGER_BOX";

double Points() {
    return ParkProbe::Service<ICurrenciesSystem>()->GetAmount("discovery_points");
}

// Managers.

Ref<IGeneratorManagerModel> ManagerOf(const GeneratorModelBase& ride) {
    const auto manager =
        ParkProbe::Service<IGeneratorManagersSystem>()->Find(ride.StaticModel()->generator_manager_associated);
    return manager ? manager->Model() : nullptr;
}

bool IsHeldBackByManager(const GeneratorModelBase& ride) {
    return ride.CanLevelUp() && ride.Level() >= ride.LevelLockedByManager();
}

Ref<GeneratorModelBase> RideWithManagerToPromote() {
    return ParkProbe::Service<MarketSystem>()->GetShopsBuilt().FindOrDefault([](const auto& ride) {
        const Ref<IGeneratorManagerModel> manager = ManagerOf(*ride);
        const double spare = Points() - (IsHeldBackByManager(*ride) ? 0 : PointsInReserve);
        return manager && manager->CanLevelUp() && manager->HasEnoughtFragmentsToLevelUp() &&
               manager->DiscoveryPointsLevelUpCost() <= spare && !ride->IsConstructionInProgress();
    });
}

bool PressManagersCard(BotHands& hands, const GeneratorModelBase& ride) {
    return hands.PressAt(ride.id, ManagerOf(ride)->IsUnlocked() ? "UpgradeManagerButton" : "HireManagerButton");
}

bool PromoteManager(BotHands& hands) {
    return PressManagersCard(hands, *RideWithManagerToPromote());
}

// Orders.

IOrderSystem& Orders() {
    return *ParkProbe::Service<IOrderSystem>();
}

bool IsOrderFinished() {
    return Orders().IsActive() && Orders().IsAnyOrderInProgress() &&
           Orders().GetOrderInProgressController()->IsFinished();
}

/// Points while they are short, and otherwise the chest of cards.
std::string WantedOrderSlot() {
    return Points() < PointsInReserve ? "RESEARCH" : "PRESTIGE";
}

bool CanTakeOrder() {
    return Orders().IsActive() && !Orders().IsAnyOrderInProgress() && !Orders().IsInCooldown() &&
           Orders().FindOrderSlot(WantedOrderSlot())->GetStartCost() <= Orders().GetStarsAmount();
}

// Videos.

bool IsAtHome() {
    return !ParkProbe::Service<MarketSystem>()->IsCurrentIslandEventIsland();
}

bool IsWelcomedBack() {
    const List<std::string> menus = ParkProbe::OpenMenus();
    return !menus.IsEmpty() && menus.First() == "WelcomeBackMenu";
}

bool DoubleTheEarnings(BotHands& hands) {
    hands.Press("VideoButton");
    if (IsWelcomedBack()) { // The offer to end the ads may have come over it.
        hands.Press("ContinueButton");
    }
    hands.Player().Wait(1);
    return !IsWelcomedBack();
}

bool IsFreeBoxReady() {
    const auto spins = ParkProbe::Service<VideoDailyCounterSpinUseCases>();
    return IsAtHome() && spins->IsSpinVideoEnabled(FreeBox) && spins->GetSpinNextTime(FreeBox) <= 0;
}

bool IsCampaignOver() {
    return IsAtHome() && !ParkProbe::Service<IVipCampaignService>()->IsVipCampaignActive();
}

// Prizes.

bool IsDailyPrizeDue() {
    const auto prizes = ParkProbe::Service<IDailyPrizesSystem>()->GetPrizes();
    return IsAtHome() && prizes.Any([](const auto& prize) { return prize->CanBeClaimed(); });
}

Ref<ISeasonPassEventController> Pass() {
    return IsAtHome() ? ParkProbe::Service<ISeasonPassEventSystem>()->GetCurrentSeasonPass() : nullptr;
}

bool HasPassQuestToClaim() {
    return Pass() && ParkProbe::Service<ISeasonPassQuestsService>()->HasQuestToClaim();
}

bool HasPassPrizeToClaim() {
    return Pass() && Pass()->HasAnyUnclaimedRewards();
}

// Gems.

int Gems() {
    return ParkProbe::Service<UserController>()->GetResourceAmount("gems");
}

/// One that its manager holds back, and for whose missing cards the gems surely suffice.
Ref<GeneratorModelBase> RideToBuyCardsFor() {
    return ParkProbe::Service<MarketSystem>()->GetShopsBuilt().FindOrDefault([](const auto& ride) {
        const Ref<IGeneratorManagerModel> manager = ManagerOf(*ride);
        return IsAtHome() && manager && IsHeldBackByManager(*ride) && !ride->IsConstructionInProgress() &&
               manager->DiscoveryPointsLevelUpCost() <= Points() &&
               (manager->FragmentsLevelUpCost() - manager->Fragments()) * GemsPerCard <= Gems();
    });
}

bool BuyCards(BotHands& hands) {
    return PressManagersCard(hands, *RideToBuyCardsFor()) && hands.Press("BuyButton");
}

/// The place in the list of the cheapest one that the gems cover, or -1.
int ResearchToBuy() {
    const auto system = ParkProbe::Service<IResearchesSystem>();
    const auto researches = system->Find([](IResearchController&) { return true; });
    int cheapest = -1;
    double price = Gems() - GemsInReserve;
    for (int index = 0; IsAtHome() && system->IsAvailable() && index < researches.Count(); ++index) {
        const IResearchController& research = *researches[index];
        if (!research.Model()->IsAtMaxLevel() && system->IsRequirementFulfilled(research.Model()->Id()) &&
            research.GetLevelUpCost() < price) {
            cheapest = index;
            price = research.GetLevelUpCost();
        }
    }
    return cheapest;
}

bool BuyResearch(BotHands& hands) {
    if (!hands.Follow({"PermanentResearchesButton"})) {
        return false;
    }
    const int gems = Gems();
    const auto rows = Scenes::FindComponents<PermanentResearchWidget>();
    const int index = ResearchToBuy();
    return rows.HasIndex(index) && hands.PressInRow(rows[index]->GetNode()) &&
           hands.Player().WaitUntil([&] { return Gems() < gems; }, 1);
}

Errand::Run Following(const List<std::string>& controls) {
    return [controls](BotHands& hands) { return hands.Follow(controls); };
}

List<Errand> ManagersAndOrders() {
    return {
        {"manager", [] { return static_cast<bool>(RideWithManagerToPromote()); }, PromoteManager},
        {"claim order", IsOrderFinished,
         [](BotHands& hands) {
             return hands.Follow({"OrdersButton", Orders().GetOrderInProgressId() + "_ClaimButton"});
         }},
        {"take order", CanTakeOrder,
         [](BotHands& hands) {
             return hands.Follow({"OrdersButton", WantedOrderSlot() + "_TakeOrderButton"});
         }},
    };
}

} // namespace

List<Errand> FreeErrands() {
    const auto never = [] { return false; };
    List<Errand> errands = Carnival::Errands(never, never);
    errands.AddRange(ManagersAndOrders());
    return errands;
}

List<Errand> DailyErrands() {
    List<Errand> errands = ManagersAndOrders();
    errands.AddRange(List<Errand>{
        {"welcome back", IsWelcomedBack, DoubleTheEarnings, /*isUrgent=*/true},
        {"daily prize", IsDailyPrizeDue, Following({"DailyPrizesButton", "ClaimDailyPrizeButton"})},
        {"free box", IsFreeBoxReady, Following({"ManagersButton", "BuyManagersButton", "FreePackButton"})},
        {"campaign", IsCampaignOver, Following({"MultiplyButton", "CampaignVideo"})},
        {"campaign prize",
         [] { return IsAtHome() && ParkProbe::Service<IVipCampaignService>()->VideoPrizeToCollect(); },
         Following({"MultiplyButton", "ClaimCampaignPrizeButton"})},
        {"pass quest", HasPassQuestToClaim, Following({"SeasonPassButton", "QuestsTab", "ClaimQuestButton"})},
        {"pass prize", HasPassPrizeToClaim, Following({"SeasonPassButton", "FreeTicket/TicketButton"})},
        {"cards", [] { return static_cast<bool>(RideToBuyCardsFor()); }, BuyCards},
        {"research", [] { return ResearchToBuy() >= 0; }, BuyResearch},
    });
    return errands;
}

} // namespace drive
