using System.Numerics;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Content.Heroes.Velkar.Skills;
using Skyline.Presentation.Input;
using Skyline.Skills.Traversal.Swinging;
using Skyline.Tests.Movement;
using Skyline.Units;

namespace Skyline.Tests.Skills.Traversal;

/// <summary>The hero flies along +z, high above the floor.</summary>
public sealed class SwingTests : MovementTest
{
    private static readonly Vector3 Start = new(0f, 60f, 0f);

    private readonly VelkarSkills _skills = new();
    private readonly SkillHero _hero;

    public SwingTests() => _hero = new SkillHero(Start, _skills.CreateDecoder(null!));

    [Fact]
    public void A_swing_never_exceeds_its_speed_limit()
    {
        var limit = _skills.Swing.VelocityLimit;
        var pendulum = Hang(Start + new Vector3(0f, 5f, 25f), velocity: -Vector3.UnitY * (limit - 1f));

        var top = Enumerable.Range(0, 60).Max(_ =>
        {
            Step(pendulum);
            return _hero.Body.Velocity.Length();
        });

        Assert.InRange(top, limit - 1f, limit + 1f);
    }

    [Fact]
    public void A_rope_goes_slack_instead_of_keeping_the_nearest_distance()
    {
        var pivot = Start + new Vector3(0f, 10f, 25f);
        var pendulum = Hang(pivot, velocity: Vector3.Normalize(pivot - Start) * 35f);

        var distances = Enumerable.Range(0, 100).Select(_ =>
        {
            Step(pendulum);
            return Vector3.Distance(_hero.Position, pivot);
        }).ToList();

        Assert.InRange(distances.Min(), 0f, 15f);
        Assert.Equal(Vector3.Distance(Start, pivot) - _skills.Swing.WebMinimalCutLength, distances.Skip(50).Max(), 0.1f);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData(WorldLayers.UnwalkableTag, false)]
    public void A_held_swing_turns_into_a_run_on_a_wall_that_allows_it(string tag, bool runs)
    {
        Block(new Vector3(0f, 100f, 27f), new Vector3(200f, 200f, 10f), tag);
        _hero.Steer(Vector2.UnitY);
        Frames(2);
        _hero.Body.Velocity = Vector3.UnitZ * 20f;
        _hero.Press(SkillFamilies.WebSwing);

        var seen = Enumerable.Range(0, 120).Select(_ =>
        {
            Frames(1);
            return (_hero.Doing, _hero.Position.Z);
        }).ToList();

        Assert.Contains(seen, static frame => frame is { Doing: "WebSwinging Empty", Z: > 20.5f });
        Assert.Equal(runs, seen.Exists(static frame => frame.Doing.Contains("WallRunning")));
    }

    private Pendulum Hang(Vector3 pivot, Vector3 velocity)
    {
        _hero.Body.Velocity = velocity;
        var pendulum = new Pendulum(new PendulumSettings(-Vector3.UnitY * MovementTuning.Gravity, _skills.Swing));
        pendulum.Initialize(_hero.Unit, pivot, new SwingDebugSettings());
        return pendulum;
    }

    private void Step(Pendulum pendulum)
    {
        pendulum.CalculateForces(FrameTime, Vector3.Zero);
        pendulum.UpdatePosition(FrameTime, Vector3.UnitZ, Vector3.Zero);
    }
}
