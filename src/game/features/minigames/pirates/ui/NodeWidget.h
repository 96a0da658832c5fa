/*
 * Declares the widget of one map level and the looks it switches between. Each look is a type tied
 * to one value of the model's state enum, and they share a base that writes the level's number.
 */
#pragma once

#include "game/features/minigames/pirates/ui/MapWidgetUIModel.h"
#include "game/ui/widgets/base/StateAnimationData.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace engine {
class Label;
}

namespace game {

/// One look of a level on the map.
class NodeBaseState : public StateWidget<INodeWidgetUIModel> {
public:
    static void Describe(Type<NodeBaseState>& type);

    void Refresh() override;

private:
    // May be empty; the look then shows no number.
    Ref<Label> _levelLabel;
};

// The template argument binds a look to its state, so a new state needs its own class here and its
// own REGISTER line in the source file.
class NodeUnreachedState : public StateFor<NodeBaseState, INodeWidgetUIModel::eState::UNREACHED> {};
class NodeUnreachedSafeState : public StateFor<NodeBaseState, INodeWidgetUIModel::eState::UNREACHED_SAFE> {};
class NodeReachedState : public StateFor<NodeBaseState, INodeWidgetUIModel::eState::REACHED> {};
class NodeReachedSafeState : public StateFor<NodeBaseState, INodeWidgetUIModel::eState::REACHED_SAFE> {};
class NodeStateAnimationData : public StateAnimationData<INodeWidgetUIModel::eState> {};

/// A level on the map.
class NodeWidget : public WidgetWithStates<INodeWidgetUIModel> {
public:
    static void Describe(Type<NodeWidget>& type);

protected:
    void RefreshInternal() override;
    void OnStateChanged() override;

private:
    Ref<NodeStateAnimationData> _animationData;
};

} // namespace game
