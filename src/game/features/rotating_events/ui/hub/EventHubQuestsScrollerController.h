#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/features/rotating_events/ui/hub/EventQuestsScrollerController.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class INewQuestsComingWidgetUIModel : public virtual Object {
public:
    virtual std::string ComingQuestsInfo() const = 0;
    virtual bool ShowComingQuestsInfo() const = 0;
};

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

/// The hub's list: the free quests, the pass's quests, and the notice of more.
class EventHubQuestsScrollerController : public EventQuestsScrollerController {
public:
    static void Describe(Type<EventHubQuestsScrollerController>& type);

    /// Keeps its cells while the quests are the same, and its position in any case.
    void SetData(const Quests& free, const Quests& premium, const Ref<INewQuestsComingWidgetUIModel>& newQuests);
    void ResetQuests() { _newQuests = nullptr; }

    int GetNumberOfCells(RecycledScroller& scroller) override { return _data.Count(); }

private:
    struct Item {
        Ref<ScrollerCellView> cellTemplate;
        Ref<IQuestWidgetUIModel> quest;
    };

    void AddTier(const Quests& quests, const Ref<ScrollerCellView>& whenEmpty);
    Ref<ScrollerCellView> TemplateOf(int dataIndex) const override { return _data[dataIndex].cellTemplate; }
    void Fill(ScrollerCellView& cell, int dataIndex) override;

    Ref<ScrollerCellView> _freeCompletedTemplate;
    Ref<ScrollerCellView> _premiumCompletedTemplate;
    Ref<ScrollerCellView> _tierSpacingTemplate;
    Ref<NewQuestsComingWidgetCellView> _newQuestsTemplate;
    Quests _freeQuestModels;
    Quests _premiumQuestModels;
    Ref<INewQuestsComingWidgetUIModel> _newQuests; ///< Empty while it holds no list.
    List<Item> _data;
};

} // namespace game
