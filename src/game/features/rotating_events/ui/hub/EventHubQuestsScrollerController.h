#pragma once

#include "engine/ui/controls/RecycledScroller.h"
#include "game/features/rotating_events/ui/hub/EventQuestsScrollerController.h"

namespace game {

class INewQuestsComingWidgetUIModel;
class NewQuestsComingWidgetCellView;

/// A gap in a list.
class SpacingCellView : public ScrollerCellView {};

/// The hub's list: the free quests on a band, the pass's quests, and the notice of more.
class EventHubQuestsScrollerController : public EventQuestsScrollerController {
public:
    // The rows that show no model.
    static constexpr const char* DATA_TYPE_SPACING_QUEST_COMPLETED = "SpacingQuestCompleted";
    static constexpr const char* DATA_TYPE_SPACING_QUEST = "SpacingQuest";
    static constexpr const char* DATA_TYPE_SPACING_TIER = "SpacingTier";
    static constexpr const char* DATA_TYPE_SPACING_NEW_QUESTS = "SpacingNewQuests";
    static constexpr const char* DATA_TYPE_SEPARATOR = "Separator";
    static constexpr const char* DATA_TYPE_QUEST_COMPLETED_FREE = "QuestCompletedFree";
    static constexpr const char* DATA_TYPE_QUEST_COMPLETED_PREMIUM = "QuestCompletedPremium";

    static void Describe(Type<EventHubQuestsScrollerController>& type);

    /// Keeps its cells while the quests are the same, and its position in any case.
    void SetData(const Quests& free, const Quests& premium, const Ref<INewQuestsComingWidgetUIModel>& newQuests);
    void ResetQuests();

    const Quests& FreeQuestModels() const { return _freeQuestModels; }
    const Quests& PremiumQuestModels() const { return _premiumQuestModels; }

    int GetNumberOfCells(RecycledScroller& scroller) override { return _data.Count(); }
    float GetCellViewSize(RecycledScroller& scroller, int dataIndex) override;

protected:
    Ref<ScrollerCellView> TemplateOf(int dataIndex) const override;
    void Fill(ScrollerCellView& cell, int dataIndex) override;
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;

private:
    void BuildData(const Ref<INewQuestsComingWidgetUIModel>& newQuests);
    void AddQuests(const Quests& quests, const char* between);
    void AddTyped(const char* dataType);

    /// The band reaches from the first free quest in sight to the last.
    void RefreshFreeQuestsBackground();

    Ref<RectTransform> _backgroundFreeQuests; ///< It hangs from the top of the list, behind its rows.
    Map<std::string, Ref<ScrollerCellView>> _typedTemplates;
    Ref<NewQuestsComingWidgetCellView> _newQuestsTemplate;
    Quests _freeQuestModels;
    Quests _premiumQuestModels;
    List<Ref<IScrollerData>> _data;
};

} // namespace game
