using System.Numerics;
using Skyline.Content.Missions.Campaign;
using Skyline.Debugging;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Current;
using Skyline.Missions.Phases;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;

namespace Skyline.Play.Tests.Missions;

/// <summary>Starts one campaign mission by its id, and lets the autopilot play as much of it as a test wants.</summary>
internal sealed class MissionRun
{
    private CampaignAutopilot _autopilot = null!;

    public MissionRun() => Game.Starting = () => _autopilot = new CampaignAutopilot(Game);

    public GameDriver Game { get; } = new() { PlaysCampaign = true };

    public MissionState? State => Game.Service<ICurrentMissionLoopProvider>().CurrentMissionLoop?.State;

    public string? Name => Mission?.Name;

    public Vector3 Place => Game.Service<ISpawnPointsProvider>().Get(Mission!.MissionStartPoint).Position;

    private IMissionInfo? Mission => Game.Service<ICurrentMissionInfoProvider>().CurrentMissionInfo;

    /// <summary>Goes on until the player has control.</summary>
    public Scenario Begin(string mission, Action? prepare = null) =>
        Start(mission, prepare).Until("it runs", () => PlayUntil(Name == mission && Game.HasControl), within: 40);

    /// <summary>Stops before whatever the mission opens with.</summary>
    public Scenario Start(string mission, Action? prepare = null) => Game.Begin(mission)
        .Do($"start {mission}", () =>
        {
            prepare?.Invoke();
            JumpTo(mission);
        })
        .Wait(0.1);

    public void JumpTo(string mission)
    {
        var level = CampaignRoster.LevelOf(mission);
        Game.Service<IGameStateStorage>().Get().CampaignProgress.CurrentLevel = level;
        Game.Service<SignalBus>().Fire(new SetMissionCheatSignal(level));
    }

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
}
