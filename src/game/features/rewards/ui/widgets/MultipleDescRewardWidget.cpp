/*
 * Fills a container with one pooled line of text for each description of the reward, and gives the
 * lines back once the widget has been hidden.
 */
#include "game/features/rewards/ui/widgets/MultipleDescRewardWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/pools/SceneObjectPool.h"

namespace game {

DESCRIBE(RewardDescriptionWidget) {
    FIELDS(_label);
}

void RewardDescriptionWidget::SetDesc(const std::string& text) {
    _label->SetText(text);
}

DESCRIBE(MultipleDescRewardWidget) {
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(_descriptionsContainer);
}

void MultipleDescRewardWidget::RefreshInternal() {
    RewardWidget::RefreshInternal();
    for (const std::string& description : _model.Cast<IMultipleDescRewardUIModel>()->Descriptions()) {
        const auto line = _gameplayPool->Provide<RewardDescriptionWidget>("RewardDescriptionWidget");
        line->GetNode().SetParent(_descriptionsContainer);
        // A pooled line may still carry the transform of its last use, so it is reset under the
        // new parent.
        line->GetNode().SetLocalScale(Vec3(1));
        line->GetNode().SetLocalPosition(Vec3(0));
        line->SetDesc(description);
        // Remembered so that PostHide can hand back exactly these lines.
        _descWidgets.Add(line);
    }
}

void MultipleDescRewardWidget::PostHide() {
    for (const Ref<RewardDescriptionWidget>& line : _descWidgets) {
        _gameplayPool->unloadObject(line->GetNode());
    }
    _descWidgets.Clear();
}

} // namespace game
