#pragma once

#include "game/features/boosters/ui/GalvoraBoosterShopWidget.h"

namespace game {

class GalvoraGameStaticModelProvider;
class MarketGameStaticModel;
class SceneObjectPool;

/// The part of the shop that lists them. It shows while it has any.
class GalvoraBoostersSubmenu : public Component {
public:
    static void Describe(Type<GalvoraBoostersSubmenu>& type);

    void Initialize() {}
    void Dispose();
    void Refresh();
    void RefreshWidgets();

private:
    Inject<Container> _diContainer;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<SceneObjectPool> _gameplayPool;
    Ref<Node> _boosterWidgetsParent;
    List<Ref<GalvoraBoosterShopWidget>> _boosterWidgets;
};

} // namespace game
