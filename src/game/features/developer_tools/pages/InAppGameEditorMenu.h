/*
 * Keeps the purchase page's state between frames, with weak references to the scene's services so
 * that the page can outlast the scene.
 */
#pragma once

#include "game/base/frameworks/overlay/IGameEditorMenu.h"

namespace game {

class IInGameSystem;
class InGameStaticModel;
class Kernel;

/// The overlay's page that buys any of the articles that cost gems.
class InAppGameEditorMenu : public IGameEditorMenu {
public:
    static InAppGameEditorMenu& instance();

    std::string name() const override { return "InApp"; }
    bool showInMenuBar() const override { return true; }
    void Enable() override;
    void Disable() override;
    void DrawEditor() override;
    void DrawGizmos() override {}

private:
    void ResolveServices();
    void DrawInGames();

    Vec2 _scrollPosition{0};
    Weak<Container> _container;
    Weak<Kernel> _kernel;
    // Also the sign for ResolveServices: while it is set, nothing is looked up again.
    Weak<IInGameSystem> _inGameSystem;
    bool _inGamesOpen = false;
    // Set just before the purchase is started, and cleared by Disable.
    Weak<InGameStaticModel> _lastInGame;
};

} // namespace game
