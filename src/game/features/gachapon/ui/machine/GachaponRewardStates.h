/*
 * Declares one state class for each value of the prize widget's state enum. The hidden and ball
 * states stand alone, while the three opened cards derive from a common base that handles the
 * amount. A card that overrides Refresh has to call the base's version, because the amount's parts
 * are private to it and would otherwise keep the last prize's values.
 */
#pragma once

#include "engine/ui/RectTransform.h"
#include "game/features/gachapon/ui/machine/GachaponRewardUIModel.h"
#include "game/features/gachapon/ui/machine/GachaponRewardWidget.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Image;
class Label;
class LayoutGroup;
} // namespace engine

namespace game {

class FigureWidget;
class GachaponRewardCollectionProgressWidget;

// Has nothing to fill in, so it adds no fields and no refresh of its own.
class GachaponRewardHiddenState : public StateFor<StateWidget<IGachaponRewardUIModel>, eGachaponRewardState::HIDDEN> {};

/// The closed ball, which lies in the claw any way up.
class GachaponRewardBallState : public StateFor<StateWidget<IGachaponRewardUIModel>, eGachaponRewardState::BALL> {
public:
    static void Describe(Type<GachaponRewardBallState>& type);

    void Refresh() override;

private:
    Ref<Image> _ballImage;
};

/// What all opened cards have: the amount, which is marked when the machine has multiplied it.
class GachaponRewardBaseState : public StateWidget<IGachaponRewardUIModel> {
public:
    static void Describe(Type<GachaponRewardBaseState>& type);

    void Refresh() override;

private:
    Ref<Label> _amountLabel;
    // Switched on only for a multiplied amount.
    Ref<Node> _amountMultipliedIcon;
    Ref<LayoutGroup> _amountRow;
    Color _amountLabelDefaultColor;
    Color _amountLabelPremiumColor;
    // The row has two paddings because the multiplied icon appears in it on premium cards only.
    Insets _amountDefaultPadding;
    Insets _amountPremiumPadding;
};

// Adds one picture to the amount, and hides it when the prize has no icon. Prizes of an unexpected
// kind are shown by this card too.
class GachaponRewardResourceState : public StateFor<GachaponRewardBaseState, eGachaponRewardState::RESOURCE> {
public:
    static void Describe(Type<GachaponRewardResourceState>& type);

    void Refresh() override;

private:
    Ref<Image> _resourceImage;
};

// Adds the manager's portrait, name and rarity to the amount, with a tab for a manager never won
// before. The rarity gives the label, the background's colour and the token's picture.
class GachaponRewardGeneratorManagerState
    : public StateFor<GachaponRewardBaseState, eGachaponRewardState::GENERATOR_MANAGER> {
public:
    static void Describe(Type<GachaponRewardGeneratorManagerState>& type);

    void Refresh() override;

private:
    Ref<Image> _managerImage;
    Ref<Image> _tokenImage;
    Ref<Label> _rarityLabel;
    Ref<Image> _rarityBackground;
    Ref<Label> _nameLabel;
    Ref<Node> _newTab;
};

/// A figure, over the progress of its collection.
class GachaponRewardCollectibleState : public StateFor<GachaponRewardBaseState, eGachaponRewardState::COLLECTIBLE> {
public:
    static void Describe(Type<GachaponRewardCollectibleState>& type);

    void Refresh() override;

private:
    Ref<FigureWidget> _figureWidget;
    Ref<Label> _nameLabel;
    Ref<Node> _newTab;
    // Works on a model of its own, the banner of the collection that holds the figure, and not on
    // the prize's model.
    Ref<GachaponRewardCollectionProgressWidget> _collectionProgressWidget;
};

} // namespace game
