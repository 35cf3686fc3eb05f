/*
 * Exercises the movement component directly, mostly by calling its methods between hand-driven
 * frames instead of steering through input. The tests spawn one walker or several, set the few
 * stats or attributes that matter, and read the result from the unit's state, body or fake
 * animator. Where a method depends on elapsed time, a frame of known length is run first, and the
 * expected numbers follow from that length.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Movement;

public sealed class ThirdPersonMovementTests : MovementTest
{
    [Fact]
    public void Speeds_are_scaled_and_only_a_positive_run_speed_counts()
    {
        var movement = Spawn(new MovementStats()).Movement;
        Assert.Equal((7.5f, 7.5f, 3.75f), (movement.RunSpeed, movement.MaxSpeed, movement.WalkSpeed));

        movement.RunSpeed = 10f;
        movement.RunSpeed = 0f;
        movement.RunSpeed = -1f;
        Assert.Equal((10f, 10f), (movement.RunSpeed, movement.GetSpeed(isRun: true)));
    }

    /// <summary>
    /// Turning is limited by the rate: 90 degrees per second over the 0.1 s frame gives 9 degrees
    /// from +z towards +x, although the stick asks for 90 at once.
    /// </summary>
    [Fact]
    public void A_unit_goes_along_its_turning_facing()
    {
        var walker = Spawn(new MovementStats { RotateAcceleration = 90f });
        Game.Frame(0.1f);
        walker.Movement.Move(Vector2.UnitX, isRun: true);

        Assert.Equal(9f, Maths.Heading(new Vector3(walker.Unit.State.MoveDirection.X, 0f, walker.Unit.State.MoveDirection.Y)), 2);
        Assert.Equal(walker.Unit.State.MoveDirection, walker.Unit.State.LookDirection);
    }

    [Fact]
    public void A_slow_stop_takes_its_time()
    {
        var walker = Spawn(new MovementStats { WalkSpeed = 0.8f });
        Game.Frame(0.1f);
        walker.Movement.Move(Vector2.UnitY, isRun: false);
        walker.UnitAnimator.MovementSpeed = -1f;
        // Starts at 1 because the call that ends the loop isn't counted in its body. The fade
        // takes 50 steps, and the range leaves room for float rounding and the closing call.
        var calls = 1;
        while (!walker.Movement.TrySlowStop())
        {
            Assert.True(walker.UnitAnimator.MovementSpeed <= 0f);
            calls++;
        }

        // 1 m/s fades by 0.02 m/s in each frame of 0.1 s.
        Assert.InRange(calls, 51, 52);
    }

    [Fact]
    public void A_unit_that_cant_move_turns_only_when_it_must()
    {
        var walker = Spawn(new MovementStats());
        walker.Unit.CanMove = false;
        walker.Movement.LookAtTarget(new Vector3(5f, 3f, 0f), ignoreState: false);
        Assert.Equal(Maths.Forward, walker.Body.Forward);

        walker.Movement.LookAtTarget(new Vector3(5f, 3f, 0f), ignoreState: true);
        Assert.Equal(90f, Maths.Heading(walker.Body.Forward), 3);
    }

    [Theory]
    [InlineData(UnitType.Player, false, true)]
    [InlineData(UnitType.Player, true, false)]
    [InlineData(UnitType.Enemy, true, true)]
    public void The_animation_carries_a_standing_unit_along(UnitType team, bool isAttacking, bool isCarried)
    {
        var walker = Spawn(Walker.HeroSpeeds, team: team);
        Frames(20);
        if (isAttacking)
        {
            walker.Unit.State.Attributes.TryApply(UnitAttributesUtility.UsingBaseAttack);
        }

        walker.UnitAnimator.ApplyRootMotion = false;
        // The body faces +x, so the figure's local step of 1 along z becomes 1 along x in the
        // world. Once the body has taken the step over, the figure must be back at zero, or the
        // step would count twice.
        walker.Body.Forward = Maths.Right;
        walker.UnitAnimator.SkinTransform!.LocalPosition = new Vector3(0f, 0f, 1f);
        walker.Movement.OnLateUpdate();

        Assert.Equal(isCarried ? 1f : 0f, walker.Position.X, 3);
        Assert.Equal(isCarried, walker.UnitAnimator.SkinTransform.LocalPosition.IsZero());
    }

    [Fact]
    public void The_player_moves_first_and_a_unit_without_a_model_ends_the_pass()
    {
        var units = new[] { UnitType.Enemy, UnitType.Enemy, UnitType.Enemy, UnitType.Player }
            .Select((team, i) => Spawn(Walker.HeroSpeeds, new Vector3(i * 5f, 0f, 0f), team, $"{i}")).ToArray();
        foreach (var walker in units)
        {
            // Each unit writes its name when its movement sets an animator bool, so the story
            // shows the order in which the units were served.
            Dummy.Set(
                walker.UnitAnimator, nameof(IUnitAnimator.SetAnimatorBool),
                (Action<int, bool>)((_, _) => Story.Add(walker.Unit.Object.Name)));
        }

        Frames(3);
        Story.Clear();
        Game.Frame(FrameTime);
        Assert.Equal("3 2 1 0", Told());

        // Unit 1 comes before unit 0 in the pass, so losing its model costs unit 0 this one frame.
        // From the next frame on, unit 1 is skipped and unit 0 moves again.
        Dummy.Set(units[1].UnitAnimator, nameof(IUnitAnimator.IsExist), false);
        Game.Frame(FrameTime);
        Assert.Equal("3 2", Told());
        Game.Frame(FrameTime);
        Assert.Equal("3 2 0", Told());

        units[2].Body.Destroy();
        Frames(2);
        Assert.Equal("3 0 3 0", Told());
    }
}
