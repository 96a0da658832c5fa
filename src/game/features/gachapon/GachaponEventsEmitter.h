/*
 * Lets the machine report outcomes without knowing who listens. GachaponService calls it after
 * updating its own state and after answering whoever launched the spin.
 */
#pragma once

#include "game/Game.h"

namespace game {

class GachaPrizesModel;
class IGachaponUIEventsListener;
class TutorialSystem;

/// Passes what the machine does on to its menu and to the running tutorial.
class IGachaponEventsEmitter : public virtual Object {
public:
    virtual void OnSpinSucceed(const List<Ref<GachaPrizesModel>>& prizes) = 0;
    virtual void OnSpinFailed(int errorCode) = 0;
    // The number added after capping to the free room, so it can be less than a full batch.
    virtual void OnTicketsGenerated(int ticketsGenerated) = 0;
};

class GachaponEventsEmitter : public IGachaponEventsEmitter {
public:
    static void Describe(Type<GachaponEventsEmitter>& type);

    void OnSpinSucceed(const List<Ref<GachaPrizesModel>>& prizes) override;
    void OnSpinFailed(int errorCode) override;
    void OnTicketsGenerated(int ticketsGenerated) override;

private:
    Inject<TutorialSystem> _tutorialSystem;
    Inject<IGachaponUIEventsListener> _uiListener;
};

} // namespace game
