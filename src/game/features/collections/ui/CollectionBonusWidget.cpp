/*
 * Turns a bonus id and its values at two levels into text, an icon and a state, and shows them on
 * the face for that state. Each face shares the base refresh and varies the value shown or adds a
 * label. The mini widget also reports presses to a listener, and the popup widget passes its own
 * model on to a nested bonus widget.
 */
#include "game/features/collections/ui/CollectionBonusWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/events/PointerEvent.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/park/bonuses/BonusesUISettings.h"
#include "game/park/common/LanguageConstants.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(CollectionBonusUIModel) {
    INJECT(_settings);
}

std::string CollectionBonusUIModel::Id() const {
    return _bonusId;
}

std::string CollectionBonusUIModel::Name() const {
    // The key is the id in capitals with a suffix: an id of speed is looked up as SPEED_NAME in
    // the bonuses sheet.
    return Localization::Get(ToUpper(_bonusId) + "_NAME", LanguageConstants::SHEET_BONUSES);
}

std::string CollectionBonusUIModel::Value() const {
    return ToPercentage(_currentLevelBonus);
}

std::string CollectionBonusUIModel::NextValue() const {
    return ToPercentage(_nextLevelBonus);
}

Ref<Sprite> CollectionBonusUIModel::Icon() const {
    const Ref<BonusUISettings> look = _settings->GetSettings(_bonusId);
    // An id without UI settings gives a null icon instead of failing here.
    return look ? look->icon : nullptr;
}

eCollectionBonusState CollectionBonusUIModel::State() const {
    using enum eCollectionBonusState;
    // This test comes first, so 0 now and 0 next is NEW, not unchanged. Otherwise 0.1 and 0.1 will
    // stand, and 0.1 and 0.2 will change. The floats are compared exactly, so the slightest
    // difference counts as a change.
    if (_currentLevelBonus <= 0) {
        return NEW;
    }
    return _currentLevelBonus == _nextLevelBonus ? OBTAINED_WILL_STAND : OBTAINED_WILL_CHANGE;
}

DESCRIBE(CollectionBonusBaseState) {
    FIELDS(_bonusImage, _bonusValueLabel);
    OPTIONAL_FIELDS(_nameLabel);
}

void CollectionBonusBaseState::Refresh() {
    _bonusImage->SetSprite(_model->Icon());
    _bonusValueLabel->SetText(ShownValue());
    // The label is an optional field, so a layout may leave it out and show just picture and
    // value.
    if (_nameLabel) {
        _nameLabel->SetText(_model->Name());
    }
}

DESCRIBE(CollectionBonusChangeState) {
    OPTIONAL_FIELDS(_nextBonusLabel);
}

void CollectionBonusChangeState::Refresh() {
    CollectionBonusBaseState::Refresh();
    if (_nextBonusLabel) {
        _nextBonusLabel->SetText("+" + _model->NextValue());
    }
}

REGISTER(CollectionBonusStandState);
REGISTER(CollectionBonusNewState);
REGISTER(CollectionBonusWidget);
REGISTER(CollectionUpgradeBonusWidgetsPool);

DESCRIBE(CollectionBonusMiniWidget) {
    FIELDS(_flashAnimation);
}

void CollectionBonusMiniWidget::OnPointerDown(PointerEvent& event) {
    _flashAnimation->SetActive(true);
    // The flash does not depend on a listener: the widget still reacts to the finger when none is
    // set or it is gone.
    if (_listener) {
        _listener->OnBonusPointerDown(_model);
    }
}

void CollectionBonusMiniWidget::OnPointerUp(PointerEvent& event) {
    _flashAnimation->SetActive(false);
    if (_listener) {
        _listener->OnBonusPointerUp(_model);
    }
}

DESCRIBE(CollectionBonusPopupWidget) {
    PARTS(_bonusWidget);
}

void CollectionBonusPopupWidget::RefreshInternal() {
    ShowModel(*_bonusWidget, _model);
}

} // namespace game
