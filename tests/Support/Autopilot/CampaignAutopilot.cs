using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Plays the campaign with a gamepad. A new kind of mission or window needs one more task in its list.</summary>
internal sealed class CampaignAutopilot
{
    private static readonly PadButton[] AllButtons = Enum.GetValues<PadButton>();

    private readonly GamepadBot _bot;
    private readonly IAutopilotTask[] _tasks;
    private IAutopilotTask? _current;
    private Coroutine? _playing;

    /// <summary>Create it before the first mission starts, so that it sees that mission's indicator.</summary>
    /// <remarks>One that manages the squad also collects the tracks' rewards, buys and uses skills, and changes heroes.</remarks>
    public CampaignAutopilot(GameDriver game, int seed = 1, bool managesSquad = false, bool acceptsTrials = false)
    {
        var random = new Random(seed);
        _bot = new GamepadBot(game, random) { UsesAllSkills = managesSquad };
        IAutopilotTask[] squadTasks =
            managesSquad ? [new TrackRewardsTask(game), new BuySkillsTask(game), new CourierTask(game)] : [];

        // The first one that is due plays.
        _tasks =
        [
            new TutorialTask(game),
            new OffersTask(game, acceptsTrials),
            new RewardScreensTask(game),
            .. squadTasks,
            new ProgressionTask(game),
            new SideMissionTask(game, random),
            new ConversationTask(game),
            new RespawnTask(game, _bot),
            new SwingLessonTask(game),
            new QuickTimeTask(game),
            new ChaseTask(game, _bot),
            new FightTask(game, _bot, within: 35f),
            new FollowIndicatorTask(game, _bot),

            // A fight has no indicator that would lead him back from high up a wall.
            new FightTask(game, _bot, within: 60f),
            new StrayWindowTask(game),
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

        // A task is often stopped in the middle of the very press that ends its situation.
        var input = Runtime.Current.Input;
        input.Set(MouseButton.Left, false);
        Array.ForEach(AllButtons, button => input.Set(button, false));
    }
}
