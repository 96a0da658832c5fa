#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace engine {
class Button;
class Label;
} // namespace engine
namespace game {

class IGameStaticModel;

/// Shows why the consent form is missing.
class ConsentErrorPopup : public Component {
public:
    static void Describe(Type<ConsentErrorPopup>& type);

    void SetActive(bool isActive) { GetNode().SetActive(isActive); }
    void ShowWithMessage(const std::string& text);

    Action<> OnCloseButton;

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    Ref<Label> _messageLabel;
    Ref<Button> _closeButton;
};

/// Shows the consent form on a player's first run, where it is required. A failure never holds up the boot.
class TaskConsentForm : public Task {
public:
    static void Describe(Type<TaskConsentForm>& type);

    void OnCloseButton();

protected:
    void DoStart() override;

private:
    void OnConsentInformationUpdated(const std::optional<std::string>& failure);

    Inject<IGameStaticModel> _staticModel;
    Ref<Node> _errorPopupTemplate;
    Ref<ConsentErrorPopup> _errorPopup;
};

} // namespace game
