/*
 * Fills a list with generated levels and shows them through the scroller's recycled cells. A click
 * on any of them enters the same scene.
 */
#include "game/base/samples/LevelMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/scenes/Kernel.h"

namespace game {

namespace {

constexpr int LevelCount = 1000;
constexpr int LevelSceneId = 2;

} // namespace

DESCRIBE(LevelCellView) {
    type.Requires<ScrollerCellView>();
    FIELDS(text, cellIdentifier);
    INJECT_OPTIONAL(_kernel);
    METHODS(OnClick);
}

void LevelCellView::Show(const Ref<LevelData>& data) {
    text->SetText(data->text);
}

void LevelCellView::OnClick() {
    // The kernel is an optional injection; without one a click does nothing.
    if (_kernel) {
        _kernel->EnterScene(LevelSceneId);
    }
}

DESCRIBE(LevelMenu) {
    FIELDS(scroller, cellTemplate);
}

void LevelMenu::InitializeInternal() {
    scroller->SetDelegate(this);
    // The labels run from "Level 0" to "Level 999". The entries must exist before the reload,
    // which asks for their count.
    for (int index = 0; index < LevelCount; ++index) {
        const Ref<LevelData> level = New<LevelData>();
        level->text = "Level " + std::to_string(index);
        _dataList.Add(level);
    }
    scroller->ReloadData();
}

Ref<ScrollerCellView> LevelMenu::GetCellView(RecycledScroller& list, int dataIndex, int cellIndex) {
    const Ref<ScrollerCellView> cell = list.GetCellView(cellTemplate);
    // The recycled cell gets this entry's data through the view on the same node.
    cell->GetComponent<LevelCellView>()->UpdateView(_dataList[dataIndex]);
    return cell;
}

} // namespace game
