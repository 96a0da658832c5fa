#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class ConsentErrorPopup;
class IGameStaticModel;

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
