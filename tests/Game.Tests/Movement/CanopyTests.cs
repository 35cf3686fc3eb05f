using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Movement.States;
using Skyline.Movement.States.Gliding;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Traversal.Jumping;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Utilities.StateMachines;

namespace Skyline.Tests.Movement;

/// <summary>The glider and the parachute, high above the ground.</summary>
public sealed class CanopyTests : TableMovementTest
{
    private const float MaxSpeed = 25f;

    private static readonly Vector3 Start = new(0f, 300f, 0f);

    private bool _isOpen = true;

    [Theory]
    [InlineData(1f, -25f, 60f)]
    [InlineData(0f, -45f, 0f)]
    [InlineData(-1f, -80f, -45f)]
    public void The_stick_chooses_between_a_long_glide_and_a_dive(float stick, float lowest, float highest)
    {
        Glide();
        for (var i = 0; i < 30; i++)
        {
            Hold(new Vector2(0f, stick), 0.1f);
            Assert.InRange(Hero.Body.Velocity.Length(), 1f, MaxSpeed + 1f);
        }

        Assert.InRange(Hero.Position.Y - Start.Y, lowest, highest);
    }

    [Fact]
    public void The_glider_banks_into_a_turn_and_comes_upright_again()
    {
        Glide();
        Hold(Vector2.UnitX, 1f);
        Assert.True(Hero.Body.Transform!.Right.Y < -0.2f && Hero.Body.Velocity.X > 1f);

        Hold(Vector2.Zero, 1f);
        Assert.Equal(0f, Hero.Body.Transform!.Right.Y, 0.01f);
    }

    [Theory]
    [InlineData(1f, true, 2f, 9f)]
    [InlineData(1f, false, -3f, 9f)]
    [InlineData(0f, true, -8f, 2f)]
    [InlineData(-1f, false, -8f, -1f)]
    public void Stick_and_lift_button_choose_the_speeds_of_the_parachute(float stick, bool lifts, float rise, float ahead)
    {
        Parachute();
        Hold(Vector2.Zero, 0.1f);
        if (lifts)
        {
            Hero.Press(SkillFamilies.Interaction);
        }

        Hold(new Vector2(0f, stick), 2f);

        Assert.True(Vector3.Distance(new Vector3(0f, rise, ahead), Hero.Body.Velocity) < 0.01f, $"{Hero.Body.Velocity}");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_wing_replaces_the_shield_until_the_hero_comes_down_level(bool isParachute)
    {
        (isParachute ? (Action)Parachute : Glide)();
        var shown = new Dictionary<AvatarMeshElement, bool>();
        Dummy.Set(
            Hero.Unit.Animator, nameof(IUnitAnimator.SetElementState), (AvatarMeshElement part, bool isOn) => { shown[part] = isOn; });

        Hold(new Vector2(0.7f, 0.7f), 0.3f);
        Assert.Equal((true, true, false), Look());
        Assert.True(Hero.Body.Transform!.Right.Y < -0.02f);

        _isOpen = false;
        Hold(Vector2.Zero, 0.05f);
        Assert.Equal((false, false, true), Look());
        Assert.Equal(1f, Hero.Body.Transform!.Up.Y, 3);

        (bool, bool, bool) Look() => (Hero.Unit.State.GlidingInAir, shown[AvatarMeshElement.Glider], shown[AvatarMeshElement.Shield]);
    }

    private void Glide()
    {
        Open(unit => new GliderMovementState(unit, new GliderMoveStateSettings
        {
            MaxSpeed = MaxSpeed, AirDensity = 1f, ShapeDragMinCoefficient = 0.3f, ShapeDragMaxCoefficient = 0.02f, WingsLift = 0.1f,
            UpVectorTurnSpeed = 2f, UpVectorResetSpeed = 2f, BasePullForce = 3f, DownPullForce = 5f, InputPullForce = 10f,
        }, Hero.Cameras));
        Hero.Body.Velocity = Maths.Forward * 18f;
    }

    private void Parachute() => Open(unit => new ParachuteMovementState(unit, new ParachuteMovementSettings
    {
        LiftForceSkillModel = new JumpSkillModel { SkillFamily = SkillFamilies.Interaction },
        LiftSpeed = 2f, FallSpeed = 3f, FallFastSpeed = 8f, MinForwardSpeed = 2f, DefaultForwardSpeed = 9f, DefaultBackwardSpeed = -1f,
        DotToMoveForward = 0.2f, VelocityChangeSpeed = 12f, TurnSpeed = 60f, RollSpeed = 90f,
    }, Hero.Cameras, Hero.Input));

    private void Open(Func<IUnit, IBaseState> state) =>
        Begin(Start, unit => [(state(unit), () => _isOpen), (new EmptyMovementState(unit), () => true)]);
}
