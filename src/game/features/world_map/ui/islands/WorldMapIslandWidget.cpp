/*
 * Draws one island tile whose face is swapped by the model's state, and animates its selection.
 * RefreshInternal picks the face; a face fills itself from its model and reports button clicks,
 * with the island's id, to the listener that the tile hands to all its faces. Selection is
 * animated on the current face together with the tile's background. When the animation ends, every
 * face is set to the final look, so one swapped in later already has the right size.
 */
#include "game/features/world_map/ui/islands/WorldMapIslandWidget.h"

#include "engine/tween/Tween.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(WorldMapIslandBaseState) {
    FIELDS(_dioramaImage, _nameBackground, _nameLabel, _button, _visual, _selectedScale, _selectScaleEase);
}

REGISTER(WorldMapIslandLockedState);
REGISTER(WorldMapIslandInaugurableState);

void WorldMapIslandBaseState::Refresh() {
    _dioramaImage->SetSprite(_model->IslandIcon());
    _nameLabel->SetText(_model->Name());
    _nameBackground->SetColor(_model->NameTabColor());
}

Sequence WorldMapIslandBaseState::SetSelected(bool isSelected, float duration) {
    // Taps are switched at the call and not when the tween ends, so a selected tile takes none
    // while it is still growing.
    _button->SetIsInteractable(!isSelected);
    return NewSequence().Append(
        Tweens::Scale(*_visual, isSelected ? _selectedScale : 1, duration).SetEase(_selectScaleEase));
}

void WorldMapIslandBaseState::SetSelectedInstantly(bool isSelected) {
    _button->SetIsInteractable(!isSelected);
    _visual->SetLocalScale(Vec3(isSelected ? _selectedScale : 1));
}

void WorldMapIslandBaseState::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, [this] { _listener->OnIslandButtonClicked(_model->IslandId()); }});
}

DESCRIBE(WorldMapIslandUnlockedState) {
    FIELDS(_youAreHereTab, _progressSlider, _progress, _progressCompleted, _progressUncompleted, _reward,
           _progressBackground, _progressBackgroundSelectedColor, _progressBackgroundUnselectedColor);
    PARTS(_fillPatternUncompleted, _fillPatternCompleted);
}

void WorldMapIslandUnlockedState::Refresh() {
    WorldMapIslandBaseState::Refresh();
    _youAreHereTab->SetActive(_model->IsCurrentIsland());
    _progress->SetActive(_model->ShouldShowProgress());
    // While the bar is hidden, its parts are left as they were.
    if (_model->ShouldShowProgress()) {
        _progressCompleted->SetActive(_model->IsProgressCompleted());
        _progressUncompleted->SetActive(!_model->IsProgressCompleted());
        _progressSlider->SetNormalizedValue(_model->Progress());
        _reward->SetActive(!_model->HasClaimIslandCompletedReward());
    }
}

Sequence WorldMapIslandUnlockedState::SetSelected(bool isSelected, float duration) {
    // The tint joins the base's scaling, so both run side by side for the same duration.
    return WorldMapIslandBaseState::SetSelected(isSelected, duration)
        .Join(Tweens::Tint(*_progressBackground, ProgressBackgroundColor(isSelected), duration));
}

void WorldMapIslandUnlockedState::SetSelectedInstantly(bool isSelected) {
    WorldMapIslandBaseState::SetSelectedInstantly(isSelected);
    _progressBackground->SetColor(ProgressBackgroundColor(isSelected));
}

Color WorldMapIslandUnlockedState::ProgressBackgroundColor(bool isSelected) const {
    return isSelected ? _progressBackgroundSelectedColor : _progressBackgroundUnselectedColor;
}

DESCRIBE(WorldMapIslandWidget) {
    FIELDS(_background, _selectedColor, _unselectedColor, _selectAnimDuration, _selectEase);
}

void WorldMapIslandWidget::SetListenerInternal(const Ref<IWorldMapIslandWidgetEventsListener>& listener) {
    // Hidden faces get the listener too, so their buttons work once they are shown.
    for (const Ref<WorldMapIslandBaseState>& state : States()) {
        state->SetListener(listener);
    }
}

void WorldMapIslandWidget::RefreshInternal() {
    GetNode().SetName("Island_" + _model->IslandId());
    SetState(_model->State());
}

void WorldMapIslandWidget::SetSelected(bool isSelected, bool instantly) {
    // An earlier animation must stop here, or its closing callback would later put back the old
    // selection.
    _selectSequence.Kill();
    const Color color = isSelected ? _selectedColor : _unselectedColor;
    // Colour and flag are captured by value because the callback runs after this method has
    // returned.
    const auto settle = [=, this] {
        _background->SetColor(color);
        for (const Ref<WorldMapIslandBaseState>& state : States()) {
            state->SetSelectedInstantly(isSelected);
        }
    };
    const Ref<WorldMapIslandBaseState> current = CurrentBaseState();
    // With no current face there is nothing to animate, so the end state is set directly.
    if (instantly || !current) {
        settle();
        return;
    }
    // Scale and tint run together for _selectAnimDuration; settle then brings the other faces into
    // line.
    _selectSequence = NewSequence()
                          .SetLink(*this)
                          .Append(current->SetSelected(isSelected, _selectAnimDuration))
                          .Join(Tweens::Tint(*_background, color, _selectAnimDuration).SetEase(_selectEase))
                          .AppendCallback({this, settle});
}

List<Ref<WorldMapIslandBaseState>> WorldMapIslandWidget::States() const {
    // Inactive faces must be found too, or they would miss both the listener and the selected
    // size.
    return GetNode().GetComponentsInChildren<WorldMapIslandBaseState>(Inactive::Include);
}

} // namespace game
