#pragma once

#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class SpecialRideTokensBarWidget;

class IQuestRotatingEventEndPopupModel : public virtual ISpecialRideUIModel {
public:
    virtual int CurrentPoints() const = 0;
    virtual int TotalPoints() const = 0;
};

class IQuestRotatingEventEndPopupService : public virtual Object {
public:
    /// Of the ended event, else of the current one.
    virtual Ref<IQuestRotatingEventEndPopupModel> GetPopupModel() const = 0;
    virtual void OnEndEventPopupHideCompleted() = 0;
};

/// The older end of an event: the points reached, and how far its ride has come.
class QuestRotatingEventEndPopup : public PopupMenu {
public:
    static void Describe(Type<QuestRotatingEventEndPopup>& type);

    void SetData(const Ref<IQuestRotatingEventEndPopupModel>& model);

protected:
    void PreShow() override;
    void PostHide() override;

private:
    Inject<IQuestRotatingEventEndPopupService> _popupService;
    Ref<Label> _currentPointsLabel;
    Ref<Label> _totalPointsLabel;
    Ref<Label> _levelLabel;
    Ref<Label> _rideNameLabel;
    Ref<Image> _rideIcon;
    Ref<SpecialRideTokensBarWidget> _progressBarWidget;
};

} // namespace game
