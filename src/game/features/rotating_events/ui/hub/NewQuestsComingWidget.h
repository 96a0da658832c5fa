#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/lists/CellViewWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

/// The wait for the next tier of quests.
class INewQuestsComingWidgetUIModel : public virtual Object {
public:
    virtual std::string ComingQuestsInfo() const = 0;
    virtual bool ShowComingQuestsInfo() const = 0;
};

/// That of the running event.
class RotatingEventNewQuestsComingWidgetUIModel : public INewQuestsComingWidgetUIModel, public RotatingEventUIModel {
public:
    std::string ComingQuestsInfo() const override;
    bool ShowComingQuestsInfo() const override;
};

/// Tells when more quests come.
class NewQuestsComingWidget : public BaseWidgetOf<INewQuestsComingWidgetUIModel> {
public:
    static void Describe(Type<NewQuestsComingWidget>& type);

protected:
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override { Refresh(); }

private:
    Ref<Label> _newQuestsInfoLabel;
};

class NewQuestsComingWidgetCellView : public CellViewWidget<NewQuestsComingWidget> {};

} // namespace game
