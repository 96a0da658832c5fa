#pragma once

#include "game/features/tutorials/dialogs/DialogData.h"

namespace engine {
class Camera;
class RenderTexture;
} // namespace engine

namespace game {

class DialogCharacter;

/// A small stage out of the park's sight, whose camera films one character at a time into a texture.
class DialogCharacterDisplayer : public Component {
public:
    static void Describe(Type<DialogCharacterDisplayer>& type);

    void Initialize();
    /// Empty until it has been initialised.
    const Ref<engine::RenderTexture>& RenderTexture() const { return _renderTexture; }

    /// The stage stays empty for a character that it does not have.
    void Show(const DialogCharacterData& data);
    void Hide();
    void Dispose() { Hide(); }

    void HideAllCharacters();
    Ref<DialogCharacter> GetCharacter(const std::string& characterId) const;

private:
    Ref<Camera> _cameraRenderTexture;
    Ref<engine::RenderTexture> _baseTexture;
    List<Ref<DialogCharacter>> _characters;
    Ref<engine::RenderTexture> _renderTexture;
};

} // namespace game
