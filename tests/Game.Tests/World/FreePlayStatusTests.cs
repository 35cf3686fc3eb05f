/*
 * Checks when the free play status changes and that each change is reported once. The provider is
 * built on dummies whose answers the test alters between steps. The local After makes one change,
 * ticks twice and returns what OnStatusChanged has told since the step before. The steps build on
 * each other: the side mission chain switched on in the second one stays on to the end.
 */
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Missions.Flow;
using Skyline.Services.Scenes;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Units.States;
using Skyline.World.FreePlay;

namespace Skyline.Tests.World;

public sealed class FreePlayStatusTests : GameTest
{
    [Fact]
    public void Free_play_needs_a_calm_mission_or_a_side_chain_and_no_blocking_screen()
    {
        var (signals, state, city) = (new SignalBus(), new GameState(), new SceneId("City"));
        var missions = Dummy.Of<ICurrentMissionInfoProvider>();
        var views = Dummy.Of<IViewInfoProvider>();
        var unitState = Dummy.Of<IUnitState>((nameof(IUnitState.Attributes), Dummy.Of<IUnitAttributesState>()));
        var config = new FreePlayStatusConfig
        {
            FreePlayScenes = [city], NotFreePlayCampaignMissionTypes = [MissionType.Delivery], NotFreePlayViews = ["Shop"],
        };
        signals.Declare<MissionRestartSignal>();
        using var status = new FreePlayStatusProvider(
            signals,
            Dummy.Of<IPlayerProvider>(("IsPlayerExist", true), ("Player", Dummy.Of<IUnit>(("IsActive", true), ("State", unitState)))),
            missions,
            views,
            Dummy.Of<ISceneService>((nameof(ISceneService.CurrentSceneId), city)),
            Dummy.Of<IGameStateStorage>((nameof(IGameStateStorage.IsStateExists), true), (nameof(IGameStateStorage.Get), state)),
            new FreePlayStatusConfiguration(Dummy.Of<IConfigProviderService>((nameof(IConfigProviderService.Get), config))));
        status.Initialize();
        // Subscribed after Initialize, so only later changes are told. The empty first step shows
        // that ticks without a change stay silent.
        status.OnStatusChanged += isFree => Story.Add($"{isFree}");

        Assert.Equal("", After(static () => { }));
        Assert.Equal("True", After(() => state.MissionChainState.IsSideMissionChainActive = true));
        // The listed mission type outweighs the side chain, which is still active.
        Assert.Equal("False", After(() => Dummy.Set(missions, "CurrentMissionInfo", Mission(MissionType.Delivery))));
        Assert.Equal("True", After(() => Dummy.Set(missions, "CurrentMissionInfo", Mission(MissionType.Fight))));
        // A restart takes the status away although no condition has changed, and it comes back
        // within the two ticks.
        Assert.Equal("False True", After(() => signals.Fire(new MissionRestartSignal())));
        Assert.Equal("False", After(() => Dummy.Set(views, nameof(IViewInfoProvider.GetCurrentViewName), "Shop")));

        string After(Action change)
        {
            change();
            status.Tick();
            status.Tick();
            return Told();
        }

        static IMissionInfo Mission(MissionType type) => Dummy.Of<IMissionInfo>((nameof(IMissionInfo.Type), type));
    }
}
