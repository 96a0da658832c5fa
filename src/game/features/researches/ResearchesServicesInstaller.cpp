/*
 * Ties the three interfaces that the researches rely on, for tables, availability and gems, to
 * their classes. Whoever asks the container for one of these interfaces need not know the class
 * behind it.
 */
#include "game/features/researches/ResearchesServicesInstaller.h"

#include "game/features/researches/ResearchStaticModelsRepository.h"
#include "game/features/researches/ResearchesAvailableService.h"
#include "game/features/researches/ResearchesCurrencyService.h"

namespace game {

void ResearchesServicesInstaller::InstallBindings(Container& container) {
    container.Bind<IResearchStaticModelsRepository>().To<ResearchStaticModelsRepository>();
    container.Bind<IResearchesAvailableService>().To<ResearchesAvailableService>();
    container.Bind<IResearchesCurrencyService>().To<ResearchesCurrencyService>();
}

} // namespace game
