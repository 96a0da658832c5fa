// When a client sale runs, and what a player must have done for it to start.
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleAvailabilityService.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/visitors/vip/VIPSystem.h"

namespace game {
namespace {

constexpr int WEEK_DURATION = 7;
/// The tables may still hold it, but it is no longer offered.
constexpr const char* RetiredSaleId = "welcome_pack_cheap";

/// Midnight of the latest day that was this weekday, where 0 is Sunday.
int LastStartOf(int weekday, DateTime now) {
    // The remainder can be negative in C++, so a week is added and the remainder taken again,
    // which gives 0 to 6. On a Wednesday (3), weekday 5 gives -2 and then 5, the Friday before;
    // weekday 3 gives 0, today.
    const int daysAgo = ((static_cast<int>(now.DayOfWeek()) - weekday) % WEEK_DURATION + WEEK_DURATION) % WEEK_DURATION;
    return static_cast<int>(now.Date().AddDays(-daysAgo).ToUnixSeconds());
}

bool IsWithin(int time, int start, int duration) {
    // The start is inside and the end is not: with a start of 100 and a duration of 50, 149 passes
    // and 150 fails. Subtracting avoids the sum of start and duration, which could overflow.
    return start <= time && time - start < duration;
}

} // namespace

bool ClientSaleService::IsClientSaleTimeActive(const SaleStaticModel& sale) const {
    const ClientSaleType type = sale.Type();
    if (type == ClientSaleType::none || (type == ClientSaleType::onetime && WasOneTimeOfferShown(sale.id))) {
        return false;
    }
    // A negative duration passes whatever the stored start is, even 0, so
    // CreateInitialActiveSalesList has to check the start for itself.
    return sale.duration < 0 || IsWithin(_serverTime->Time(), GetClientSaleStartTime(sale.id), sale.duration);
}

// Each listed weekday opens a run at its latest midnight. With Friday and a duration of 172800
// seconds, the run covers Friday and Saturday. If runs overlap, the first in the order of the list
// wins, not the latest.
std::optional<int> ClientSaleService::FindWeeklyStart(const SaleStaticModel& sale) const {
    for (const int weekday : sale.week_days) {
        const int start = LastStartOf(weekday, _serverTime->GetServerTime());
        if (IsWithin(_serverTime->Time(), start, sale.duration)) {
            return start;
        }
    }
    return std::nullopt;
}

// For a weekly sale, a run that began at 1000 and lasts 500 counts a purchase made at 1200 but not
// one made at 900, so the sale can be bought again in each run. Other types count a purchase for
// good.
bool ClientSaleService::CountsAsBought(const SaleStaticModel& sale, int boughtTime) const {
    if (sale.Type() != ClientSaleType::weekly) {
        return sale.Type() != ClientSaleType::none && boughtTime > 0;
    }
    const std::optional<int> start = FindWeeklyStart(sale);
    return start && IsWithin(boughtTime, *start, sale.duration);
}

bool ClientSaleService::ClientSaleMeetTheRequirements(const SaleStaticModel& sale) const {
    // A weekly sale also fails here between its runs, because IsClientSaleFullyPurchased then
    // answers true.
    return sale.Type() != ClientSaleType::none && sale.id != RetiredSaleId &&
           AreGoalsMet(*_marketSystem, sale.goal_parameter, sale.goal_value, /*unknownStatistic=*/-1) &&
           !IsRuledOut(sale) && IsIncludedByResearch(sale) && MeetsVipRequirement(sale) &&
           MeetsIslandRequirement(sale) && MeetsTutorialRequirement(sale) && !IsClientSaleFullyPurchased(sale.id);
}

bool ClientSaleService::OwnsResearchOfType(const std::string& typeName) const {
    // A name that parses to no research type answers false, so in an include list it never
    // matches.
    const std::optional<eResearchType> type = ParseEnum<eResearchType>(typeName);
    return type && _premiumResearchSystem->HasResearch(*type);
}

// Asked at the start of a sale and again while it runs: CheckForInactiveSales ends a sale once
// this turns true, whereas the VIP and tutorial requirements matter only for starting.
bool ClientSaleService::IsRuledOut(const SaleStaticModel& sale) const {
    return IsExcludedByResearch(sale) || SellsAUselessRide(sale);
}

/// It stands on another island, or stands already: a park from before it was premium has built it, and owns no
/// research.
bool ClientSaleService::SellsAUselessRide(const SaleStaticModel& sale) const {
    const auto isUseless = [this](const Ref<SaleItemStaticModel>& item) {
        if (item->Type() != SaleItemType::premium_generator) {
            return false;
        }
        const Ref<GeneratorModelBase> ride = _marketSystem->GetGeneratorModel(item->id);
        return !ride || ride->IsBuilt();
    };
    // Only the sale's first pack is looked at. One useless ride among its items is enough to rule
    // out the whole sale.
    const Ref<InAppStaticModel> inApp = GetInAppByClientSaleId(sale.id);
    return inApp && inApp->category_id == MarketSystem::PREMIUM_GENERATOR_SALE_CATEGORY_INDEX &&
           GetSaleItemsByInApp(*inApp).Keys().Any(isUseless);
}

bool ClientSaleService::IsExcludedByResearch(const SaleStaticModel& sale) const {
    return sale.exclude_if_premium_research.Any([this](const std::string& name) {
        // The name is also looked up in the dynamic model, which works even where it parses to no
        // research type.
        return OwnsResearchOfType(name) || _dynamicModel->GetPremiumResearch(name);
    });
}

bool ClientSaleService::IsIncludedByResearch(const SaleStaticModel& sale) const {
    // An empty list lets everyone in; otherwise one owned research is enough.
    return sale.include_if_premium_research.IsEmpty() ||
           sale.include_if_premium_research.Any([this](const std::string& name) { return OwnsResearchOfType(name); });
}

/// The next evolution, or island, is no more than so many investors away.
bool ClientSaleService::MeetsVipRequirement(const SaleStaticModel& sale) const {
    const Ref<IslandModel> island = _marketSystem->CurrentIslandModel();
    // Without an island the answer is false even for a sale that sets no VIP limit.
    if (!island || sale.vip_videos <= 0) {
        return island != nullptr;
    }
    // After the last evolution the next goal is the next park, so its cost is measured instead.
    const List<CurrencyAmount> cost = island->LastEvolutionReached()
                                          ? _marketSystem->GetIslandParkCost(_marketSystem->CurrentParkIndex() + 1)
                                          : _marketSystem->GetEvolutionCost(island->evolution + 1);
    const double money =
        cost.FindOrDefault([](const auto& part) { return part.CurrencyType == CurrencyIds::Money; }).Amount;
    // A money cost of 1000 and a middle reward of 300 give 3.33, which passes a limit of 4 but not
    // one of 3.
    return money / _vipSystem->GetMiddleVipMoneyReward() <= sale.vip_videos;
}

bool ClientSaleService::MeetsIslandRequirement(const SaleStaticModel& sale) const {
    const Ref<IslandModel> island = _marketSystem->CurrentIslandModel();
    // A sale that names no island passes everywhere, and its evolution is then ignored. Otherwise
    // the evolution must match exactly, so a player who is already past it does not get the sale.
    return sale.island.empty() || (island && island->id == sale.island && island->evolution == sale.evolution);
}

bool ClientSaleService::MeetsTutorialRequirement(const SaleStaticModel& sale) const {
    const std::optional<ETutorial> tutorial = ParseEnum<ETutorial>(sale.tutorial, Case::Blind);
    // A name that parses to no tutorial asks for nothing.
    return !tutorial || _tutorialSystem->IsCompleted(*tutorial);
}

} // namespace game
