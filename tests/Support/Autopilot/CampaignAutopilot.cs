using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Plays the campaign with a gamepad. A new kind of mission or window needs one more task in its list.</summary>
internal sealed class CampaignAutopilot
{
    private readonly GamepadBot _bot;
    private readonly IAutopilotTask[] _tasks;
    private IAutopilotTask? _current;
    private Coroutine? _playing;

    /// <summary>Create it before the first mission starts, so that it sees that mission's indicator.</summary>
    public CampaignAutopilot(GameDriver game, int seed = 1)
    {
        _bot = new GamepadBot(game, new Random(seed));

        // The first one that is due plays.
        _tasks =
        [
            new TutorialTask(game),
            new OffersTask(game),
            new RewardScreensTask(game),
            new ProgressionTask(game),
            new SideMissionTask(game),
            new ConversationTask(game),
            new RespawnTask(game, _bot),
            new SwingLessonTask(game),
            new QuickTimeTask(game),
            new ChaseTask(game, _bot),
            new FightTask(game, _bot),
            new FollowIndicatorTask(game, _bot),
        ];
    }

    /// <summary>The task that plays, for error messages.</summary>
    public string Activity => _current?.GetType().Name ?? "waiting";

    /// <summary>Call once a frame.</summary>
    public void Tick()
    {
        var due = Array.Find(_tasks, static task => task.IsDue);
        if (due == _current && (due is null || _playing?.State == CoroutineState.Running))
        {
            return;
        }

        Stop();
        _current = due;
        _playing = due is null ? null : Runtime.Current.Coroutines.Start(due.Play());
    }

    public void Stop()
    {
        _playing?.Stop();
        _current = null;
        GamepadBot.LetGo();
    }
}
