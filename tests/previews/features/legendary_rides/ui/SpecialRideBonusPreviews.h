/*
 * Holds plain values for a ride bonus and a ride skin and hands them back through the UI
 * interfaces. A preview fills the public fields, and every getter returns its field as it stands
 * at the moment of the call, with no computation or check. Nothing ties the fields together, so
 * whoever fills them has to keep them consistent.
 */
#pragma once

#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestSpecialRideBonusUIModel : public ISpecialRideBonusUIModel {
public:
    eSpecialRideGrantState State() const override { return state; }
    std::string BonusId() const override { return bonusId; }
    Ref<Sprite> BonusIcon() const override { return bonusIcon; }
    std::string BonusValue() const override { return bonusValue; }
    std::string BonusName() const override { return bonusName; }
    std::string BonusDesc() const override { return bonusDesc; }
    Ref<Sprite> ValueIcon() const override { return valueIcon; }
    bool IsGlobal() const override { return isGlobal; }
    bool IsActive() const override { return isActive; }
    std::string ScopeName() const override { return scopeName; }

    // Set explicitly, because an enum member without an initialiser could hold an indeterminate
    // value.
    eSpecialRideGrantState state = eSpecialRideGrantState::OBTAINED;
    std::string bonusId;
    Ref<Sprite> bonusIcon;
    std::string bonusValue;
    std::string bonusName;
    std::string bonusDesc;
    Ref<Sprite> valueIcon;
    // Independent of scopeName: setting one does not adjust the other.
    bool isGlobal = false;
    bool isActive = false;
    std::string scopeName;
};

class TestSpecialRideSkinUIModel : public ISpecialRideSkinUIModel {
public:
    eSpecialRideGrantState State() const override { return state; }
    Ref<Sprite> SkinIcon() const override { return skinIcon; }
    std::string SkinDescription() const override { return skinDescription; }

    eSpecialRideGrantState state = eSpecialRideGrantState::OBTAINED;
    Ref<Sprite> skinIcon;
    std::string skinDescription;
};

} // namespace game
