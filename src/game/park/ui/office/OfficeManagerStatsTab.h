#pragma once

#include "game/park/ui/office/OfficeManagerTab.h"

namespace game {

class OfficeManagerStatsProductsList;
class OfficeManagerStatsSummary;

/// The office's page of figures. The summary follows the park; the rides' cards stay as they were when it was shown.
class OfficeManagerStatsTab : public OfficeManagerTab {
public:
    static void Describe(Type<OfficeManagerStatsTab>& type);

    Sequence ShowAnimated(float duration) override;
    Sequence HideAnimated(float duration) override;

protected:
    void OnSecondElapsed() override;

private:
    void BeginShow();
    void Refresh();

    Ref<OfficeManagerStatsSummary> _summary;
    Ref<OfficeManagerStatsProductsList> _productsList;
};

} // namespace game
