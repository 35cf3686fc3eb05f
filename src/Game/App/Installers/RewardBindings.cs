using Skyline.Engine.Core.Injection;
using Skyline.Guidance.PostMission;
using Skyline.Metagame.Core.Info;
using Skyline.Ui.Rewards.Daily;
using Skyline.Ui.Rewards.Flight;
using Skyline.Ui.Rewards.Results;

namespace Skyline.App.Installers;

/// <summary>Binds what the reward screens and the shop build on.</summary>
public static class RewardBindings
{
    public static void BindRewards(this Bindings bindings)
    {
        bindings.Bind<DailyRewardsController>().AsInterfacesAndSelf();
        bindings.Bind<ResourceFlights>().AsSelf();
        bindings.Bind<FinishedMission>().AsSelf();
        bindings.Bind<LevelRewardsPresenter>().AsSelf();
        bindings.Bind<IMetaGamesFactory, MetaGamesFactory>();
        bindings.Bind<IShowMetaConditions, ShowMetaConditions>();
        bindings.Bind<IMetaGames, MetaGames>();
        bindings.Bind<IMetaGame, CasesMetaGame>().WithId(CompleteScreenType.Cases);
        bindings.Bind<IMetaGame, BuySkillsMetaGame>().WithId(CompleteScreenType.Skills);
    }
}
