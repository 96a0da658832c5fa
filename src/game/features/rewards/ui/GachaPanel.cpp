/*
 * Builds a view for each resource or character prize, and removes them all on closing. The preview
 * camera is on only between showing and closing.
 */
#include "game/features/rewards/ui/GachaPanel.h"

namespace game {

DESCRIBE(GachaPanel) {
    FIELDS(_iconViewTemplate, _characterViewTemplate, _iconsGrid, _characterPlaceholder, _previewCamera);
    METHODS(OnShow);
    // The cast picks the `OnClose` without arguments, as the name is overloaded.
    type.Method("OnClose", static_cast<void (GachaPanel::*)()>(&GachaPanel::OnClose));
}

void GachaPanel::OnCreate() {
    PopupMenu::OnCreate();
    _previewCamera->SetActive(false);
}

void GachaPanel::Setup(const GachaPrizes& prizes) {
    for (const Ref<GachaPrizesModel>& prize : prizes) {
        if (prize->Type() == GachaType::RESOURCES) {
            _views.Add(Instantiate(_iconViewTemplate, _iconsGrid))->Setup(prize);
        } else if (prize->Type() == GachaType::CHARACTERS) {
            _views.Add(Instantiate(_characterViewTemplate, _characterPlaceholder))->Setup(prize);
        }
    }
}

void GachaPanel::OnShow() {
    _previewCamera->SetActive(true);
    // Actions added before the panel is shown are dropped here, so they have to be added after it.
    _closeActions.Clear();
}

void GachaPanel::OnClose() {
    _previewCamera->SetActive(false);
    for (const Ref<GachaPrizeView>& view : std::exchange(_views, {})) {
        view->GetNode().SetParent(nullptr);
        Destroy(view->GetNode());
    }
    // The member list is emptied first, so an action may add another for the next closing without
    // disturbing this loop.
    for (const Action<>& action : std::exchange(_closeActions, {})) {
        action();
    }
}

} // namespace game
