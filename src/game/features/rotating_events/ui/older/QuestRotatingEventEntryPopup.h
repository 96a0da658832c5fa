/*
 * Declares the older entry popup, the interface it reads and the model that answers for the
 * current event. The model asks the controller for times and the pass, and the UI service for
 * names and sprites, at each call. The popup can therefore poll one model on every tick and still
 * see changes.
 */
#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

/// An event as the older popup presents it.
class IQuestRotatingEventEntryPopupModel : public virtual Object {
public:
    virtual std::string RideId() const = 0;
    virtual std::string RideName() const = 0;
    virtual bool HasStarted() const = 0;
    // May fall below zero once the event runs; the popup does the cutting off.
    virtual int TimeToStart() const = 0;
    virtual int TimeLeft() const = 0;
    virtual Ref<Sprite> HeaderIllustration() const = 0;
    virtual Ref<Sprite> RideIcon() const = 0;
    virtual bool HasPremiumPass() const = 0;
};

/// The current one.
class QuestRotatingEventEntryPopupModel : public IQuestRotatingEventEntryPopupModel, public RotatingEventUIModel {
public:
    // The controller must not be empty, because the getters call through it without a check.
    explicit QuestRotatingEventEntryPopupModel(const Ref<RotatingEventBaseController>& controller)
        : _controller(controller) {}

    std::string RideId() const override { return CurrentRideId(); }
    // Name and picture both start from RideId(), so they belong to the same ride.
    std::string RideName() const override { return _uiService->GetRideName(RideId()); }
    // A remaining time of 1 still means waiting; 0 or less means started.
    bool HasStarted() const override { return TimeToStart() < 1; }
    int TimeToStart() const override { return _controller->timeToStart(); }
    int TimeLeft() const override { return _controller->timeToFinish(); }
    Ref<Sprite> HeaderIllustration() const override { return _uiService->GetEventHeaderSprite(); }
    Ref<Sprite> RideIcon() const override { return _uiService->GetEventRideSprite(RideId()); }
    bool HasPremiumPass() const override { return _controller->HasPremiumPass(); }

private:
    Ref<RotatingEventBaseController> _controller;
};

/// The older way into an event.
class QuestRotatingEventEntryPopup : public PopupMenu {
public:
    static void Describe(Type<QuestRotatingEventEntryPopup>& type);

    void SetData(const Ref<IQuestRotatingEventEntryPopupModel>& model);
    // Reads the stored model, so SetData must have run before. PreShow takes care of that at each
    // show.
    void Refresh() override;

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

private:
    void OnEnterButtonClicked();
    void OnInfoButtonClicked();

    Inject<IQuestRelatedRotatingEventUIService> _uiService;
    Ref<Label> _rideName;
    Ref<Image> _headerIcon;
    Ref<Image> _rideIcon;
    Ref<GalvoraButton> _infoButton;
    Ref<GalvoraButton> _enterButton;
    Ref<GalvoraButton> _vipButton;
    // Visible until the start, when `_timeLeftTab` and `_buttonsTab` take its place.
    Ref<Node> _startTimeTab;
    Ref<Label> _startTimeLabel;
    Ref<Node> _timeLeftTab;
    Ref<Label> _timeLeftLabel;
    Ref<Node> _buttonsTab;
    // Replaced at each show, then read by every refresh and by the info button.
    Ref<IQuestRotatingEventEntryPopupModel> _model;
};

} // namespace game
