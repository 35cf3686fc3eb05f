using System.Numerics;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Ui;
using Skyline.Units;

namespace Skyline.Content.Ui.Hud.Combat;

/// <summary>
/// Shows a danger sign over its attacker's head, with an arrow to him. While he is out of the picture it stands near the edge on his side;
/// of several there that lie on each other, only the most urgent shows.
/// </summary>
/// <param name="height">The attacker's.</param>
internal sealed class DangerPlace(float height, WorldSprite sprite, WorldSprite arrow) : WorldSign
{
    /// <summary>Metres above his head.</summary>
    private const float Rise = 0.72f;

    /// <summary>Metres from the camera beyond which nobody out of the picture matters.</summary>
    private const float Reach = 30f;

    /// <summary>Metres before the camera: about where the hero stands, so that no sign is much larger than another.</summary>
    private const float LeastDepth = 5.5f;

    /// <summary>What a sign covers, in metres.</summary>
    private const float Size = 0.7f;

    /// <summary>Shares of the screen from its middle. The markers of what is out of the picture stand farther in.</summary>
    private static readonly (Vector2 Inside, Vector2 Outside) Most = (new(0.46f, 0.42f), new(0.35f, 0.2f));

    /// <summary>From the sign's middle to the arrow's in metres, and its scale, for an attacker in the picture and out of it.</summary>
    private static readonly (Vector2 Inside, Vector2 Outside) Arrow = (new(0.46f, 0.8f), new(0.58f, 1f));

    private IUnit? _attacker;
    private Vector2 _goal;
    private Vector2 _spot;

    public override SignRank Rank => SignRank.Danger;

    private bool IsOutside { get; set; }

    private bool IsSeen => IsPlaced && sprite.IsEnabled;

    /// <summary>It grows until the blow lands.</summary>
    private float Urgency => Object.LocalScale.X;

    /// <summary>Whether it leads to somebody out of the picture.</summary>
    public bool PointsTo(IUnit unit) => IsSeen && IsOutside && unit == _attacker;

    public override void TakePlace()
    {
        Object.LocalPosition = new Vector3(0f, height + Rise, 0f);
        var (seen, head) = (Space.ToPicture(Object.Position), Space.ToPicture(Object.Parent!.ToWorld(new Vector3(0f, height, 0f))));
        IsOutside = !Space.Shows(head);
        var isFar = IsOutside && Vector3.Distance(Object.Position, Runtime.Cameras.Output.Position) > Reach;
        if (!sprite.IsVisible || sprite.Tint.A == 0f || isFar)
        {
            arrow.IsVisible = false;
            Leave();
            return;
        }

        _attacker ??= Object.GetInParents<IUnit>();
        var depth = MathF.Max(seen.Z, LeastDepth);
        var size = new Vector2(Size * Space.MetreAt(depth));
        var screen = Space.Screen.Size;
        var over = Vector2.Clamp(seen.AsVector2(), -screen * Most.Inside, screen * Most.Inside);
        _goal = IsOutside ? Vector2.Clamp(over, -screen * Most.Outside, screen * Most.Outside) : over;
        sprite.IsEnabled = !IsRepeated(size.X);
        if (sprite.IsEnabled)
        {
            Settle(Rect.Around(over, size), screen, _goal - over);
        }

        _spot = sprite.IsEnabled ? over + Way : _goal;
        Object.Position = Space.ToWorld(_spot, depth);
        PointTo(head.AsVector2(), depth);
    }

    /// <summary>Whether the sign of a blow that lands sooner leads the same way.</summary>
    private bool IsRepeated(float size)
    {
        var isOlder = true;
        foreach (var sign in Space.Signs)
        {
            isOlder &= sign != this;
            if (IsOutside && sign != this && sign is DangerPlace { IsOutside: true, IsSeen: true } other
                && Vector2.Distance(_goal, other._goal) < size
                && (other.Urgency > Urgency || (isOlder && other.Urgency == Urgency)))
            {
                return true;
            }
        }

        return false;
    }

    private void PointTo(Vector2 head, float depth)
    {
        var size = IsOutside ? Arrow.Outside : Arrow.Inside;
        var way = (head - _spot).Normalized();
        var tip = _spot + way * (size.X * Object.LocalScale.X * Space.MetreAt(depth));
        arrow.Object.SetPositionAndRotation(
            Space.ToWorld(tip, depth),
            Runtime.Cameras.Output.Rotation * Maths.Euler(0f, 0f, -MathF.Atan2(way.X, way.Y) * Maths.RadiansToDegrees));
        (arrow.Object.LocalScale, arrow.Tint, arrow.IsVisible) = (Object.LocalScale * size.Y, sprite.Tint, sprite.IsEnabled);
    }
}
