#pragma once

#include "engine/ui/controls/RecycledScroller.h"
#include "game/base/frameworks/menus/BasicMenu.h"
#include "game/base/frameworks/mvc/View.h"

namespace engine {
class Label;
}

namespace game {

class Kernel;

/// An entry of a plain list of levels.
class LevelData : public IModel {
public:
    std::string Id() const override { return _id; }
    void SetId(const std::string& id) override { _id = id; }

    std::string text;

private:
    std::string _id;
};

/// Shows a level. It stands beside the scroller's cell, which knows its place in the list.
class LevelCellView : public View<LevelData> {
public:
    static void Describe(Type<LevelCellView>& type);

    void Show(const Ref<LevelData>& data) override;
    void OnClick();

    int cellIndex() const { return Cell().CellIndex(); }
    int dataIndex() const { return Cell().DataIndex(); }
    bool active() const { return Cell().IsInUse(); }

    std::string cellIdentifier;

private:
    ScrollerCellView& Cell() const { return *GetComponent<ScrollerCellView>(); }

    Ref<Label> text;
    Inject<Kernel> _kernel;
};

/// A sample of a long list.
class LevelMenu : public BasicMenu, public IScrollerDelegate {
public:
    static void Describe(Type<LevelMenu>& type);

    int GetNumberOfCells(RecycledScroller&) override { return _dataList.Count(); }
    float GetCellViewSize(RecycledScroller&, int) override { return 100; }
    Ref<ScrollerCellView> GetCellView(RecycledScroller& list, int dataIndex, int cellIndex) override;

protected:
    void InitializeInternal() override;

private:
    Ref<RecycledScroller> scroller;
    Ref<ScrollerCellView> cellTemplate;
    List<Ref<LevelData>> _dataList;
};

} // namespace game
