#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/lists/CellViewWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

/// The wait for the next tier of tasks.
class INewTasksInfoUIModel : public virtual Object {
public:
    virtual bool NewQuestsComing() const = 0;

    /// In seconds.
    virtual int TimeUntilNextQuests() const = 0;
};

/// That of the running event.
class NewTasksInfoUIModel : public INewTasksInfoUIModel, public RotatingEventUIModel {
public:
    bool NewQuestsComing() const override { return TimeUntilNextQuests() > 0; }
    int TimeUntilNextQuests() const override;
};

/// Counts down to them, below the list.
class NewTasksInfoWidget : public BaseWidgetOf<INewTasksInfoUIModel> {
public:
    static void Describe(Type<NewTasksInfoWidget>& type);

protected:
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override { Refresh(); }

private:
    Ref<Label> _newTasksInfoLabel;
};

class NewTasksInfoWidgetCellView : public CellViewWidget<NewTasksInfoWidget> {};

} // namespace game
