#pragma once

#include "game/ui/popups/MessagePopup.h"

namespace game {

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

} // namespace game
