/*
 * Gives a level on the map the look that fits its state. A refresh takes the state from the model,
 * and a change of state plays the animation between the previous look and the current one.
 */
#include "game/features/minigames/pirates/ui/NodeWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/base/PlayStateChange.h"

namespace game {

DESCRIBE(NodeBaseState) {
    OPTIONAL_FIELDS(_levelLabel);
}

void NodeBaseState::Refresh() {
    // The label is optional, so a look can do without the number.
    if (_levelLabel) {
        _levelLabel->SetText(NumberUtils::ToReadableValue(_model->Level()));
    }
}

REGISTER(NodeUnreachedState);

REGISTER(NodeUnreachedSafeState);

REGISTER(NodeReachedState);

REGISTER(NodeReachedSafeState);

REGISTER(NodeStateAnimationData);

DESCRIBE(NodeWidget) {
    FIELDS(_animationData);
}

void NodeWidget::RefreshInternal() {
    SetState(_model->State());
}

void NodeWidget::OnStateChanged() {
    PlayStateChange(*_animationData, _prevState, *_currentState);
}

} // namespace game
