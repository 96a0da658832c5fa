#pragma once

#include "game/features/world_map/ui/page/WorldMapEvolutionInfoWidget.h"
#include "game/features/world_map/ui/page/WorldMapEvolutionWidgetUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/paginators/PaginatorWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;

/// Hears all that a page's panel says, and the turning of the page too.
class IWorldMapEvolutionWidgetEventsListener : public IWorldMapEvolutionInfoWidgetEventsListener {
public:
    virtual void SelectEvolution(const std::string& evolutionId) = 0;
};

/// The dots of an island's evolutions, between two arrows.
class WorldMapEvolutionPaginatorWidget : public IndexPaginatorWidget {
public:
    static void Describe(Type<WorldMapEvolutionPaginatorWidget>& type);

    /// Hides an arrow that leads nowhere.
    void RefreshButtonsVisibility();

protected:
    void SubscribeToEventsInternal() override;

private:
    Ref<GalvoraButton> _leftArrowButton;
    Ref<GalvoraButton> _rightArrowButton;
};

/// The map's page of one evolution.
class WorldMapEvolutionWidget
    : public BaseWidgetOf<IWorldMapEvolutionWidgetUIModel, IWorldMapEvolutionWidgetEventsListener>,
      public IPaginatorEventsListener {
public:
    static void Describe(Type<WorldMapEvolutionWidget>& type);

    void OnPageChanged(int newPageIndex, std::optional<int> prevPageIndex) override;

protected:
    void InitializeInternal() override;
    void SetListenerInternal(const Ref<IWorldMapEvolutionWidgetEventsListener>& listener) override;
    void SetDataInternal(const Ref<IWorldMapEvolutionWidgetUIModel>& model) override;
    void RefreshInternal() override;

private:
    void RefreshNames();
    void RefreshParkVisual();
    void RefreshInfo();
    void RefreshPaginator();

    Ref<WorldMapEvolutionPaginatorWidget> _paginatorWidget;
    Ref<Label> _islandNameLabel;
    Ref<Label> _evolutionNameLabel;
    Ref<Image> _parkImage;
    Ref<WorldMapEvolutionInfoWidget> _worldMapEvolutionInfoWidget;
};

} // namespace game
