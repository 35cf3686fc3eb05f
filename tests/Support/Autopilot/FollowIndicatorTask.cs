using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Missions.Phases;
using Skyline.Movement.Anchors;
using Skyline.Ui.Hud;
using Skyline.Utilities.Geometry;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Heads for the newest mission indicator. A mission that doesn't show the way is never finished.</summary>
internal sealed class FollowIndicatorTask : IAutopilotTask
{
    /// <summary>From farther than this many metres, the streets are quicker than a straight line.</summary>
    private const float Far = 160f;

    private readonly List<Goal> _indicators = [];
    private readonly GameDriver _game;
    private readonly GamepadBot _bot;
    private Goal? _goal;

    public FollowIndicatorTask(GameDriver game, GamepadBot bot)
    {
        _game = game;
        _bot = bot;
        var signals = game.Service<SignalBus>();
        signals.Subscribe<ShowMissionIndicatorSignal>(signal =>
        {
            // There is always another encounter: only those that lie on the way are fought.
            if (signal.IndicatorType != IndicatorType.Encounter)
            {
                _indicators.Add(new Goal(signal.Point, () => game.Service<ISpawnPointsProvider>().Get(signal.Point).Position));
            }
        });
        signals.Subscribe<ShowInteractableObjectHighlightSignal>(
            signal => _indicators.Add(new Goal(signal.IndicatorId, () => signal.Transform.Position with { Y = signal.Transform.Parent!.Position.Y })));
        signals.Subscribe<HideInteractableObjectHighlightSignal>(signal => _indicators.RemoveAll(goal => goal.Id == signal.IndicatorId));
        signals.Subscribe<HideMissionIndicatorSignal>(signal => _indicators.RemoveAll(goal => goal.Id == signal.IndicatorId));
        signals.Subscribe<ClearMissionIndicatorsSignal>(_indicators.Clear);
    }

    public bool IsDue
    {
        get
        {
            // Not due for one frame when the goal changes, so that the way to the old one is given up.
            var isSame = _goal == _indicators.LastOrDefault();
            _goal = _indicators.LastOrDefault();
            return isSame && _goal is not null && _game.HasControl;
        }
    }

    public IEnumerator Play()
    {
        var goal = _goal!.Position();
        if (Vector2.Distance(_game.Position.ToHorizontalVector2(), goal.ToHorizontalVector2()) > Far)
        {
            yield return _bot.Travel(goal.ToHorizontalVector2());
        }

        if (_game.Service<IWebHandlesProvider>().All.Any(anchor => Vector3.Distance(anchor.Position, goal) < 1f))
        {
            yield return _bot.ZipTo(goal);
        }

        yield return _bot.WalkTo(goal, within: 1.5f);

        // Still no end: the goal lies above or below, or the hero began too close to it. He takes another run.
        yield return Wait.Seconds(0.5f);
        yield return _bot.Wander(25f);
    }

    private sealed record Goal(string Id, Func<Vector3> Position);
}
