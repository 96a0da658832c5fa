#pragma once

#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class IProgressBarLabelModel;
class LegendaryRideProgressBarWidget;

/// The ride that the running event rewards.
class ILegendaryRideEventWidgetUIModel : public virtual ISpecialRideUIModel {
public:
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() const = 0;
};

class LegendaryRideEventWidgetUIModel : public ILegendaryRideEventWidgetUIModel, public SpecialRideUIModel {
public:
    using SpecialRideUIModel::SpecialRideUIModel;

    Ref<IProgressBarLabelModel> ProgressBarModel() const override;
};

class ILegendaryRideEventWidgetEventsListener : public virtual Object {
public:
    virtual void OnRideInfoButtonClicked(const std::string& rideId) = 0;
};

/// Its name, level and tokens, at the head of the event's hub.
class LegendaryRideEventWidget
    : public BaseWidgetOf<ILegendaryRideEventWidgetUIModel, ILegendaryRideEventWidgetEventsListener> {
public:
    static void Describe(Type<LegendaryRideEventWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<ILegendaryRideEventWidgetUIModel>& model) override;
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
