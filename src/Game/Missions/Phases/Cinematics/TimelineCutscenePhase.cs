using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Cutscenes;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases.Cinematics;

/// <summary>A cutscene inside a mission.</summary>
public sealed record TimelineCutscenePhaseConfig(GameObjectAssetId CutsceneId) : IPhaseConfig
{
    /// <summary>Lets the mission go on after <see cref="TimeUntilMissionCompletion"/>, even if the cutscene still plays.</summary>
    public bool CompletePhaseLoop { get; init; }

    /// <summary>Game seconds.</summary>
    public float TimeUntilMissionCompletion { get; init; }

    /// <summary>Switches to the game camera at the end.</summary>
    public bool CameraResetRequired { get; init; }
}

/// <summary>Plays a cutscene and completes at its end.</summary>
public sealed class TimelineCutscenePhase(
    TimelineCutscenePhaseConfig config, ICutsceneManager cutsceneManager, IPlayerProvider playerProvider)
    : AbstractPhase<TimelineCutscenePhaseConfig>(config)
{
    private readonly CoroutineContainer _starter = new();
    private SceneObject? _prepared;

    public override float ImpactToProgress => 0f;

    protected override bool TrackDetails => false;

    public override IEnumerator Clear()
    {
        Stop();
        yield return null;
    }

    protected override IEnumerator OnPrepare()
    {
        // The manager holds one cutscene. A mission's later ones are loaded when their turn comes.
        if (cutsceneManager.CutsceneObject is null)
        {
            Load();
        }

        yield return null;
    }

    protected override void OnEnter() => _starter.Start(Play());

    protected override void OnExit()
    {
        Stop();
        State = MissionState.CompleteWithSuccess;
    }

    private void Load()
    {
        cutsceneManager.Prepare(Config.CutsceneId);
        _prepared = cutsceneManager.CutsceneObject;
    }

    private void Stop()
    {
        _starter.Stop();
        cutsceneManager.OnComplete -= CompletePhase;
    }

    private IEnumerator Play()
    {
        // He may have fallen during the fade.
        yield return playerProvider.UntilHeroStands();
        if (_prepared is null || _prepared != cutsceneManager.CutsceneObject)
        {
            Load();
        }

        yield return Wait.EndOfFrame;
        yield return Wait.EndOfFrame;
        Runtime.Current.Tasks.Run(cutsceneManager.PlayCutscene(Config.CameraResetRequired), $"The cutscene {Config.CutsceneId}");
        cutsceneManager.OnComplete += CompletePhase;
        if (!Config.CompletePhaseLoop)
        {
            yield break;
        }

        for (var elapsed = 0f; elapsed < Config.TimeUntilMissionCompletion; elapsed += Runtime.Current.Clock.FrameTime)
        {
            yield return null;
        }

        CompletePhase();
    }
}
