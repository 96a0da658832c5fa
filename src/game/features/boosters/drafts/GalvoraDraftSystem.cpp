/*
 * Runs the premium researches and the boosters as two drafts behind one system. Initialising gives
 * each controller its configuration and a listener that refreshes the shop when a draft changes by
 * itself. Rerolls that are asked for pass through here, which is what ties them to a save. The
 * save code reaches a controller by its id, through FindController.
 */
#include "game/features/boosters/drafts/GalvoraDraftSystem.h"

#include "game/base/server/ServerTimeController.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/boosters/drafts/DraftBoosterStaticModel.h"
#include "game/features/boosters/drafts/DraftController.h"
#include "game/features/boosters/drafts/GalvoraDraftBoostersDraftController.h"
#include "game/features/boosters/drafts/GalvoraDraftConfigurationStaticModel.h"
#include "game/features/boosters/drafts/GalvoraDraftPersistentGeneratorService.h"
#include "game/features/boosters/drafts/IDraftSystem.h"
#include "game/features/figures/GalvoraPremiumResearchesDraftController.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

// Keeps the UI out of the controllers: they know the interface, and the container binds it to this
// class.
class DraftEventsListener : public IDraftEventsListener {
public:
    static void Describe(Type<DraftEventsListener>& type);

    void OnRefreshCandidates() override { _uiSystem->RefreshShopDrafts(); }

private:
    Inject<GalvoraUISystem> _uiSystem;
};

DESCRIBE(DraftEventsListener) {
    INJECT(_uiSystem);
}

} // namespace

DESCRIBE(GalvoraDraftSystem) {
    INJECT(_boostersController, _researchesController, _listener, _gameStaticModel, _saveSystem, _timeController);
}

void GalvoraDraftSystem::Initialize() {
    for (const char* id : {PremiumResearchesId, DraftBoostersId}) {
        // A draft for which the tables give no configuration is passed over, and so gets no
        // subscription here.
        if (const auto configuration = _gameStaticModel->GetDraftConfig(id)) {
            FindController(id)->Initialize(configuration, *_listener);
        }
    }
    // Has to follow the loop, because the booster controller cannot deal before it has its
    // configuration.
    TryToRerollIfNoCandidates();
}

void GalvoraDraftSystem::Dispose() {
    _researchesController->Dispose();
    _boostersController->Dispose();
}

void GalvoraDraftSystem::SubscribeToEvents() {
    _researchesController->SubscribeToEvents();
    _boostersController->SubscribeToEvents();
}

void GalvoraDraftSystem::TryToRerollIfNoCandidates() {
    // Asks for articles, not candidates: boosters that no article sells would leave nothing to
    // buy, so such a draft is dealt anew as well.
    if (_boostersController->GetCandidateIngames().IsEmpty()) {
        RerollAllDraftBoosters();
    }
}

// A single reroll leaves LastResetTimeStamp alone, so the countdown to the next automatic one runs
// on.
void GalvoraDraftSystem::RerollPremiumResearch(const PremiumResearchStaticModel& candidate) {
    _researchesController->RerollCandidate(candidate);
    _saveSystem->Save();
}

void GalvoraDraftSystem::RerollAllPremiumResearches() {
    // A full reroll begins a new period: with ten minutes left of four hours, the wait goes back
    // to four hours.
    _researchesController->LastResetTimeStamp = _timeController->GetServerTimestamp();
    _researchesController->RerollAllCandidates();
    _saveSystem->Save();
}

void GalvoraDraftSystem::RerollDraftBooster(const DraftBoosterStaticModel& candidate) {
    _boostersController->RerollCandidate(candidate);
    _saveSystem->Save();
}

void GalvoraDraftSystem::RerollAllDraftBoosters(int candidateType) {
    // Stamp and candidates both change before the save, so that it holds the new offer together
    // with its new countdown.
    _boostersController->LastResetTimeStamp = _timeController->GetServerTimestamp();
    _boostersController->RerollAllCandidates();
    _saveSystem->Save();
}

void GalvoraDraftSystem::SerializeController(const std::string& modelId, Map<std::string, int>& candidates,
                                             int& lastResetTimeStamp) const {
    const Ref<DraftControllerBase> draft = FindController(modelId);
    candidates = draft ? draft->GetSaveCandidates() : Map<std::string, int>();
    // An unknown id still sets both outputs, to no candidates and the present time.
    lastResetTimeStamp = draft ? draft->LastResetTimeStamp : _timeController->GetServerTimestamp();
}

void GalvoraDraftSystem::DeserializeController(const std::string& modelId, const Map<std::string, int>& candidates,
                                               int lastResetTimeStamp) {
    if (const Ref<DraftControllerBase> draft = FindController(modelId)) {
        // Replaces whatever Initialize may have dealt. If LoadCandidates drops ids, the draft
        // stays shorter until a later deal; if the stamp is more than a period old, that deal
        // comes with the next second.
        draft->LastResetTimeStamp = lastResetTimeStamp;
        draft->LoadCandidates(candidates);
    }
}

// Null for an unknown id, which both serialising methods check for.
Ref<DraftControllerBase> GalvoraDraftSystem::FindController(const std::string& modelId) const {
    if (modelId == PremiumResearchesId) {
        return _researchesController;
    }
    return modelId == DraftBoostersId ? _boostersController : nullptr;
}

void GalvoraDraftInstaller::InstallBindings(Container& container) {
    container.Bind<GalvoraDraftSystem, IDraftSystem>();
    container.Bind<IDraftEventsListener>().To<DraftEventsListener>();
    container.Bind<GalvoraDraftPersistentGeneratorService>();
    container.Bind<GalvoraPremiumResearchesDraftController>();
    container.Bind<GalvoraDraftBoostersDraftController>();
}

} // namespace game
