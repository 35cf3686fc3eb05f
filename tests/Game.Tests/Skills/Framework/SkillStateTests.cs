using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Ui;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.States;
using Skyline.Tests.Combat;
using Skyline.TestSupport;
using Skyline.Units;

namespace Skyline.Tests.Skills.Framework;

/// <summary>The states that carry a unit somewhere, on a real one.</summary>
public sealed class SkillStateTests : IDisposable
{
    private static readonly Vector3 Goal = new(6f, 0f, 4f);
    private static readonly AnimatorTriggerInfo Leap = new("Power", 6);
    private static readonly Curve Even = Curve.Linear((0f, 0f), (1f, 1f));

    private readonly FightFixture _stage = new();
    private readonly IUnit _unit;
    private readonly SkillStateMachine _states;

    public SkillStateTests()
    {
        _unit = _stage.SpawnEnemy("City_Melee_GangRed", Vector3.Zero);
        _states = new SkillStateMachine(_unit);
        _stage.Play(1f);
    }

    public void Dispose()
    {
        _stage.Dispose();
        GC.SuppressFinalize(this);
    }

    [Theory]
    [InlineData(nameof(SlideToPositionState), 6f, 4f)]
    [InlineData(nameof(JumpToTargetState), 6f, 2f)]
    [InlineData(nameof(CurveJumpState), 6f, 4f)]
    [InlineData(nameof(JumpAnimation), 6f, 4f)]
    [InlineData(nameof(MoveToCameraState), 3f, 0f)]
    public void A_state_ends_where_it_leads_and_gives_root_motion_back(string state, float x, float z)
    {
        var playing = Runtime.Current.Coroutines.Start(Enter(state));
        Assert.True(_stage.PlayUntil(() => playing.State != CoroutineState.Running));
        _states.Exit();

        Assert.InRange(Vector3.Distance(new Vector3(x, 0f, z), _unit.Body.Position), 0f, 0.2f);
        Assert.False(_unit.Movement.DisableRootMotion);
        Assert.Empty(_stage.Errors);
    }

    private IEnumerator Enter(string state)
    {
        var goal = new TargetPositionProvider(Goal);
        IExitableState entered = state switch
        {
            nameof(SlideToPositionState) => _states.Enter<SlideToPositionState, ITargetPositionProvider, float>(goal, 0.3f),
            nameof(JumpToTargetState) => _states.Enter<JumpToTargetState, ITargetPositionProvider, float, float>(goal, 0.3f, 2f),
            nameof(CurveJumpState) => _states.Enter<CurveJumpState, JumpData, ITargetPositionProvider>(
                new JumpData { JumpTrigger = Leap, JumpAceleration = Even }, goal),
            nameof(JumpAnimation) => _states.Enter<JumpAnimation, JumpAnimationSettings>(
                new JumpAnimationSettings { Trigger = Leap, Position = Goal, EnabledAxis = (0, 1, 0), DistanceCurve = Even }),
            _ => _states.Enter<MoveToCameraState, ICameraArea, MoveToCameraSettings>(
                Dummy.Of<ICameraArea>((nameof(ICameraArea.AreaBounds), new Rect(4f, 0f, 10f, 5f))),
                new MoveToCameraSettings(1f, Run: true)),
        };
        return entered.Play();
    }
}
