#include "game/features/legendary_rides/ui/LegendaryAssignWidget.h"

#include "engine/render/particles/ParticleSystem.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

using eSlotState = ILegendaryAssignSlotWidgetUIModel::eState;

class LegendaryAssignSlotBaseState
    : public ListenedStateWidget<ILegendaryAssignSlotWidgetUIModel, ILegendaryAssignSlotWidgetEventsListener> {};

/// A slot with a ride in it, and a button.
class LegendaryAssignSlotTakenState : public LegendaryAssignSlotBaseState {
public:
    static void Describe(Type<LegendaryAssignSlotTakenState>& type) {
        FIELDS(_rideImage, _levelLabel);
        PARTS(_button);
    }

    void Refresh() override {
        _rideImage->SetSprite(_model->RideIcon());
        _levelLabel->SetText(NumberUtils::ToReadableLevelShort(_model->Level()));
    }

protected:
    virtual void OnClicked() = 0;
    void SubscribeToEventsInternal() override {
        Listen(_button->onClick, {this, &LegendaryAssignSlotTakenState::OnClicked});
    }

private:
    Ref<Image> _rideImage;
    Ref<Label> _levelLabel;
    Ref<GalvoraButton> _button;
};

class LegendaryAssignSlotASSIGNEDState : public StateFor<LegendaryAssignSlotTakenState, eSlotState::ASSIGNED> {
    void OnClicked() override { _listener->OnLegendaryRemoveFromSlotButtonClicked(_model->SlotId()); }
};

class LegendaryAssignSlotSWAPState : public StateFor<LegendaryAssignSlotTakenState, eSlotState::SWAP> {
    void OnClicked() override { _listener->OnLegendarySwapSlotButtonClicked(_model->SlotId()); }
};

class LegendaryAssignSlotFREEState : public StateFor<LegendaryAssignSlotBaseState, eSlotState::FREE> {};

class LegendaryAssignSlotLOCKEDState : public StateFor<LegendaryAssignSlotBaseState, eSlotState::LOCKED> {
public:
    static void Describe(Type<LegendaryAssignSlotLOCKEDState>& type) { FIELDS(_conditionLabel); }

    void Refresh() override { _conditionLabel->SetText(_model->LockCondition()); }

private:
    Ref<Label> _conditionLabel;
};

REGISTER(LegendaryAssignSlotTakenState);
REGISTER(LegendaryAssignSlotASSIGNEDState);
REGISTER(LegendaryAssignSlotSWAPState);
REGISTER(LegendaryAssignSlotFREEState);
REGISTER(LegendaryAssignSlotLOCKEDState);
REGISTER(LegendaryAssignSlotWidgetPool);

DESCRIBE(LegendaryAssignSlotWidget) {
    OPTIONAL_FIELDS(_assignedFX);
}

void LegendaryAssignSlotWidget::PlayAssignedFX() {
    if (_assignedFX) {
        _assignedFX->Play();
    }
}

DESCRIBE(LegendaryAssignWidget) {
    PARTS(_legendaryAssignSlotWidgetPool);
}

void LegendaryAssignWidget::SetSlotListener(const Ref<ILegendaryAssignSlotWidgetEventsListener>& listener) {
    _legendaryAssignSlotWidgetPool->SetListener(listener);
}

void LegendaryAssignWidget::PlayAssignedFX(const std::string& slotId) {
    const auto isThatSlot = [&](const auto& slot) { return slot->Model()->SlotId() == slotId; };
    if (const auto slot = _legendaryAssignSlotWidgetPool->Widgets().FindOrDefault(isThatSlot)) {
        slot->PlayAssignedFX();
    }
}

void LegendaryAssignWidget::RefreshInternal() {
    _legendaryAssignSlotWidgetPool->ShowWidgets(_model->Slots());
}

} // namespace game
