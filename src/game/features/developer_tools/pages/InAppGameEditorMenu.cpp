/*
 * Lists the game's articles as buttons, buys the one that is pressed and shows the result of the
 * last purchase. Both Enable and each DrawEditor go through ResolveServices, which does its lookup
 * only when the purchase system is gone. The articles come from the kernel's game data, the result
 * from the purchase system.
 */
#include "game/features/developer_tools/pages/InAppGameEditorMenu.h"

#include "engine/scene/Scene.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/store/InGameStaticModel.h"
#include "game/base/frameworks/overlay/GameEditorUI.h"
#include "game/base/kernel/scenes/Kernel.h"
#include "game/features/store/InGameSystem.h"

namespace game {
namespace {

/// In the order of `PURCHASE_RESULT`.
constexpr const char* ResultTexts[] = {"InGame error", "InGame in process", "InGame success", "InGame canceled"};

} // namespace

InAppGameEditorMenu& InAppGameEditorMenu::instance() {
    return TheGameEditorMenu<InAppGameEditorMenu>();
}

void InAppGameEditorMenu::Enable() {
    ResolveServices();
    _inGamesOpen = false;
    _scrollPosition = Vec2(0);
}

void InAppGameEditorMenu::Disable() {
    _container = nullptr;
    _kernel = nullptr;
    _inGameSystem = nullptr;
    _lastInGame = nullptr;
}

void InAppGameEditorMenu::ResolveServices() {
    // This one reference stands for all three. A scene may lack the system, as TryResolve allows;
    // the lookup is then repeated at each draw.
    if (!_inGameSystem) {
        _container = Scenes::Active().GetContainer();
        _kernel = _container->Resolve<Kernel>();
        _inGameSystem = _container->TryResolve<IInGameSystem>();
    }
}

void InAppGameEditorMenu::DrawEditor() {
    ResolveServices(); // The page stays open through a restart, which ends the scene that it had them from.
    _scrollPosition = GameEditorUI::BeginPaneScrollView(_scrollPosition);
    _inGamesOpen = GameEditorUI::StartCollapse("InGames", _inGamesOpen);
    // Without the system the section still opens, but stays empty.
    if (_inGamesOpen && _inGameSystem) {
        DrawInGames();
    }
    GameEditorUI::EndCollapse();
    Gui::End();
}

void InAppGameEditorMenu::DrawInGames() {
    // The result's number is the index into the texts, so a new result needs its text at the same
    // place.
    Gui::Label(ResultTexts[static_cast<int>(_inGameSystem->LastPurchaseResult())]);
    for (const Ref<InGameStaticModel>& inGame : _kernel->gameData->inGames.Values()) {
        // An article with code "hat" and id 7 reads "hat(7)".
        if (Gui::Button(fmt::format("{}({})", inGame->code, inGame->id))) {
            _lastInGame = inGame;
            _inGameSystem->Purchase(inGame, "Editor", {});
        }
    }
}

} // namespace game
