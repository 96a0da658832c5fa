/*
 * Sends a test call to the server and shows how far it got. Enable takes the services from the
 * active scene, and the label then goes from not sent to sent, and to success or failure when one
 * of the two handlers runs.
 */
#include "game/features/developer_tools/pages/CoreServerGameEditorMenu.h"

#include "engine/scene/Scene.h"
#include "game/base/frameworks/overlay/GameEditorUI.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/base/server/calls/UserCalls.h"

namespace game {

CoreServerGameEditorMenu& CoreServerGameEditorMenu::instance() {
    return TheGameEditorMenu<CoreServerGameEditorMenu>();
}

void CoreServerGameEditorMenu::Enable() {
    _scrollPosition = Vec2(0);
    _echoText = "Not sent";
    // The reference is weak, so it is empty after Disable or once the container is gone; only then
    // are the services looked up again.
    if (!_container) {
        _container = Scenes::Active().GetContainer();
        _webCallEngine = _container->Resolve<IWebCallEngine>();
        _callFactory = _container->Resolve<CallFactory>();
    }
}

void CoreServerGameEditorMenu::Disable() {
    _container = nullptr;
    _webCallEngine = nullptr;
    _echoCall = nullptr;
}

void CoreServerGameEditorMenu::DrawEditor() {
    _scrollPosition = GameEditorUI::BeginPaneScrollView(_scrollPosition);
    Gui::BeginHorizontal();
    if (Gui::Button("Echo")) {
        SendEcho();
    }
    Gui::Label(_echoText);
    // The first End closes the row, the second the scroll view, in reverse order of their opening.
    Gui::End();
    Gui::End();
}

void CoreServerGameEditorMenu::SendEcho() {
    // Set before the call, so that an answer arriving within it is not overwritten.
    _echoText = "Sent, not replied";
    const Ref<CallEcho> call = _callFactory->Create<CallEcho>();
    call->SetVoice("Echo test string");
    call->Call({this, [this] { _echoText = "echo success"; }}, {this, [this] { _echoText = "echo fail"; }});
    _echoCall = call;
}

} // namespace game
