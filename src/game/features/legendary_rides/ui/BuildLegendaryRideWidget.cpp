/*
 * Draws a legendary ride in the build menu, with one state class each for assigned, available and
 * locked rides. The shared base fills in the picture, name, bonuses and optional level from the
 * model and passes clicks on the info button to the listener. Each state refreshes the base first
 * and then adds its own part. A state that overrides the subscription has to call the base's as
 * well, or the info button stops answering.
 */
#include "game/features/legendary_rides/ui/BuildLegendaryRideWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/LegendaryRideBonusWidget.h"
#include "game/features/legendary_rides/ui/LegendaryRideSkinWidget.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

using eRideState = IBuildLegendaryRideWidgetUIModel::eState;

/// The ride's picture, name and bonuses.
class BuildLegendaryRideBaseState
    : public ListenedStateWidget<IBuildLegendaryRideWidgetUIModel, IBuildLegendaryRideWidgetEventsListener> {
public:
    static void Describe(Type<BuildLegendaryRideBaseState>& type) {
        FIELDS(_rideImage, _rideNameLabel);
        OPTIONAL_FIELDS(_levelLabel);
        PARTS(_infoButton, _legendaryRideBonusWidgetPool);
    }

    void Refresh() override {
        _rideImage->SetSprite(_model->RideIcon());
        _rideNameLabel->SetText(_model->Name());
        _legendaryRideBonusWidgetPool->ShowWidgets(_model->BonusModels());
        // The label is an optional field, so a layout may leave it out.
        if (_levelLabel) {
            _levelLabel->SetText(NumberUtils::ToReadableLevelShort(_model->Level()));
        }
    }

protected:
    void SubscribeToEventsInternal() override {
        // The ride's id is read at the moment of the click, so the listener is given the ride that
        // the model shows then, not the one it showed when subscribing.
        Listen(_infoButton->onClick, {this, [this] { _listener->OnLegendaryRideInfoButtonClicked(_model->RideId()); }});
    }

private:
    Ref<Image> _rideImage;
    Ref<Label> _rideNameLabel;
    Ref<Label> _levelLabel;
    Ref<GalvoraButton> _infoButton;
    Ref<LegendaryRideBonusWidgetPool> _legendaryRideBonusWidgetPool;
};

class BuildLegendaryRideASSIGNEDState : public StateFor<BuildLegendaryRideBaseState, eRideState::ASSIGNED> {
public:
    static void Describe(Type<BuildLegendaryRideASSIGNEDState>& type) {
        FIELDS(_assignedWithSkin, _assignedWithoutSkin);
        PARTS(_skinWidget);
    }

    void Refresh() override {
        BuildLegendaryRideBaseState::Refresh();
        const Ref<ISpecialRideSkinUIModel> skin = _model->SkinModel();
        // Exactly one of the two nodes is active, depending on whether the ride has a skin.
        _assignedWithSkin->SetActive(static_cast<bool>(skin));
        _assignedWithoutSkin->SetActive(!skin);
        // Passed on even when empty, so that the widget doesn't keep the skin of a ride it showed
        // before.
        _skinWidget->SetData(skin);
        _skinWidget->Refresh();
    }

private:
    Ref<LegendaryRideSkinWidget> _skinWidget;
    Ref<Node> _assignedWithSkin;
    Ref<Node> _assignedWithoutSkin;
};

class BuildLegendaryRideAVAILABLEState : public StateFor<BuildLegendaryRideBaseState, eRideState::AVAILABLE> {
public:
    static void Describe(Type<BuildLegendaryRideAVAILABLEState>& type) {
        FIELDS(_assignAlert);
        PARTS(_assignButton);
    }

    void Refresh() override {
        BuildLegendaryRideBaseState::Refresh();
        _assignAlert->SetActive(_model->ShowAssignAlert());
    }

protected:
    void SubscribeToEventsInternal() override {
        // Keeps the info button working next to the assign button. The assigned and locked states
        // don't override this method and so inherit that subscription as it is.
        BuildLegendaryRideBaseState::SubscribeToEventsInternal();
        Listen(_assignButton->onClick,
               {this, [this] { _listener->OnLegendaryRideAssignButtonClicked(_model->RideId()); }});
    }

private:
    Ref<GalvoraButton> _assignButton;
    Ref<Node> _assignAlert;
};

class BuildLegendaryRideLOCKEDState : public StateFor<BuildLegendaryRideBaseState, eRideState::LOCKED> {
public:
    static void Describe(Type<BuildLegendaryRideLOCKEDState>& type) { FIELDS(_lockInfoLabel); }

    void Refresh() override {
        BuildLegendaryRideBaseState::Refresh();
        // The text comes ready from the model; this state doesn't work out why the ride is locked.
        _lockInfoLabel->SetText(_model->LockInfo());
    }

private:
    Ref<Label> _lockInfoLabel;
};

REGISTER(BuildLegendaryRideBaseState);
REGISTER(BuildLegendaryRideASSIGNEDState);
REGISTER(BuildLegendaryRideAVAILABLEState);
REGISTER(BuildLegendaryRideLOCKEDState);
REGISTER(BuildLegendaryRideWidget);
REGISTER(BuildLegendaryRideWidgetPool);

} // namespace game
