/*
 * Declares a chest as three parts: a model that says what is inside, a view behind an interface,
 * and a controller that holds both and opens the chest. The emitter interface carries the way
 * back, first with a request to open and later with word that the opening is done.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IPiratesChestView;
class PiratesChestView;

/// What a chest holds.
class IPiratesChestModel : public virtual Object {
public:
    virtual int Index() const = 0;
    virtual bool HasSkull() const = 0;
    virtual int Points() const = 0;
    /// By the player's pick.
    virtual bool IsOpened() const = 0;
};

class PiratesChestModel : public IPiratesChestModel {
public:
    PiratesChestModel(int index, bool hasSkull, int points);

    int Index() const override { return _index; }
    bool HasSkull() const override { return _hasSkull; }
    int Points() const override { return _points; }
    bool IsOpened() const override { return isOpened; }

    // Public so that the controller can set it; code that holds an IPiratesChestModel can only
    // read it.
    bool isOpened = false;

private:
    int _index;
    int _points;
    bool _hasSkull;
};

/// Hears from the chests' views.
class IPiratesChestEventsEmitter : public virtual Object {
public:
    // Carries only the index, so the receiver has to find the chest by it.
    virtual void OnTryOpenChest(int index) = 0;
    /// Its lid is open and its result shows.
    virtual void OnChestFinishOpen(const IPiratesChestModel& chest, Node& pointsSource) = 0;
};

/// A chest of the level.
class IPiratesChestController : public virtual Object {
public:
    virtual const IPiratesChestModel& Model() const = 0;
    virtual IPiratesChestView& View() const = 0;
    virtual void OpenChest(bool isSimulated) = 0;
    virtual void Dispose() = 0;
};

class PiratesChestController : public IPiratesChestController {
public:
    // The emitter is passed on to the view and not kept here, so its lifetime has to be looked
    // after elsewhere.
    PiratesChestController(Ref<PiratesChestModel> model, Ref<PiratesChestView> view,
                           IPiratesChestEventsEmitter& emitter);

    const IPiratesChestModel& Model() const override;
    IPiratesChestView& View() const override;
    // Runs the view on each call, opened or not, so a caller that wants a single opening has to
    // look at IsOpened first.
    void OpenChest(bool isSimulated) override;
    void Dispose() override;

private:
    Ref<PiratesChestModel> _model;
    Ref<PiratesChestView> _view;
};

} // namespace game
