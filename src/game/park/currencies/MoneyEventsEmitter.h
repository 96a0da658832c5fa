#pragma once

#include "game/Game.h"

namespace game {

class BiGameEventUseCases;
class GalvoraUISystem;
class IPrestigeEventsListener;
class IProgressGoalsExtraDataSystem;

/// Tells menus, prestige and analytics that an island's money has changed.
class MoneyEventsEmitter : public virtual Object {
public:
    static void Describe(Type<MoneyEventsEmitter>& type);

    void OnMoneyAdded(double money, const List<std::string>& context, const std::string& source = "UNDEFINED");
    void OnMoneySubstracted(double money, const List<std::string>& context);

    /// Refreshes the open menus that show prices against the player's money.
    void TryRefreshMenus();

private:
    Inject<IPrestigeEventsListener> _prestigeEventsListener;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<BiGameEventUseCases> _biGameEvents;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
