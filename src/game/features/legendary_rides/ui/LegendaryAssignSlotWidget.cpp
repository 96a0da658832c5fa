/*
 * Gives a slot's widget one look for each of its states. Every look is a class tied through
 * StateFor to one value of the model's state; the assigned and the swap look share a base that
 * draws the ride, and differ in their button. A button click is reported to the listener with the
 * slot's id. The widget itself adds only the effect played on assignment.
 */
#include "game/features/legendary_rides/ui/LegendaryAssignSlotWidget.h"

#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

using eSlotState = ILegendaryAssignSlotWidgetUIModel::eState;

// Fixes the model and listener types once for all the looks below.
class LegendaryAssignSlotBaseState
    : public ListenedStateWidget<ILegendaryAssignSlotWidgetUIModel, ILegendaryAssignSlotWidgetEventsListener> {};

/// A slot with a ride in it.
class LegendaryAssignSlotTakenState : public LegendaryAssignSlotBaseState {
public:
    static void Describe(Type<LegendaryAssignSlotTakenState>& type) { FIELDS(_rideImage, _levelLabel); }

    // Expects a slot that holds a ride, as both states built on this class do.
    void Refresh() override {
        _rideImage->SetSprite(_model->RideIcon());
        _levelLabel->SetText(NumberUtils::ToReadableLevelShort(_model->Level()));
    }

private:
    Ref<Image> _rideImage;
    Ref<Label> _levelLabel;
};

class LegendaryAssignSlotASSIGNEDState : public StateFor<LegendaryAssignSlotTakenState, eSlotState::ASSIGNED> {
public:
    static void Describe(Type<LegendaryAssignSlotASSIGNEDState>& type) { PARTS(_removeButton); }

protected:
    void SubscribeToEventsInternal() override {
        // The id is read from the model when the click comes, not when the subscription is made,
        // so it belongs to the slot the widget shows at that moment.
        const auto report = [this] { _listener->OnLegendaryRemoveFromSlotButtonClicked(_model->SlotId()); };
        Listen(_removeButton->onClick, {this, report});
    }

private:
    Ref<GalvoraButton> _removeButton;
};

class LegendaryAssignSlotSWAPState : public StateFor<LegendaryAssignSlotTakenState, eSlotState::SWAP> {
public:
    static void Describe(Type<LegendaryAssignSlotSWAPState>& type) { PARTS(_swapButton); }

protected:
    void SubscribeToEventsInternal() override {
        // Reads the id at click time too, but reports a swap, which leaves the choice of what to
        // do to the listener.
        const auto report = [this] { _listener->OnLegendarySwapSlotButtonClicked(_model->SlotId()); };
        Listen(_swapButton->onClick, {this, report});
    }

private:
    Ref<GalvoraButton> _swapButton;
};

// Has nothing of its own to fill in or listen to, so tying it to FREE is enough.
class LegendaryAssignSlotFREEState : public StateFor<LegendaryAssignSlotBaseState, eSlotState::FREE> {};

class LegendaryAssignSlotLOCKEDState : public StateFor<LegendaryAssignSlotBaseState, eSlotState::LOCKED> {
public:
    static void Describe(Type<LegendaryAssignSlotLOCKEDState>& type) { FIELDS(_conditionLabel); }

    // The text may be empty: the model of a locked slot returns that when it finds no evolution
    // for it.
    void Refresh() override { _conditionLabel->SetText(_model->LockCondition()); }

private:
    Ref<Label> _conditionLabel;
};

// The state classes are defined in this source and not in the header, so they are registered here
// as well.
REGISTER(LegendaryAssignSlotTakenState);
REGISTER(LegendaryAssignSlotASSIGNEDState);
REGISTER(LegendaryAssignSlotSWAPState);
REGISTER(LegendaryAssignSlotFREEState);
REGISTER(LegendaryAssignSlotLOCKEDState);
REGISTER(LegendaryAssignSlotWidgetPool);

DESCRIBE(LegendaryAssignSlotWidget) {
    FIELDS(_assignedFX);
}

void LegendaryAssignSlotWidget::PlayAssignedFX() {
    _assignedFX->Play();
}

} // namespace game
