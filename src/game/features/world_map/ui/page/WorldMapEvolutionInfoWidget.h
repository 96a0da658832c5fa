#pragma once

#include "game/features/world_map/ui/page/WorldMapEvolutionInfoWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class IWorldMapUIService;
class ParallaxEffect;

/// Hears what the player wants of the evolution of a page.
class IWorldMapEvolutionInfoWidgetEventsListener : public virtual Object {
public:
    virtual void EnterIsland(const std::string& islandId) = 0;
    virtual void InaugurateEvolution() = 0;
    virtual void InaugurateIsland() = 0;
    virtual void ShowRewardInfo(const Ref<Node>& showPoint) = 0;
    virtual void HideRewardInfo() = 0;
};

/// One face of the panel below.
class WorldMapEvolutionInfoBaseState : public StateWidget<IWorldMapEvolutionInfoWidgetUIModel> {
public:
    static void Describe(Type<WorldMapEvolutionInfoBaseState>& type);

    void SetListener(const Ref<IWorldMapEvolutionInfoWidgetEventsListener>& listener) { _listener = listener; }

protected:
    Inject<IWorldMapUIService> _worldMapUIService;
    Weak<IWorldMapEvolutionInfoWidgetEventsListener> _listener;

private:
    Ref<ParallaxEffect> _sliderParallaxEffect; ///< Of a face with a bar.
};

/// The panel under a page of the map: enter, inaugurate, how far there is to go, or why it is locked.
class WorldMapEvolutionInfoWidget
    : public WidgetWithStates<IWorldMapEvolutionInfoWidgetUIModel, IWorldMapEvolutionInfoWidgetEventsListener> {
protected:
    void SetListenerInternal(const Ref<IWorldMapEvolutionInfoWidgetEventsListener>& listener) override;
    void RefreshInternal() override { SetState(_model->State()); }
};

} // namespace game
