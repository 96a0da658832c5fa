/*
 * Binds the draft boosters' services, and supplies the listener that reacts to a used booster. The
 * controller calls that listener through its interface, and so needs to know neither the
 * statistics nor the save system.
 */
#include "game/features/boosters/drafts/DraftBoosterInstaller.h"

#include "game/base/server/CallFactory.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/boosters/drafts/CallConvertBoostersToItems.h"
#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterItemConversionService.h"
#include "game/features/boosters/drafts/DraftBoosterModel.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

class DraftBoosterEventsListener : public IDraftBoosterEventsListener {
public:
    static void Describe(Type<DraftBoosterEventsListener>& type);

    void OnBoosterUsed(DraftBoosterController& controller) override {
        // Counted before the save, not after it, so that the use is already in the statistic when
        // Save runs.
        _marketSystem->AddToStatistic(QuestConstants::USED_BOOSTERS, 1);
        _saveSystem->Save();
    }

private:
    Inject<MarketSystem> _marketSystem;
    Inject<SaveSystem> _saveSystem;
};

DESCRIBE(DraftBoosterEventsListener) {
    INJECT(_marketSystem, _saveSystem);
}

} // namespace

// DraftBoosterController has no binding here, because DraftBoosterSystem creates one for each
// booster id and hands it its model.
void DraftBoosterInstaller::InstallBindings(Container& container) {
    container.Bind<DraftBoosterPersistentGeneratorService>();
    container.Bind<DraftBoosterSystem>();
    container.Bind<DraftBoosterModelFactory>();
    container.Bind<IDraftBoosterEventsListener>().To<DraftBoosterEventsListener>();
    container.Bind<DraftBoosterItemConversionService>();
    BindCalls<CallConvertBoostersToItems>(container);
}

} // namespace game
