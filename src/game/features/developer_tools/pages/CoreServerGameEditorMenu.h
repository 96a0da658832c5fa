/*
 * Keeps the echo page's scroll position and status text from one frame to the next. The scene's
 * services are held weakly, so an open page does not keep them alive.
 */
#pragma once

#include "game/base/frameworks/overlay/IGameEditorMenu.h"

namespace game {

class CallEcho;
class CallFactory;
class IWebCallEngine;

/// The overlay's page that tries whether the server answers.
class CoreServerGameEditorMenu : public IGameEditorMenu {
public:
    static CoreServerGameEditorMenu& instance();

    std::string name() const override { return "CoreServer"; }
    bool showInMenuBar() const override { return true; }
    void Enable() override;
    void Disable() override;
    void DrawEditor() override;
    void DrawGizmos() override {}

private:
    void SendEcho();

    Vec2 _scrollPosition{0};
    Weak<Container> _container;
    Weak<IWebCallEngine> _webCallEngine;
    Weak<CallEcho> _echoCall;
    Weak<CallFactory> _callFactory;
    // Written by Enable, SendEcho and the answer's handlers; DrawEditor only shows it.
    std::string _echoText;
};

} // namespace game
