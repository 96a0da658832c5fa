/*
 * Stages one character at a time in front of a camera that renders into a texture owned by this
 * object. Initialize() has to come first, because it creates the texture and points the camera at
 * it. Show() and Hide() then switch node and camera together.
 */
#include "game/features/tutorials/dialogs/DialogCharacterDisplayer.h"

#include "engine/render/Camera.h"
#include "engine/render/RenderTexture.h"
#include "game/features/tutorials/dialogs/DialogCharacter.h"

namespace game {

DESCRIBE(DialogCharacterDisplayer) {
    FIELDS(_cameraRenderTexture, _baseTexture, _characters);
}

void DialogCharacterDisplayer::Initialize() {
    // Repeated initialisation keeps the existing texture, so one displayer can serve several
    // widgets in turn without allocating again.
    if (!_renderTexture) {
        _renderTexture = New<engine::RenderTexture>(_baseTexture->Width(), _baseTexture->Height());
    }
    _cameraRenderTexture->SetTargetTexture(_renderTexture);
}

void DialogCharacterDisplayer::Show(const DialogCharacterData& data) {
    GetNode().SetActive(true);
    _cameraRenderTexture->SetComponentEnabled(true);
    // Clears the stage first, so that the previous character is not filmed along with the new one.
    HideAllCharacters();
    if (const Ref<DialogCharacter> character = GetCharacter(data.characterId)) {
        character->Show(data.expression, data.focus);
    }
}

void DialogCharacterDisplayer::Hide() {
    GetNode().SetActive(false);
    _cameraRenderTexture->SetComponentEnabled(false);
    HideAllCharacters();
}

void DialogCharacterDisplayer::HideAllCharacters() {
    for (const Ref<DialogCharacter>& character : _characters) {
        character->Hide();
    }
}

Ref<DialogCharacter> DialogCharacterDisplayer::GetCharacter(const std::string& characterId) const {
    return _characters.FindOrDefault([&](const Ref<DialogCharacter>& each) { return each->id == characterId; });
}

} // namespace game
