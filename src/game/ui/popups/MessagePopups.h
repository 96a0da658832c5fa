#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Label;
}

namespace game {

/// A title over a few lines of text.
class MessagePopup : public PopupMenu {
public:
    static void Describe(Type<MessagePopup>& type);

    void SetTitleKey(const std::string& key);
    void SetDescriptionKey(const std::string& key);

protected:
    Ref<Label> _titleLabel;
    Ref<Label> _descriptionLabel;
};

/// A message from the game's texts, such as the report of an error.
class LabelPopup : public MessagePopup {
public:
    void OnAndroidBackButtonClicked() override;

    void PlayErrorSound();

    Action<> OnClose; ///< Called when the back key closes it, and not for its button.
};

/// A message that the caller has put together.
class GenericPopup : public LabelPopup {
public:
    void SetData(const std::string& title, const std::string& message);
};

/// A question with yes and no. Yes leaves it open for `OnAccept` to close; only the back key calls `OnCancel`.
class BinaryChoicePopup : public MessagePopup {
public:
    static void Describe(Type<BinaryChoicePopup>& type);

    void OnAndroidBackButtonClicked() override;

    Action<> OnAccept;
    Action<> OnCancel;
    bool HasAccepted = false;

protected:
    void SubscribeToEventsInternal() override;

private:
    void OnAcceptButtonClicked();

    Ref<Button> _acceptButton;
};

/// Keeps the player's hands off while the server is asked. Only its caller closes it.
class WaitingServerResponsePopup : public PopupMenu {
public:
    void OnAndroidBackButtonClicked() override {}
};

/// Explains the units of very large amounts.
class QuantitiesPopup : public PopupMenu {
public:
    static bool HasBeenShownBefore();
    static void MarkAsShown();
};

} // namespace game
