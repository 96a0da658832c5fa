#pragma once

#include "game/Game.h"

namespace engine {
class Animator;
class AudioClip;
class AudioPlayer;
} // namespace engine

namespace game {

/// One face of a character, and what it may sound like.
struct CharacterExpressionData {
    static void Describe(Type<CharacterExpressionData>& type);

    std::string key;  ///< Of a 3D character, also the state of its animator.
    Ref<Node> visual; ///< Of a 2D character.
    Array<Ref<AudioClip>> audioClips;
};

/// A figure that takes part in dialogs. A `DialogCharacterDisplayer` films it.
class DialogCharacter : public Component {
public:
    static void Describe(Type<DialogCharacter>& type);

    /// With `focus` it also makes a sound.
    void Show(const std::string& expressionId, bool focus);
    void Hide();

    std::string id;

protected:
    virtual void ShowExpression(const CharacterExpressionData& expression, bool focus);
    virtual void HideExpression(const CharacterExpressionData& expression) = 0;

private:
    Array<CharacterExpressionData> _expressions;
    Ref<AudioPlayer> _audioSource;
};

/// A character with a picture for each expression.
class DialogCharacter2D : public DialogCharacter {
protected:
    void ShowExpression(const CharacterExpressionData& expression, bool focus) override;
    void HideExpression(const CharacterExpressionData& expression) override;
};

/// A character whose animator has a state for each expression.
class DialogCharacter3D : public DialogCharacter {
public:
    static void Describe(Type<DialogCharacter3D>& type);

protected:
    void ShowExpression(const CharacterExpressionData& expression, bool focus) override;
    void HideExpression(const CharacterExpressionData& expression) override {}

private:
    Ref<Animator> _characterAnimator;
};

} // namespace game
