/*
 * Turns the free quests, the premium quests and a notice into one flat list of rows for a recycled
 * scroller. SetData rebuilds _data, and the scroller then asks by index for a row's size, template
 * and content, each of which depends on the type of the item stored there. Separately, the band
 * behind the free quests is fitted to the free rows that are active, on scrolling and on each
 * tick.
 */
#include "game/features/rotating_events/ui/hub/EventHubQuestsScrollerController.h"

#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/ui/hub/NewQuestsComingWidget.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {
namespace {

using QuestItem = GenericScrollerData<IQuestWidgetUIModel>;
using NoticeItem = GenericScrollerData<INewQuestsComingWidgetUIModel>;

} // namespace

REGISTER(SpacingCellView);

DESCRIBE(EventHubQuestsScrollerController) {
    FIELDS(_backgroundFreeQuests, _typedTemplates, _newQuestsTemplate);
}

void EventHubQuestsScrollerController::SetData(const Quests& free, const Quests& premium,
                                               const Ref<INewQuestsComingWidgetUIModel>& newQuests) {
    // Has to be worked out before the lists below are overwritten. The check for empty _data
    // matters on the first call and after ResetQuests: two empty quest lists would equal the
    // stored ones, yet no rows exist to refresh.
    const bool hasSameQuests =
        !_data.IsEmpty() && AreSame(free, _freeQuestModels) && AreSame(premium, _premiumQuestModels);
    _freeQuestModels = free;
    _premiumQuestModels = premium;
    // Rebuilt even when the quests are the same, because the notice and the quest models may be
    // new objects that the refreshed cells should show.
    BuildData(newQuests);
    if (hasSameQuests) {
        Refresh();
        return;
    }
    const float rowHeight = FreeQuestTemplate().GetRectTransform().Height();
    // Looks ahead by the height of one free quest row on both sides.
    Scroller().SetLookAhead(rowHeight, rowHeight);
    ReloadKeepingPosition();
}

// Clears _data as well, so that the next SetData does a full reload, even with the same quests as
// before.
void EventHubQuestsScrollerController::ResetQuests() {
    _freeQuestModels.Clear();
    _premiumQuestModels.Clear();
    _data.Clear();
    ReloadFromStart();
}

float EventHubQuestsScrollerController::GetCellViewSize(RecycledScroller& scroller, int dataIndex) {
    const auto notice = _data[dataIndex].As<NoticeItem>();
    const bool isHidden = notice && !notice->Data()->ShowComingQuestsInfo();
    // A hidden notice keeps its row at height 0, so the number of rows does not depend on whether
    // it shows.
    return isHidden ? 0 : EventQuestsScrollerController::GetCellViewSize(scroller, dataIndex);
}

Ref<ScrollerCellView> EventHubQuestsScrollerController::TemplateOf(int dataIndex) const {
    if (const auto quest = _data[dataIndex].As<QuestItem>()) {
        return TemplateFor(*quest->Data());
    }
    if (const auto typed = _data[dataIndex].As<TypeScrollerData>()) {
        // Every data type that BuildData adds needs an entry in this map.
        return _typedTemplates.At(typed->DataType());
    }
    return _newQuestsTemplate;
}

// The typed rows match neither case and stay as their template made them.
void EventHubQuestsScrollerController::Fill(ScrollerCellView& cell, int dataIndex) {
    if (const auto quest = _data[dataIndex].As<QuestItem>()) {
        ShowQuest(cell, quest->Data());
    } else if (const auto notice = _data[dataIndex].As<NoticeItem>()) {
        // The cast holds because TemplateOf gives _newQuestsTemplate to the notice, which is the
        // one kind of item that is neither a quest nor typed.
        ShowModel(*static_cast<NewQuestsComingWidgetCellView&>(cell).Widget(), notice->Data());
    }
}

void EventHubQuestsScrollerController::SubscribeToEventsInternal() {
    Listen(Scroller().scrolled, {this, [this](float) { RefreshFreeQuestsBackground(); }});
}

void EventHubQuestsScrollerController::TickInternal(float deltaTime) {
    EventQuestsScrollerController::TickInternal(deltaTime);
    RefreshFreeQuestsBackground();
}

// The order here is the order on screen. Two free quests and no premium ones give seven rows:
// quest, separator, quest, tier spacing, the premium completed row, the spacing before the notice,
// and the notice. With no free quests, a completed row and its spacing take their place.
void EventHubQuestsScrollerController::BuildData(const Ref<INewQuestsComingWidgetUIModel>& newQuests) {
    _data.Clear();
    AddQuests(_freeQuestModels, DATA_TYPE_SEPARATOR);
    if (_freeQuestModels.IsEmpty()) {
        AddTyped(DATA_TYPE_QUEST_COMPLETED_FREE);
        AddTyped(DATA_TYPE_SPACING_QUEST_COMPLETED);
    }
    AddTyped(DATA_TYPE_SPACING_TIER);
    AddQuests(_premiumQuestModels, DATA_TYPE_SPACING_QUEST);
    if (_premiumQuestModels.IsEmpty()) {
        AddTyped(DATA_TYPE_QUEST_COMPLETED_PREMIUM);
    }
    AddTyped(DATA_TYPE_SPACING_NEW_QUESTS);
    _data.Add(New<NoticeItem>(newQuests));
}

void EventHubQuestsScrollerController::AddQuests(const Quests& quests, const char* between) {
    for (int index = 0; index < quests.Count(); ++index) {
        // Puts the extra row between quests but not before the first or after the last: three
        // quests give two of them, and an empty list adds nothing.
        if (index > 0) {
            AddTyped(between);
        }
        _data.Add(New<QuestItem>(quests[index]));
    }
}

void EventHubQuestsScrollerController::AddTyped(const char* dataType) {
    _data.Add(New<TypeScrollerData>(dataType));
}

void EventHubQuestsScrollerController::RefreshFreeQuestsBackground() {
    const auto isFree = [](const auto& row) { return row->Model()->TierId() == RotatingEventConstants::FREE_TIER; };
    // Looks at the active widgets and not at _freeQuestModels, since a recycled scroller has no
    // widgets for rows far out of sight. First and Last rely on these coming in list order.
    const List<Ref<QuestWidget>> rows = ActiveWidgets<QuestWidget>().Where(isFree);
    // With no free row active there is nothing to measure, so the band is switched off before the
    // early return.
    _backgroundFreeQuests->GetNode().SetActive(!rows.IsEmpty());
    if (rows.IsEmpty()) {
        return;
    }
    const RectTransform& track = *_backgroundFreeQuests->GetNode().Parent()->GetComponent<RectTransform>();
    const RectTransform& first = *rows.First()->GetComponent<RectTransform>();
    const RectTransform& last = *rows.Last()->GetComponent<RectTransform>();
    // The position is that of the row's pivot, so the part above the pivot is added to reach the
    // upper edge. With a pivot at -100 and 40 above it, top is -60; the bottom edge is found the
    // same way by subtracting.
    const float top =
        UIRectUtils::GetElementPosInViewport(first, track, 0.5f, 1).y + UIRectUtils::SizeTopPivotSide(first);
    const float bottom =
        UIRectUtils::GetElementPosInViewport(last, track, 0.5f, 1).y - UIRectUtils::SizeBottomPivotSide(last);
    _backgroundFreeQuests->SetOffsetMax({0, top});
    _backgroundFreeQuests->SetOffsetMin({0, bottom});
}

} // namespace game
