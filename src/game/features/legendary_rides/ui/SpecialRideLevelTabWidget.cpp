/*
 * Draws one level of a ride as a label and a row of bonus cards. The tab only picks the state that
 * its model names; the state then fills the label and the nested pool.
 */
#include "game/features/legendary_rides/ui/SpecialRideLevelTabWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/SpecialRideBonusWidget.h"

namespace game {

/// The look of a level in the state that content names.
class SpecialRideLevelTabBaseState : public StateWidget<ISpecialRideLevelTabWidgetUIModel> {
public:
    static void Describe(Type<SpecialRideLevelTabBaseState>& type) {
        FIELDS(_state, _levelLabel);
        PARTS(_bonusWidgetPool);
    }

    // The id is the name of the enum value in _state, so one class serves both the locked and the
    // unlocked look, told apart by that field.
    std::string StateID() const override { return EnumName(_state); }

    void Refresh() override {
        _levelLabel->SetText(_model->Level());
        _bonusWidgetPool->ShowWidgets(_model->Bonuses());
    }

private:
    ISpecialRideLevelTabWidgetUIModel::eState _state = ISpecialRideLevelTabWidgetUIModel::eState::UNLOCKED;
    Ref<Label> _levelLabel;
    Ref<SpecialRideBonusWidgetsPool> _bonusWidgetPool;
};
REGISTER(SpecialRideLevelTabBaseState);
REGISTER(SpecialRideLevelTabWidget);
REGISTER(SpecialRideLevelTabWidgetPool);

} // namespace game
