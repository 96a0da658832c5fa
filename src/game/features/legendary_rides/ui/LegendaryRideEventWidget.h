/*
 * Declares the widget for an event's ride, the model it reads and the listener for its info
 * button. The model starts from a ride id alone and gets its token entity and bar model on
 * injection, so it has to be created through the container before its level or progress is read.
 * The widget holds the progress bar as a part and hands it the model's bar model.
 */
#pragma once

#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class IQuestRelatedRotatingEventUIService;
class ITokenEntityController;
class ITokenEntitySystem;
class LegendaryRideProgressBarWidget;

/// The ride that the running event rewards.
class ILegendaryRideEventWidgetUIModel : public virtual Object {
public:
    virtual std::string RideId() const = 0;
    virtual std::string RideName() const = 0;

    /// 0 while it is locked.
    virtual int RideLevel() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() const = 0;
};

/// Reads it from its token entity.
class LegendaryRideEventWidgetUIModel : public ILegendaryRideEventWidgetUIModel {
public:
    static void Describe(Type<LegendaryRideEventWidgetUIModel>& type);

    // Only stores the id; the injected services are not used yet.
    explicit LegendaryRideEventWidgetUIModel(std::string rideId) : _rideId(std::move(rideId)) {}

    std::string RideId() const override { return _rideId; }
    std::string RideName() const override;
    int RideLevel() const override;
    // Returns the one object made in OnInject, and is empty before that.
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return _progressBarModel; }

private:
    // Fills the token controller and then the bar model, which is built from it.
    void OnInject() override;

    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
    Inject<Container> _diContainer;
    std::string _rideId;
    // RideLevel reads through this without a test, so it must have been set by OnInject first.
    Ref<ITokenEntityController> _tokenEntityController;
    Ref<IProgressBarLabelModel> _progressBarModel;
};

class ILegendaryRideEventWidgetEventsListener : public virtual Object {
public:
    // Gets the id of the ride shown when the button is clicked.
    virtual void OnRideInfoButtonClicked(const std::string& rideId) = 0;
};

/// Its name, level and tokens, at the head of the event's hub.
class LegendaryRideEventWidget
    : public BaseWidgetOf<ILegendaryRideEventWidgetUIModel, ILegendaryRideEventWidgetEventsListener> {
public:
    static void Describe(Type<LegendaryRideEventWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    // Handles what stays the same for a given model: the name and the bar's model.
    void SetDataInternal(const Ref<ILegendaryRideEventWidgetUIModel>& model) override;
    // Handles what can change while the model stays: level, locked or unlocked content, and
    // progress.
    void RefreshInternal() override;

private:
    Ref<LegendaryRideProgressBarWidget> _progressBarWidget;
    Ref<Label> _rideNameLabel;
    Ref<Label> _rideLevelLabel;
    Ref<GalvoraButton> _rideInfoButton;
    Ref<Node> _unlockedContent;
    Ref<Node> _lockedContent;
};

} // namespace game
