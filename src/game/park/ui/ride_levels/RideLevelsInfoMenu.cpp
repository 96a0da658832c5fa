/*
 * Shows a ride's tiers as a list of cards, one for each tier model. ShowRideLevelsInfoMenu stores
 * the ride's id and then shows the menu, PreShow turns the id into a model, and Refresh hands the
 * tier models to the pool. A card picks its state from its model, and that state writes the level,
 * multiplier and picture.
 */
#include "game/park/ui/ride_levels/RideLevelsInfoMenu.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

/// A tier's picture, level and multiplier. The two states differ only in their looks.
class RideLevelBaseState : public StateWidget<IRideLevelWidgetUIModel> {
public:
    static void Describe(Type<RideLevelBaseState>& type) { FIELDS(_levelLabel, _multiplierLabel, _levelImage); }

    void Refresh() override {
        _levelLabel->SetText(NumberUtils::ToReadableValue(_model->Level()));
        _multiplierLabel->SetText(NumberUtils::ToReadableValue(_model->Multiplier()));
        _levelImage->SetSprite(_model->Icon());
    }

private:
    Ref<Label> _levelLabel;
    Ref<Label> _multiplierLabel;
    Ref<Image> _levelImage;
};

// Both states inherit the same fields and Refresh, so a change to RideLevelBaseState alters locked
// and unlocked cards alike.
class RideLevelLockedState : public StateFor<RideLevelBaseState, IRideLevelWidgetUIModel::eState::LOCKED> {};
class RideLevelUnlockedState : public StateFor<RideLevelBaseState, IRideLevelWidgetUIModel::eState::UNLOCKED> {};

/// The card of one tier.
class RideLevelWidget : public WidgetWithStates<IRideLevelWidgetUIModel> {
protected:
    void RefreshInternal() override { SetState(_model->State()); }
};

class RideLevelWidgetPool : public WidgetPool<RideLevelWidget, IRideLevelWidgetUIModel> {};

REGISTER(RideLevelBaseState);
REGISTER(RideLevelLockedState);
REGISTER(RideLevelUnlockedState);
REGISTER(RideLevelWidget);
REGISTER(RideLevelWidgetPool);

DESCRIBE(RideLevelsInfoMenu) {
    INJECT(_uiService);
    PARTS(_rideLevelWidgetPool);
}

void GalvoraUISystem::ShowRideLevelsInfoMenu(const std::string& generatorId) {
    RideLevelsInfoMenu& menu = GetMenu<RideLevelsInfoMenu>();
    // Must come before ShowMenu, since PreShow looks the ride up by this id.
    menu.SetGeneratorId(generatorId);
    ShowMenu(menu);
}

void RideLevelsInfoMenu::PreShow() {
    // Fetched on each showing, since the id may have changed; Refresh reads _model and so has to
    // follow.
    _model = _uiService->GetMenuUIModel(_generatorId);
    Refresh();
}

void RideLevelsInfoMenu::Refresh() {
    _rideLevelWidgetPool->ShowWidgets(_model->RideLevelModels());
}

} // namespace game
