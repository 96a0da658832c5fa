/*
 * Provides preview models for the legendary ride widgets: assignment slots, the build entry of a
 * ride, the swap menu and the event widget. Slots are collected in an assign widget model, which
 * the swap menu model refers to in turn, so a preview builds them from the inside out. Getters
 * return public fields unchanged, and the models reach each other only through interface
 * references. The source file beside this one registers the classes.
 */
#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/features/legendary_rides/ui/BuildLegendaryRideWidgetUIModel.h"
#include "game/features/legendary_rides/ui/LegendaryRideEventWidget.h"
#include "game/features/legendary_rides/ui/LegendaryRideSwapMenu.h"
#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"

namespace game {

// Plain models that preview the legendary rides' widgets without a park.

class TestLegendaryAssignSlotWidgetUIModel : public ILegendaryAssignSlotWidgetUIModel {
public:
    std::string SlotId() const override { return slotId; }
    eState State() const override { return state; }
    Ref<Sprite> RideIcon() const override { return rideIcon; }
    int Level() const override { return level; }
    std::string LockCondition() const override { return lockCondition; }
    Ref<Sprite> LockConditionIcon() const override { return lockConditionIcon; }
    bool IsInsideEventIsland() const override { return isInsideEventIsland; }

    std::string slotId;
    // A slot starts out free, at level 0. Changing the state touches no other field, so a preview
    // of a locked slot also has to set the lock condition and its icon.
    eState state = eState::FREE;
    Ref<Sprite> rideIcon;
    int level = 0;
    std::string lockCondition;
    Ref<Sprite> lockConditionIcon;
    bool isInsideEventIsland = false;
};

// Holds the slots in the order in which they are handed to the widget. The list starts empty, and
// the slots may be of any class that implements the interface.
class TestLegendaryAssignWidgetUIModel : public ILegendaryAssignWidgetUIModel {
public:
    List<Ref<ILegendaryAssignSlotWidgetUIModel>> Slots() const override { return slots; }

    List<Ref<ILegendaryAssignSlotWidgetUIModel>> slots;
};

class TestBuildLegendaryRideWidgetUIModel : public IBuildLegendaryRideWidgetUIModel {
public:
    std::string RideId() const override { return rideId; }
    eState State() const override { return state; }
    Ref<Sprite> RideIcon() const override { return rideIcon; }
    std::string Name() const override { return name; }
    int Level() const override { return level; }
    bool ShowAssignAlert() const override { return showAssignAlert; }
    int CurrentTokensAmount() const override { return currentTokensAmount; }
    std::string LockInfo() const override { return lockInfo; }
    List<Ref<ISpecialRideBonusUIModel>> BonusModels() const override { return bonusModels; }
    Ref<ISpecialRideSkinUIModel> SkinModel() const override { return skinModel; }

    std::string rideId;
    // Starts locked, unlike a slot, which starts free. For an unlocked ride the preview has to
    // change this itself, since raising the level does not.
    eState state = eState::LOCKED;
    Ref<Sprite> rideIcon;
    std::string name;
    int level = 0;
    // Not worked out from the state or the tokens, so the alert can be previewed with any
    // combination of them.
    bool showAssignAlert = false;
    int currentTokensAmount = 0;
    std::string lockInfo;
    // Bonuses and skin are models of their own, which this class only refers to; the preview
    // supplies them.
    List<Ref<ISpecialRideBonusUIModel>> bonusModels;
    Ref<ISpecialRideSkinUIModel> skinModel;
};

// Nests a complete assign widget model, so the slots shown in the swap menu are those of that
// model. The ride named here is separate from the rides in the slots, and nothing checks one
// against the other.
class TestLegendaryRideSwapMenuUIModel : public ILegendaryRideSwapMenuUIModel {
public:
    std::string RideId() const override { return rideId; }
    Ref<Sprite> RideIcon() const override { return rideIcon; }
    std::string SwapInfo() const override { return swapInfo; }
    Ref<ILegendaryAssignWidgetUIModel> LegendaryAssignModel() const override { return legendaryAssignModel; }

    std::string rideId;
    Ref<Sprite> rideIcon;
    std::string swapInfo;
    Ref<ILegendaryAssignWidgetUIModel> legendaryAssignModel;
};

// The level and the progress bar are set separately: filling the bar does not raise the level, so
// a preview chooses both.
class TestLegendaryRideEventWidgetUIModel : public ILegendaryRideEventWidgetUIModel {
public:
    std::string RideId() const override { return rideId; }
    std::string RideName() const override { return rideName; }
    int RideLevel() const override { return rideLevel; }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progressBarModel; }

    std::string rideId;
    std::string rideName;
    int rideLevel = 0;
    Ref<IProgressBarLabelModel> progressBarModel;
};

} // namespace game
