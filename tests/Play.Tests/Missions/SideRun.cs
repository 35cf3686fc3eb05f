using Skyline.Configuration;
using Skyline.Content.Missions.Campaign;
using Skyline.Debugging;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Services.Scenes;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.SideMissions;
using Skyline.World.Interaction;

namespace Skyline.Play.Tests.Missions;

/// <summary>Starts the game between two chains of the campaign.</summary>
internal sealed class SideRun(DebugSession? debug = null)
{
    private CampaignAutopilot _autopilot = null!;

    public GameDriver Game { get; } = new() { PlaysCampaign = true, PlaysSideMissions = true, HasEncounters = true, Debug = debug };

    /// <summary>A plain fight, by which all of the city is open.</summary>
    public static int Level => CampaignRoster.LevelOf("Merger");

    public GameState Saved => Game.Service<IGameStateStorage>().Get();

    public IMissionInfo? Mission => Game.Service<ICurrentMissionInfoProvider>().CurrentMissionInfo;

    public bool IsSelecting => Game.Service<IViewInfoProvider>().GetCurrentViewName() == nameof(SideMissionSelectionViewMediator);

    public static SideMissionViewModel[] Cards => [.. Runtime.Current.Scenes.Find<SideMissionSelectionView>()!.ViewModel.Items];

    public int CampaignStarts { get; private set; }

    public int Completed(string chain) => Saved.SideMissionProgress.SequenceCompleteAmountSet.GetValueOrDefault(new(chain));

    /// <summary>Begins with a chain chosen, of which some missions are done. Encounters only come when they are asked for.</summary>
    public Scenario Begin(string chain, int completed = 0, int experience = 0)
    {
        Game.Starting = () =>
        {
            _autopilot = new CampaignAutopilot(Game);
            Game.Service<IConfigProviderService>().Get<GameConfig>()!.EncounterMissionConfig.NewEncounterTimer = 1e6f;
            var signals = Game.Service<SignalBus>();
            signals.Subscribe<CampaignMissionPreparedSignal>(() => CampaignStarts++);
            signals.Subscribe<SceneLoadedSignal>(() =>
            {
                Saved.CampaignProgress.CurrentLevel = Level;
                Saved.MissionChainState = new() { IsSideMissionChainActive = true, CollectedProgressionExperience = experience };
                Choose(chain, completed);
            });
        };
        return Game.Begin($"{chain} {completed + 1}");
    }

    public void Choose(string chain, int completed)
    {
        Saved.SideMissionProgress.SequenceCompleteAmountSet[new(chain)] = completed;
        Game.Service<ISideMissionProgressService>().SelectChain(new(chain));
    }

    public void Fire<T>(T signal) where T : struct => Game.Service<SignalBus>().Fire(signal);

    /// <summary>Lets the autopilot play one frame, or stops it once the condition holds.</summary>
    public bool PlayUntil(bool isDone)
    {
        if (isDone)
        {
            _autopilot.Stop();
        }
        else
        {
            _autopilot.Tick();
        }

        return isDone;
    }

    /// <summary>Spares the walk to the quest giver, or to a mission that has none.</summary>
    public void Approach()
    {
        var goal = Mission is { } mission
            ? Game.Service<ISpawnPointsProvider>().Get(mission.MissionStartPoint).Position
            : Runtime.Current.Scenes.Find<InteractableObject>()!.Position;
        Game.Teleport(goal - Maths.Forward * 6f, Maths.Forward);
    }
}
