/*
 * Shows the local user's id and resources, and restarts the game as another user. The typed id
 * stays in the page until Relogin; RestartAs then stores it in the static model and announces a
 * SyncErrorEvent, leaving the restart to those who listen. Amounts are read from the user
 * controller at each draw, so they follow the game.
 */
#include "game/features/developer_tools/pages/PlayerInfoGameEditorMenu.h"

#include "engine/scene/Scene.h"
#include "game/base/buildings/rules/ResourceStaticModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/user/UserController.h"
#include "game/base/data/user/UserEvents.h"
#include "game/base/frameworks/overlay/GameEditorUI.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/CallUserController.h"
#include "game/base/server/WebCallJsonEngine.h"

namespace game {

PlayerInfoGameEditorMenu& PlayerInfoGameEditorMenu::instance() {
    return TheGameEditorMenu<PlayerInfoGameEditorMenu>();
}

void PlayerInfoGameEditorMenu::Enable() {
    _scrollPosition = Vec2(0);
    // Disable clears the container, so the next Enable looks everything up again, including the
    // members that Disable leaves as they are.
    if (!_container) {
        ResolveServices();
    }
    // The text starts from the id in use, so an edit that was not used is dropped when the page is
    // enabled again.
    _newLocalUserId = gameStaticModel->LocalUserId();
}

void PlayerInfoGameEditorMenu::ResolveServices() {
    _container = Scenes::Active().GetContainer();
    _webCallEngine = _container->Resolve<IWebCallEngine>();
    _callUserController = _container->Resolve<ICallUserController>();
    gameStaticModel = _container->Resolve<IGameStaticModel>();
    _userController = _container->Resolve<UserController>();
    _userView = _container->Resolve<UserView>(UserView::LocalUserId);
    _messageBus = _container->Resolve<IMessageBus>();
    _userModel = _container->Resolve<UserModel>();
}

void PlayerInfoGameEditorMenu::Disable() {
    _container = nullptr;
    _webCallEngine = nullptr;
    _callUserController = nullptr;
}

void PlayerInfoGameEditorMenu::DrawEditor() {
    _scrollPosition = GameEditorUI::BeginPaneScrollView(_scrollPosition);
    // Drawn before the text field, so a press uses the text as the previous frame left it.
    DrawLoginButtons();
    _newLocalUserId = GameEditorUI::TextField("LocalUserId", _newLocalUserId);
    Gui::Label("ID: " + _userModel->id_user);
    _collapsibleOpen = GameEditorUI::StartCollapse("Resources", _collapsibleOpen);
    if (_collapsibleOpen) {
        DrawResources();
    }
    GameEditorUI::EndCollapse();
    Gui::End();
}

void PlayerInfoGameEditorMenu::DrawLoginButtons() {
    Gui::BeginHorizontal();
    if (Gui::Button("Register")) {
        // Takes no notice of the text field, unlike Relogin.
        RestartAs("");
    }
    if (Gui::Button("Relogin")) {
        RestartAs(_newLocalUserId);
    }
    Gui::End();
}

void PlayerInfoGameEditorMenu::DrawResources() {
    // The list follows the definitions, not what the user owns, so a resource with an amount of 0
    // has its line too.
    for (const Ref<ResourceStaticModel>& definition : gameStaticModel->GetResourcesArray()) {
        const std::string& resource = definition->resource;
        Gui::Label(fmt::format("{} {}", resource, _userController->GetResourceAmount(resource)));
    }
}

void PlayerInfoGameEditorMenu::RestartAs(const std::string& userId) {
    // The id must be stored before the event goes out, since a listener may read it while Notify
    // is still running.
    gameStaticModel->SetLocalUserId(userId);
    _messageBus->Notify(SyncErrorEvent{.ErrorCode = 0});
}

} // namespace game
