using System.Numerics;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.Movement.States;
using Skyline.Movement.States.Climbing;
using Skyline.Presentation.Animation;
using Skyline.TestSupport;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Movement;

/// <summary>The hero stands before a house that is 6 metres high and 8 wide.</summary>
public sealed class ClimbTests : TableMovementTest
{
    private const float Height = 6f;
    private const float Wall = 0.5f;

    private readonly SceneObject _house;
    private readonly UnitIK _ik;

    public ClimbTests()
    {
        _house = Block(new Vector3(0f, Height / 2f, Wall + 4f), new Vector3(8f, Height, 8f));
        Begin(Vector3.Zero, static unit =>
        {
            var begin = new BeginClimbingMovementState(unit, ClimbTuning.Begin());
            var (edge, climb) = (new ClimbTransitionsMovementState(unit), new ClimbingMovementState(unit, ClimbTuning.Create()));
            var idle = new EmptyMovementState(unit);
            return [(begin, begin.IsAvailable), (edge, edge.IsAvailable), (climb, climb.IsAvailable), (idle, () => true)];
        });
        Hero.Unit.Movement.SetSettings(new MovementStats { RunSpeed = 8f, RotateClimbAcceleration = 360f });
        _ik = Hero.Unit.Object.Add<UnitIK>();
        Dummy.Set(Hero.Unit.Animator, nameof(IUnitAnimator.IK), _ik);
        Dummy.Set(Hero.Unit.Animator, nameof(IUnitAnimator.GetBone), Hero.Unit.Object);
        Hero.Unit.State.Attributes.TryApply(UnitAttributesUtility.BeginClimbing);
    }

    private bool IsClimbing => Hero.Unit.State.IsClimbing;

    [Fact]
    public void He_gets_onto_the_wall_rests_on_all_fours_and_climbs_onto_the_roof()
    {
        Hold(Vector2.Zero, 0.4f);
        Assert.Equal("- Climbing", Hero.Doing);
        AssertNear(Maths.Up, Hero.Body.Forward);
        Assert.Equal(Wall - 0.2f, Hero.Position.Z, 2);

        Hold(Vector2.Zero, 4f);
        Assert.All(Enum.GetValues<Limb>(), limb => Assert.Equal(0.4f, _ik.GetPosition(limb).Weight, 0.02f));
        Assert.Equal(Wall, _ik.GetPosition(Limb.LeftHand).Position.Z, 2);

        Hold(Vector2.UnitY, 5f, () => Hero.Skills.HasRunningSkill);
        Hold(Vector2.UnitY, 0.6f);
        Assert.Equal(("ClimbOnRoof ClimbTransitions", false), (Hero.Doing, Hero.Body.Gravity));
        Assert.Equal(Height, _ik.GetPosition(Limb.RightHand).Position.Y, 2);

        Hold(Vector2.UnitY, 1f, () => !IsClimbing);
        Assert.Equal(Height, Hero.Position.Y, 0.05f);
        Assert.True(Hero.Position.Z > Wall);
        AssertNear(Maths.Forward, Hero.Body.Forward);
        AssertLetGo();
    }

    [Fact]
    public void He_climbs_on_round_a_corner()
    {
        Hold(Vector2.UnitY, 1f);
        Hold(Vector2.UnitX, 5f, () => Hero.Skills.HasRunningSkill);
        Hold(Vector2.Zero, 1f);

        Assert.Equal(("- Climbing", false), (Hero.Doing, Hero.Body.Gravity));
        AssertNear(Maths.Right, Hero.Body.Transform!.Up);
        Assert.Equal(4f, Hero.Position.X, 0.1f);
    }

    [Theory]
    [InlineData(0.1f, true)]
    [InlineData(0.6f, false)]
    public void A_low_step_in_the_wall_is_crossed_and_a_high_one_ends_the_climb(float step, bool isCrossed)
    {
        Block(new Vector3(0f, 4.5f, Wall), new Vector3(8f, 3f, step * 2f));

        Hold(Vector2.UnitY, 0.5f);
        Hold(Vector2.UnitY, 4f, () => !IsClimbing || Hero.Position.Y > 4f);

        Assert.Equal((isCrossed, isCrossed), (IsClimbing, Hero.Position.Y > 4f));
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(1f)]
    public void Without_a_wall_the_climb_neither_begins_nor_goes_on(float seconds)
    {
        Hold(Vector2.UnitY, seconds);
        _house.Destroy();
        Hold(Vector2.UnitY, 0.5f);

        Assert.False(Hero.Unit.State.PrepareForClimbing);
        AssertLetGo();
    }

    [Theory]
    [InlineData(0f, 1f)]
    [InlineData(1f, 0f)]
    public void An_interruption_at_an_edge_lets_him_fall(float x, float y)
    {
        Hold(Vector2.UnitY, 1f);
        Hold(new Vector2(x, y), 5f, () => Hero.Skills.HasRunningSkill);
        Hold(Vector2.Zero, 0.1f);

        Hero.Skills.RunningSkill!.Interrupt();
        Hold(Vector2.Zero, 0.1f);

        AssertLetGo();
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.05f, $"{actual} is not {expected}.");

    private void AssertLetGo() =>
        Assert.Equal((false, false, false, true), (IsClimbing, Hero.Unit.Animator.IsClimbing, _ik.Enable, Hero.Body.Gravity));
}
