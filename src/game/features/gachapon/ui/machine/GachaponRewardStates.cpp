/*
 * Fills the prize widget's looks from the prize's model: the closed ball, and a card for each kind
 * of prize. The opened cards first run the shared refresh for the amount and its multiplied mark,
 * then add what belongs to their kind. Values are read anew on each refresh, and the cards keep
 * none of them.
 */
#include "game/features/gachapon/ui/machine/GachaponRewardStates.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/layout/LayoutGroup.h"
#include "game/features/collections/ui/CollectionBannerUIModel.h"
#include "game/features/gachapon/ui/machine/GachaponRewardCollectionProgressWidget.h"
#include "game/ui/effects/FigureWidget.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

constexpr float FullTurnDegrees = 360;

} // namespace

REGISTER(GachaponRewardHiddenState);

DESCRIBE(GachaponRewardBallState) {
    FIELDS(_ballImage);
}

void GachaponRewardBallState::Refresh() {
    _ballImage->SetSprite(_model->BallIcon());
    // Turned about the z axis only, so the flat picture spins in its plane. A new angle is drawn
    // on every refresh, so refreshing a ball that is already showing turns it.
    _ballImage->GetNode().SetLocalEulerAngles({0, 0, Random::Range(0.0f, FullTurnDegrees)});
}

DESCRIBE(GachaponRewardBaseState) {
    FIELDS(_amountLabel, _amountMultipliedIcon, _amountRow, _amountLabelDefaultColor, _amountLabelPremiumColor,
           _amountDefaultPadding, _amountPremiumPadding);
}

void GachaponRewardBaseState::Refresh() {
    // Asked once, so that the colour, icon and padding agree. Each has a value for both cases,
    // because the same card is reused and must lose the mark of an earlier prize.
    const bool isMultiplied = _model->HasPremium();
    _amountLabel->SetText(NumberUtils::ToReadableValueDelta(_model->RewardAmount()));
    _amountLabel->SetColor(isMultiplied ? _amountLabelPremiumColor : _amountLabelDefaultColor);
    _amountMultipliedIcon->SetActive(isMultiplied);
    _amountRow->SetPadding(isMultiplied ? _amountPremiumPadding : _amountDefaultPadding);
}

DESCRIBE(GachaponRewardResourceState) {
    FIELDS(_resourceImage);
}

void GachaponRewardResourceState::Refresh() {
    GachaponRewardBaseState::Refresh();
    const Ref<Sprite> icon = _model->RewardIcon();
    _resourceImage->SetSprite(icon);
    // A resource without settings has no icon; its image is switched off and the amount stands
    // alone.
    _resourceImage->GetNode().SetActive(static_cast<bool>(icon));
}

DESCRIBE(GachaponRewardGeneratorManagerState) {
    FIELDS(_managerImage, _tokenImage, _rarityLabel, _rarityBackground, _nameLabel, _newTab);
}

void GachaponRewardGeneratorManagerState::Refresh() {
    GachaponRewardBaseState::Refresh();
    _managerImage->SetSprite(_model->RewardIcon());
    _tokenImage->SetSprite(_model->ManagerTokenIcon());
    _rarityLabel->SetText(_model->RarityName());
    _rarityBackground->SetColor(_model->RarityColor());
    _nameLabel->SetText(_model->RewardName());
    // Relies on the prize having been added to the player's statistics before the card opens.
    _newTab->SetActive(_model->IsNew());
}

DESCRIBE(GachaponRewardCollectibleState) {
    FIELDS(_nameLabel, _newTab);
    PARTS(_figureWidget, _collectionProgressWidget);
}

void GachaponRewardCollectibleState::Refresh() {
    GachaponRewardBaseState::Refresh();
    // A figure widget takes the place of the flat icon that the other cards show.
    _figureWidget->SetData(_model->CollectibleFigure());
    _nameLabel->SetText(_model->RewardName());
    _newTab->SetActive(_model->IsNew());
    ShowModel(*_collectionProgressWidget, _model->CollectionUIModel());
}

} // namespace game
