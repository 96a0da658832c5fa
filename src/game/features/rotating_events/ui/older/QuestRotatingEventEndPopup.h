#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IQuestRotatingEventEndPopupModel;
class IQuestRotatingEventEndPopupService;
class SpecialRideTokensBarWidget;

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
