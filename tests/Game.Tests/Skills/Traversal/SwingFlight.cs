using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Content.Controls;
using Skyline.Content.Heroes.Velkar;
using Skyline.Engine.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Running;
using Skyline.Presentation.Animation;

namespace Skyline.Tests.Skills.Traversal;

/// <summary>A hero who leaves a roof's edge, holds the swing button and steers along the street; and what became of it.</summary>
public sealed class SwingFlight
{
    private const float LongestTime = 40f;

    private readonly StreetLine _line;
    private readonly SkillHero _hero;
    private readonly float _start;
    private float _time;

    public SwingFlight(StreetLine line, Vector3 edge)
    {
        _line = line;
        _start = line.Locate(edge).Along;
        _hero = new SkillHero(edge, new VelkarSkills().MakeDecoder(null!));
        _hero.Body.CollisionEnterInvoked += other => Touched ??= _time < 0.3f ? null : $"{other.Name} at {_hero.Position:0}";
    }

    public string? Touched { get; private set; }

    public float Along { get; private set; }

    public float Lowest { get; private set; } = float.MaxValue;

    public float Speed => (Along - _start) / _time;

    /// <summary>Seconds at which each swing began.</summary>
    public List<float> Swings { get; } = [];

    /// <summary>How far each release threw the hero up.</summary>
    public List<float> Lifts { get; } = [];

    public bool HasArrived => Along >= _line.Length - 5f;

    /// <summary>The first edge of a roof at the street from which a hero would set out, with nothing in his way.</summary>
    public static Vector3? FindEdge(CityPlan plan, StreetLine line) => plan.Anchors
        .Where(anchor => anchor.Y is > 10f and < 45f
            && line.Locate(anchor) is { Along: > 5f and < 60f } place && MathF.Abs(place.Aside) < line.HalfWidth + 2f
            && !Runtime.Current.Physics.SphereCast(
                new Ray(anchor + Maths.Up * 4f, new Vector3(line.Direction.X, 0f, line.Direction.Y)), 3f, 12f, LayerMask.All, out _)
            && !Runtime.Current.Physics.IsAnyInSphere(anchor + Maths.Up * 4f, 3f, LayerMask.All))
        .Select(anchor => (Vector3?)anchor)
        .MinBy(anchor => line.Locate(anchor!.Value).Along);

    public void Fly()
    {
        var heightOfRelease = float.NaN;
        for (_time = 0f; _time < LongestTime && Touched is null && !HasArrived; _time += 1f / 60f)
        {
            (Along, var aside) = _line.Locate(_hero.Position);
            _hero.Steer(Vector2.Normalize(_line.Direction * 30f - _line.Side * aside));
            _hero.Press(SkillFamilies.WebSwing);
            Runtime.Current.Frame(1f / 60f);
            Lowest = MathF.Min(Lowest, _hero.Position.Y);
            var shown = Dummy.Calls(_hero.Unit.Animator);
            if (shown.Contains($"{nameof(IUnitAnimator.ToggleTrigger)}(WebSwing)"))
            {
                Swings.Add(_time);
            }
            else if (shown.Contains("WebRelease"))
            {
                heightOfRelease = _hero.Position.Y;
            }
            else if (_hero.Body.Velocity.Y <= 0f && !float.IsNaN(heightOfRelease))
            {
                Lifts.Add(_hero.Position.Y - heightOfRelease);
                heightOfRelease = float.NaN;
            }
        }

        _hero.Unit.Object.Destroy();
        Runtime.Current.Frame(1f / 60f);
    }

    public override string ToString() =>
        $"{_line.Sections[0]}: {Along:0} of {_line.Length:0} m at {Speed:0} m/s, {Swings.Count} swings, lifts of {Lifts.DefaultIfEmpty().Average():0} m, "
        + $"lowest {Lowest:0.0} m{(Touched is null ? "" : $", touched {Touched}")}";
}
