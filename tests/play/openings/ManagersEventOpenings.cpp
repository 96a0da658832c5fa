/*
 * Shows the menus of the managers event, its perks and the gachapon claw. Openings that need a
 * running event call RunManagersEvent first, which creates a local run if there is none. Perk
 * openings then change the amounts in the perks system, and prize openings go through ShowPrize,
 * which lets the engine run between its steps so that the claw can play.
 */
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/gachapon/ui/GachaponUIEventsListener.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/managers_event/perks/PerkBaseController.h"
#include "game/features/managers_event/ui/WeekdayEventMenuService.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventGameDynamicModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "platform/device/Preferences.h"
#include "support/ManagersEvent.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

using support::ParkService;

/// Switches the event on, and has one run unless it does already. The server knows nothing of it.
IWeekdayEventController& RunManagersEvent() {
    // Three days, or 259200 seconds, counted from the moment the run is created.
    constexpr int PlaySeconds = 3 * 24 * 3600;
    IManagersEventsService& service = support::AllowManagersEvents();
    // A run that is already active is kept, so the function can be called repeatedly without
    // starting the event anew.
    if (!service.HasActiveEvent()) {
        support::Stage([] {
            const auto run = New<WeekdayEventGameDynamicModel>();
            run->id = "MANAGERS_EVENT";
            run->endTimestamp = ToInt(Time::UnixNow()) + PlaySeconds;
            // The run must be in the dynamic model before the events system initializes, so that
            // it is found there. The short run that follows gives the event time to become
            // current, as the return below needs one.
            ParkService<MarketGameDynamicModel>().weekdayEvents.Set("MANAGERS_ONCE", run);
            ParkService<IWeekdayEventsSystem>().Initialize();
            Engine::Current().Run(0.3f);
        });
    }
    return *service.CurrentEvent();
}

MENU_OPENING(CriticsEvent, [](GalvoraUISystem& ui) {
    // Marks the event's info as seen, so that it does not get in the way of the event menu.
    platform::Preferences::SetBool("EVENT_INFO_SHOWN", true);
    RunManagersEvent().AddProgress(100);
    ui.ShowWeekdayEventMenu();
});
MENU_OPENING(CriticsInfo, [](GalvoraUISystem& ui) { ui.ShowManagerEventsInfoMenu(); });
MENU_OPENING(CriticsVipOffer, [](GalvoraUISystem& ui) { ui.ShowWeekdayEventVipOfferMenu(); });
MENU_OPENING(CriticsPerkChoice, [](GalvoraUISystem& ui) {
    RunManagersEvent();
    // Claiming the perk opens the choice, so there is no call to show a menu.
    ParkService<IWeekdayEventMenuService>().ClaimPerk("MANAGERS_EVENT", "MANAGERS_PERK_8");
});
MENU_OPENING(CriticsNoPerks, [](GalvoraUISystem& ui) { ui.ShowPerksCollectionMenu(); });
MENU_OPENING(CriticsPerks, [](GalvoraUISystem& ui) {
    // AddAmount takes no count, so two calls give two of each perk.
    for (const Ref<IPerkController>& perk : ParkService<IPerksSystem>().Perks()) {
        perk->AddAmount();
        perk->AddAmount();
    }
    ui.ShowPerksCollectionMenu();
});
MENU_OPENING(CriticsPerk, [](GalvoraUISystem& ui) {
    // Clears what other openings may have added, so the perk's amount comes from the single
    // addition below.
    ParkService<IPerksSystem>().ResetPerks();
    ParkService<IPerksSystem>().Find("PERK_CHORUS")->AddAmount();
    ui.ShowPerkInfoMenu("PERK_CHORUS");
});

/// Has the claw fetch a prize, for long enough that its card is open when the menu is looked at.
void ShowPrize(GalvoraUISystem& ui, const char* type, const char* id) {
    RunManagersEvent();
    // The menu is open and has run for 0.3 seconds before the result of the spin is reported, so
    // that it is there to react to it.
    support::Stage([&ui] {
        ui.ShowGachaponMenu();
        Engine::Current().Run(0.3f);
    });
    // One list, holding a single prize with an amount of 2, goes both to the claw's listener and
    // to the local prizes, so the two agree on what was won.
    const GachaPrizes prizes{New<GachaPrizesModel>(type, id, 2)};
    ParkService<IGachaponUIEventsListener>().OnSpinSucceed(prizes);
    ParkService<LocalGachaPrizeModelService>().AddLocalPrizes(prizes, {"TEST"});
    support::Stage([] { Engine::Current().Run(1.2f); });
}

MENU_OPENING(Gachapon, [](GalvoraUISystem& ui) {
    RunManagersEvent();
    ui.ShowGachaponMenu();
});
MENU_OPENING(GachaponResource, [](GalvoraUISystem& ui) { ShowPrize(ui, "RESOURCES", "discovery_points"); });
MENU_OPENING(GachaponManager, [](GalvoraUISystem& ui) { ShowPrize(ui, "GENERATOR_MANAGER", "MANAGER_JUNGLE_RIDE"); });
MENU_OPENING(GachaponFigure, [](GalvoraUISystem& ui) { ShowPrize(ui, "COLLECTIBLE", "FIGURE_HOT_AIR_BALLOON"); });
MENU_OPENING(GachaponNoTickets, [](GalvoraUISystem& ui) { ui.Popups->ShowGachaponTicketsVideoPopup(); });

} // namespace
} // namespace game
