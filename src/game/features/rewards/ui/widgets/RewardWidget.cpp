/*
 * Runs the life of a reward's widget, which starts out hidden, is filled from its model, appears
 * and vanishes. Show and Hide return sequences whose callbacks switch the node and call the
 * PreShow and PostHide hooks for subclasses. The subclasses below extend only the refresh: each
 * lets the base fill the icon, name and amount first, and then sets its own parts.
 */
#include "game/features/rewards/ui/widgets/RewardWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

DESCRIBE(RewardWidget) {
    FIELDS(_name, _amount, _amountTab, _uiVisibilityAnimation, _type);
    OPTIONAL_FIELDS(_icon);
}

void RewardWidget::InitializeInternal() {
    BaseWidgetOf::InitializeInternal();
    _uiVisibilityAnimation->Initialize();
    // Show needs the length while it builds its sequence, before Appear starts the animation.
    _showSeconds = _uiVisibilityAnimation->LengthShowAnimation();
    GetNode().SetActive(false);
}

void RewardWidget::DisposeInternal() {
    BaseWidgetOf::DisposeInternal();
    _uiVisibilityAnimation->Dispose();
}

void RewardWidget::RefreshInternal() {
    // The icon is an optional field, and its node is hidden when the model has no sprite.
    if (_icon) {
        _icon->SetSprite(_model->Icon());
        _icon->GetNode().SetActive(static_cast<bool>(_model->Icon()));
    }
    _amount->SetText(_model->AmountLabel());
    _name->SetText(_model->Name());
    // An amount of 1 hides the tab, and 2 shows it.
    _amountTab->SetActive(_model->Amount() > 1);
}

// Call it after the base refresh, which would otherwise set the text and the tab again.
void RewardWidget::ShowAmount(const std::string& text) {
    _amount->SetText(text);
    _amountTab->SetActive(true);
}

Sequence RewardWidget::Show() {
    // The animation is asked for only when its time has come: asking now would stop the hiding of the reward before.
    return NewSequence().AppendCallback({this, &RewardWidget::Appear}).AppendInterval(_showSeconds);
}

Sequence RewardWidget::Hide() {
    // The hiding animation is requested as soon as Hide is called, not when the sequence reaches
    // it.
    return NewSequence().Append(_uiVisibilityAnimation->Hide()).AppendCallback({this, &RewardWidget::Vanish});
}

void RewardWidget::Appear() {
    GetNode().SetActive(true);
    PreShow();
    _uiVisibilityAnimation->Show().Advance(Time::DeltaTime());
}

void RewardWidget::Vanish() {
    GetNode().SetActive(false);
    PostHide();
}

DESCRIBE(SpecialRewardWidget) {
    FIELDS(_descriptionTab, _description);
}

void SpecialRewardWidget::RefreshInternal() {
    RewardWidget::RefreshInternal();
    _descriptionTab->SetActive(!_model->Name().empty());
    _description->SetText(_model->Name());
    // The base has just written the same name there, so it would be shown twice.
    _name->GetNode().SetActive(false);
}

DESCRIBE(SeasonPassRewardMenuWidget) {
    FIELDS(_backgroundImage, _description);
}

void SeasonPassRewardMenuWidget::RefreshInternal() {
    RewardWidget::RefreshInternal();
    const auto pass = _model.Cast<ISeasonPassRewardMenuUIModel>();
    _backgroundImage->SetSprite(pass->BackgroundSprite());
    _description->SetText(pass->Description());
}

DESCRIBE(ExtraMoneyRewardWidget) {
    FIELDS(_description);
}

void ExtraMoneyRewardWidget::RefreshInternal() {
    RewardWidget::RefreshInternal();
    _description->SetText(_model.Cast<IExtraMoneyRewardUIModel>()->Description());
}

DESCRIBE(ExtraCollectibleRecyclePointsRewardWidget) {
    FIELDS(_description);
}

void ExtraCollectibleRecyclePointsRewardWidget::RefreshInternal() {
    RewardWidget::RefreshInternal();
    _description->SetText(_model.Cast<IExtraCollectibleRecyclePointsRewardUIModel>()->Description());
}

} // namespace game
