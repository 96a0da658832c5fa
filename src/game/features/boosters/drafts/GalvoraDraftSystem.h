/*
 * Puts both drafts behind one system: rerolls for the shop, serialising for the save, and the
 * calls that start and stop the drafts. Rerolling a whole draft restarts its countdown, while
 * rerolling one candidate does not.
 */
#pragma once

#include "game/features/boosters/drafts/IDraftSystem.h"

namespace game {

class DraftBoosterStaticModel;
class DraftControllerBase;
class GalvoraDraftBoostersDraftController;
class GalvoraPremiumResearchesDraftController;
class IDraftEventsListener;
class MarketGameStaticModel;
class PremiumResearchStaticModel;
class SaveSystem;
class ServerTimeController;

/// The park's two drafts. A reroll is saved at once; it is the shop that charges for it.
class GalvoraDraftSystem : public IDraftSystem {
public:
    // Both ids look up the configuration in the tables and are also written to saves. After a
    // change of value, FindController would no longer recognise a stored draft and loading would
    // ignore it.
    static constexpr const char* PremiumResearchesId = "premiumResearches";
    static constexpr const char* DraftBoostersId = "draftBoosters";

    static void Describe(Type<GalvoraDraftSystem>& type);

    void Initialize() override;
    void Dispose() override;
    void SubscribeToEvents() override;
    // Looks at the boosters alone; the premium researches are not checked.
    void TryToRerollIfNoCandidates();

    void RerollPremiumResearch(const PremiumResearchStaticModel& candidate);
    void RerollAllPremiumResearches();
    void RerollDraftBooster(const DraftBoosterStaticModel& candidate);
    void RerollAllDraftBoosters(int candidateType = -1);

    void SerializeController(const std::string& modelId, Map<std::string, int>& candidates,
                             int& lastResetTimeStamp) const;
    void DeserializeController(const std::string& modelId, const Map<std::string, int>& candidates,
                               int lastResetTimeStamp) override;

private:
    Ref<DraftControllerBase> FindController(const std::string& modelId) const;

    Inject<GalvoraDraftBoostersDraftController> _boostersController;
    Inject<GalvoraPremiumResearchesDraftController> _researchesController;
    // The controllers hold it through a weak reference, so it has to live as long as they report
    // to it.
    Inject<IDraftEventsListener> _listener;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<SaveSystem> _saveSystem;
    Inject<ServerTimeController> _timeController;
};

} // namespace game
