#pragma once

#include "game/features/rewards/ui/widgets/RewardWidget.h"

namespace game {

class SceneObjectPool;

/// One benefit of a reward.
class RewardDescriptionWidget : public Component {
public:
    static void Describe(Type<RewardDescriptionWidget>& type);

    void SetDesc(const std::string& text);

private:
    Ref<Label> _label;
};

/// Lists a reward's benefits, in lines that it borrows from the park's pool while it shows.
class MultipleDescRewardWidget : public RewardWidget {
public:
    static void Describe(engine::Type<MultipleDescRewardWidget>& type);

protected:
    void RefreshInternal() override;
    void PostHide() override;

private:
    Inject<SceneObjectPool> _gameplayPool;
    Ref<Node> _descriptionsContainer;
    List<Ref<RewardDescriptionWidget>> _descWidgets;
};

} // namespace game
