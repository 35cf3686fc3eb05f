using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests;

/// <summary>Steers a swinging hero through the streets from crossing to crossing, and notes what becomes of him.</summary>
internal sealed class SwingAutopilot(GameDriver player, params IReadOnlyList<Vector2> route)
{
    /// <summary>Metres along the middle of the street at which the player looks.</summary>
    private const float LookAheadDistance = 30f;

    private readonly SwingRecorder _watch = new(player);
    private int _leg;
    private bool _hasLeft;
    private Vector3 _last;

    /// <summary>When false, it only records.</summary>
    public bool Steers { get; init; } = true;

    public IReadOnlyList<SwingRecorder.Swing> Swings => _watch.Swings;

    /// <summary>The first thing that the hero met after he had left the roof.</summary>
    public string? Touched { get; private set; }

    /// <summary>Whether he met anything but the ground.</summary>
    public bool TouchedWall { get; private set; }

    /// <summary>Of the feet above the street, from the first strand on.</summary>
    public float Lowest { get; private set; } = float.MaxValue;

    /// <summary>Frames in which the hero stood still in the air.</summary>
    public int Stalls { get; private set; }

    public float Seconds { get; private set; }

    public float Distance { get; private set; }

    public bool HasArrived => _leg == route.Count - 1;

    /// <summary>Once a frame; true when the way is done.</summary>
    public bool Steer()
    {
        if (Seconds == 0f)
        {
            player.Hero.Body.CollisionEnterInvoked += Touch;
        }

        var frameTime = Runtime.Current.Clock.FrameTime;
        Seconds += frameTime;
        Distance += player.Hero.Body.HorizontalVelocity.Length() * frameTime;
        Watch();
        var (along, length) = Locate();
        if (Steers)
        {
            player.LookAlong(Ahead(along + LookAheadDistance).ToVector3() - player.Position);
        }

        if (along >= length - (_leg + 2 < route.Count ? LookAheadDistance * 0.3f : 0f) && ++_leg == route.Count - 1)
        {
            player.Hero.Body.CollisionEnterInvoked -= Touch;
        }

        return HasArrived;
    }

    public override string ToString() =>
        $"from {route[0]} to {route[^1]}: {Distance:0} m in {Seconds:0.0} s, {Swings.Count} swings, lowest {Lowest:0.0} m, "
        + $"{Stalls} stalls, touched {Touched ?? "nothing"}";

    private void Watch()
    {
        _watch.Sample();
        _hasLeft |= !player.Hero.State.IsOnGround && player.Hero.Body.Velocity.Y > 0f;
        if (Swings.Count > 0)
        {
            Lowest = MathF.Min(Lowest, player.Position.Y);
            Stalls += player.Position == _last ? 1 : 0;
        }

        _last = player.Position;
        TouchedWall |= player.State.Contains("Wall");
        if (_hasLeft && (player.Hero.State.IsOnGround || player.State.Contains("Wall")))
        {
            Touched ??= $"{player.State} at {player.Position:0} after {Seconds:0.0} s";
        }
    }

    private void Touch(SceneObject other)
    {
        TouchedWall |= _hasLeft && other.Tag != WorldLayers.FloorTag;
        Touched ??= _hasLeft ? $"{other.Name} at {player.Position:0} after {Seconds:0.0} s" : null;
    }

    private (float Along, float Length) Locate()
    {
        var leg = route[_leg + 1] - route[_leg];
        return (Vector2.Dot(player.Position.ToHorizontalVector2() - route[_leg], Vector2.Normalize(leg)), leg.Length());
    }

    private Vector2 Ahead(float distance)
    {
        var leg = _leg;
        for (; leg + 2 < route.Count && distance > Vector2.Distance(route[leg], route[leg + 1]); leg++)
        {
            distance -= Vector2.Distance(route[leg], route[leg + 1]);
        }

        return route[leg] + Vector2.Normalize(route[leg + 1] - route[leg]) * distance;
    }
}
