/*
 * Declares the save record of the no-ads time and the service that fills and reads it. The service
 * keeps no time itself; the timer lives in NoAdsItemsService.
 */
#pragma once

#include "game/Game.h"

namespace game {

class NoAdsItemsService;

/// What the save keeps of the no-ads items.
class NoAdsGroupPersistentModel : public virtual Object {
public:
    static void Describe(Type<NoAdsGroupPersistentModel>& type);

    // In seconds; zero means that no item was running.
    double remainingTime = 0;
};

class NoAdsItemsPersistentGeneratorService : public virtual Object {
public:
    static void Describe(Type<NoAdsItemsPersistentGeneratorService>& type);

    Ref<NoAdsGroupPersistentModel> Save();
    void Load(const Ref<NoAdsGroupPersistentModel>& record);

private:
    Inject<NoAdsItemsService> _service;
};

} // namespace game
