#pragma once

#include "game/features/quests/ui/rows/IQuestWidgetUIModel.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/lists/CellViewWidget.h"
#include "game/ui/widgets/pools/ElementPool.h"

namespace game {

class ParallaxEffect;

/// A bar whose fill has a moving pattern.
class QuestProgressBarWidget : public ProgressBarLabelWidget {
public:
    static void Describe(Type<QuestProgressBarWidget>& type);

protected:
    void InitializeInternal() override;
    void TickInternal(float deltaTime) override;

private:
    Ref<ParallaxEffect> _fillPattern;
};

/// The row of one quest: under way, done, behind a tier that is not bought, or waiting for the next.
class QuestWidget : public WidgetWithStates<IQuestWidgetUIModel, IQuestWidgetEventsListener>,
                    public IMultiTypePoolElement {
public:
    static void Describe(Type<QuestWidget>& type);

    static List<std::string> GetSceneObjectTypes();
    /// The tier whose look it has.
    std::string SceneObjectType() const override { return _sceneObjectType; }

protected:
    void SetListenerInternal(const Ref<IQuestWidgetEventsListener>& listener) override;
    void RefreshInternal() override { SetState(_model->State()); }

private:
    std::string _sceneObjectType;
};

/// The line between two quests.
class QuestSeparatorWidget : public BaseWidgetOf<int> {};

class QuestWidgetCellView : public CellViewWidget<QuestWidget> {};

class QuestSeparatorWidgetCellView : public CellViewWidget<QuestSeparatorWidget> {};

} // namespace game
