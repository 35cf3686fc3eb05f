using Skyline.Engine.Core.Injection;
using Skyline.Missions.Flow.Chain;
using Skyline.Missions.Flow.Encounters;
using Skyline.Missions.Flow.Side;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Side.QuestGivers;

namespace Skyline.App.Installers;

/// <summary>Binds what the player does beside the campaign: side missions and encounters.</summary>
public static class SideMissionBindings
{
    public static void BindSideMissions(this Bindings bindings)
    {
        bindings.Bind<SideMissionsConfiguration>().AsInterfacesAndSelf();
        bindings.Bind<SideMissionGenerator>().AsInterfacesAndSelf();
        bindings.Bind<SideMissionService>().AsInterfacesAndSelf();
        bindings.Bind<ProposedSideMissionService>().AsInterfacesAndSelf();
        bindings.Bind<IInteractableSideMissionProvider, InteractableSideMissionProvider>();
        bindings.Bind<SideMissionArrival>().AsSelf();
        bindings.Bind<InteractableSideMissionService>().AsInterfacesAndSelf();
        bindings.Bind<InteractableObjectsController>().AsInterfaces();
        bindings.Bind<ISideMissionActionsChain, SideMissionActionsChain>();
        bindings.Bind<InteractableSideMissionController>().AsInterfacesAndSelf();
        bindings.Bind<SideMissionInterlude>().AsSelf();
    }

    public static void BindEncounters(this Bindings bindings)
    {
        bindings.Bind<IEncounterMissionGenerator, EncounterMissionGenerator>();
        bindings.Bind<EncounterMissionService>().AsInterfacesAndSelf();
        bindings.Bind<IEncounterMissionActionsChain, EncounterMissionActionsChain>();
        bindings.Bind<EncounterMissionController>().AsInterfaces();
        bindings.Bind<EnemyGroupController>().AsInterfaces();
    }
}
