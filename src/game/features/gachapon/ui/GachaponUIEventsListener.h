#pragma once

#include "game/Game.h"

namespace game {

class GachaPrizesModel;
class GalvoraUISystem;
class IGachaponMenuService;

/// How the interface hears of the machine.
class IGachaponUIEventsListener : public virtual Object {
public:
    /// The prizes are not the player's yet.
    virtual void OnSpinSucceed(const List<Ref<GachaPrizesModel>>& prizes) = 0;
    virtual void OnSpinFailed() = 0;
    virtual void OnTicketsGenerated(int ticketsGenerated) = 0;
};

/// Shows the first prize in the machine. A player who has left its menu gets the prizes without the show.
class GachaponUIEventsListener : public IGachaponUIEventsListener {
public:
    static void Describe(Type<GachaponUIEventsListener>& type);

    void OnSpinSucceed(const List<Ref<GachaPrizesModel>>& prizes) override;
    void OnSpinFailed() override;
    void OnTicketsGenerated(int ticketsGenerated) override;

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IGachaponMenuService> _menuService;
};

} // namespace game
