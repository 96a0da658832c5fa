/*
 * Works out when each season sale is open and tells the listener about it. Initialize reads the
 * records into _sales with their window and last purchase, and reports each sale as shown or
 * hidden. After that RefreshSalesState compares each sale's old and new state and reports what
 * changed or still runs. The windows are computed only on reading, so a refresh moves the clock
 * but not the dates.
 */
#include "game/features/offers/season_sales/SeasonSaleSystem.h"

#include "engine/core/calendar/DateTime.h"
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"

namespace game {
namespace {

struct Window {
    DateTime begin;
    DateTime end;
};

/// Nothing in a year that lacks the sale's day.
std::optional<DateTime> BeginIn(int year, const SeasonSaleStaticModel& sale) {
    const std::string ofThatYear = fmt::format("{}-", year);
    // A listed date beats the usual one: with "2027-02-04" listed, 2027 opens on that day, while
    // 2026 finds no match and takes the usual day.
    const std::string moved =
        sale.sale_begin_dates.FindOrDefault([&](const std::string& date) { return date.starts_with(ofThatYear); });
    const std::string usual = fmt::format("{}-{:02}-{:02}", year, sale.sale_begin_month, sale.sale_begin_day);
    return DateTime::ParseExact(moved.empty() ? usual : moved, "yyyy-MM-dd");
}

std::optional<Window> WindowIn(int year, const SeasonSaleStaticModel& sale) {
    const std::optional<DateTime> begin = BeginIn(year, sale);
    return begin ? std::optional(Window{*begin, begin->AddHours(sale.sale_duration)}) : std::nullopt;
}

/// This year's, unless last year's is still open.
std::optional<Window> CurrentWindow(const SeasonSaleStaticModel& sale, DateTime now) {
    // A sale that begins on 30 December and lasts 120 hours ends on 4 January, so on 2 January
    // last year's window is still the current one.
    const std::optional<Window> last = WindowIn(now.Year() - 1, sale);
    return last && now < last->end ? last : WindowIn(now.Year(), sale);
}

} // namespace

void SeasonSaleSystem::Initialize(const Ports& ports) {
    _ports = ports;
    InitSalesState();
}

void SeasonSaleSystem::InitSalesState() {
    ReadDataFromProviders();
    // The loop below reports nothing for an empty list, so the listener gets one hide call with a
    // blank model.
    if (_sales.IsEmpty()) {
        _ports.listener->OnSeasonSaleHide(New<SeasonSaleModel>());
    }

    const int now = _ports.timeReader->GetCurrentTimestamp();
    for (const Ref<SeasonSaleModel>& sale : _sales) {
        UpdateState(*sale, now);
        if (sale->isActive) {
            _ports.listener->OnSeasonSaleShow(sale);
        } else {
            _ports.listener->OnSeasonSaleHide(sale);
        }
    }
}

void SeasonSaleSystem::ReadDataFromProviders() {
    _sales.Clear();
    const DateTime now = DateTime::FromUnixSeconds(_ports.timeReader->GetCurrentTimestamp());
    for (const Ref<SeasonSaleStaticModel>& record : _ports.staticData->GetSeasonSaleStaticModelList()) {
        const std::optional<Window> window = CurrentWindow(*record, now);
        if (!window || !_ports.inAppValidator->AreInAppsValid(record->in_apps)) {
            continue;
        }
        SeasonSaleModel& sale = *_sales.Add(New<SeasonSaleModel>(*record));
        sale.startTimestamp = static_cast<int>(window->begin.ToUnixSeconds());
        sale.finishTimestamp = static_cast<int>(window->end.ToUnixSeconds());
        sale.lastPurchasedTimestamp = _ports.persistentData->Load(record->id).lastPurchaseTimestamp;
    }
}

void SeasonSaleSystem::RefreshSalesState() {
    const int now = _ports.timeReader->GetCurrentTimestamp();
    // Works on a copy, so a listener that changes the list does not disturb the loop.
    for (const Ref<SeasonSaleModel>& sale : List<Ref<SeasonSaleModel>>(_sales)) {
        RefreshSale(sale, now);
    }
}

// Compares the state before and after the update; a sale that stays closed is not reported.
void SeasonSaleSystem::RefreshSale(const Ref<SeasonSaleModel>& sale, int now) {
    const bool wasActive = sale->isActive;
    UpdateState(*sale, now);
    if (sale->isActive && wasActive) {
        _ports.listener->OnSeasonSaleRefresh(sale);
    } else if (sale->isActive) {
        _ports.listener->OnSeasonSaleShow(sale);
    } else if (wasActive) {
        _ports.listener->OnSeasonSaleHide(sale);
    }
}

void SeasonSaleSystem::UpdateState(SeasonSaleModel& sale, int now) const {
    sale.SetSaleState(now);
    // The player check can only close a sale that the clock and purchases leave open, never open
    // one.
    if (sale.isActive && !_ports.parametersChecker->IsSaleAvailableForUser(sale.id)) {
        sale.isActive = false;
        sale.remainingTime = 0;
    }
}

void SeasonSaleSystem::Purchased(const std::string& inAppId, int paidAt) {
    for (const Ref<SeasonSaleModel>& sale : _sales) {
        if (sale->inApps.Contains(inAppId)) {
            // Keeps the later time: with 500 stored, a recovered purchase from 300 changes
            // nothing. The sale's active state follows only at the next update.
            sale->SetPurchasedTimestmap(std::max(sale->lastPurchasedTimestamp, paidAt));
            _ports.persistentData->Save(sale->GetPersistentModel());
        }
    }
}

} // namespace game
