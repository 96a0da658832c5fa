/*
 * Answers from the tables which boosters there are and which group each belongs to, so that the
 * base class can draw and check ids. It also turns the candidates into the articles that sell
 * them. Nothing is cached here; each question goes back to the tables.
 */
#include "game/features/boosters/drafts/GalvoraDraftBoostersDraftController.h"

#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(GalvoraDraftBoostersDraftController) {
    INJECT(_gameStaticModel);
}

List<Ref<DraftBoosterStaticModel>> GalvoraDraftBoostersDraftController::GetCandidates(int group) const {
    return GetCandidates().Where([group](const auto& booster) { return booster->group == group; });
}

List<Ref<GalvoraInGameStaticModel>> GalvoraDraftBoostersDraftController::GetCandidateIngames() const {
    List<Ref<GalvoraInGameStaticModel>> articles;
    for (const std::string& id : _candidates.Keys()) {
        // A candidate may bring several articles or none, so the result need not match the
        // candidates in number.
        articles.AddRange(_gameStaticModel->FindIngamesByItemId(id));
    }
    return articles;
}

Ref<DraftBoosterStaticModel> GalvoraDraftBoostersDraftController::Find(const std::string& id) const {
    return _gameStaticModel->draftBoostersConfig.GetOr(id);
}

List<std::string> GalvoraDraftBoostersDraftController::Group(int group) const {
    // The ids are keys of the very table that Find reads, hence no null check.
    return _gameStaticModel->draftBoostersConfig.Keys().Where([&](const auto& id) { return Find(id)->group == group; });
}

} // namespace game
