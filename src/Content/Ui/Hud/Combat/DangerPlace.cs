using System.Numerics;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Ui;

namespace Skyline.Content.Ui.Hud.Combat;

/// <summary>
/// Shows a danger sign over the head of an attacker, or of the hero, with an arrow to him. Out of the picture it stands near the edge on his
/// side.
/// </summary>
/// <param name="height">Of whoever has the sign.</param>
internal sealed class DangerPlace(float height, WorldSprite sprite, WorldSprite arrow) : WorldSign
{
    /// <summary>Metres above his head.</summary>
    private const float Rise = 0.72f;

    /// <summary>Metres from the camera beyond which nobody out of the picture matters.</summary>
    private const float FarAway = 30f;

    /// <summary>Metres before the camera: about where the hero stands, so that no sign is much larger than another.</summary>
    private const float LeastDepth = 5.5f;

    /// <summary>What a sign covers, in metres.</summary>
    private const float Size = 0.7f;

    private const float ArrowSize = 0.4f;

    /// <summary>How far into the picture an attacker has to come until his sign stands over him, so that it doesn't flutter at its edge.</summary>
    private const float EdgeWidth = 40f;

    /// <summary>
    /// Where the signs of attackers out of the picture stand, as a share of the way from its middle to its edge: farther in than markers.
    /// </summary>
    private static readonly Vector2 Inward = new(0.64f, 0.76f);

    /// <summary>From the sign's middle to the arrow's in metres, and its scale, for an attacker in the picture and out of it.</summary>
    private static readonly (Vector2 Inside, Vector2 Outside) Arrow = (new(0.46f, 0.8f), new(0.58f, 1f));

    private bool _isOutside;

    public override SignRank Rank => SignRank.Danger;

    /// <summary>On somebody else's body it would be taken for his.</summary>
    protected override bool IsBesideFighters => _isOutside;

    public override void TakePlace()
    {
        Object.LocalPosition = new Vector3(0f, height + Rise, 0f);
        var head = SeeBody(height);
        var wasOutside = _isOutside;
        _isOutside = !Space.Shows(head, wasOutside ? EdgeWidth : 0f);
        arrow.IsVisible = sprite.IsVisible && sprite.Tint.A > 0f
            && !(_isOutside && Vector3.Distance(Object.Position, Runtime.Cameras.Output.Position) > FarAway);
        if (!arrow.IsVisible)
        {
            Leave();
            return;
        }

        var depth = MathF.Max(head.Z, LeastDepth);
        var metre = Space.UnitsPerMetre(depth);
        var area = Rect.Around(Vector2.Zero, new Vector2(Size * metre));
        var (target, lean) = (head.AsVector2(), Vector2.Zero);
        var place = Vector2.Clamp(Space.Project(Object.Position).AsVector2(), Space.Screen.Min, Space.Screen.Max);
        if (_isOutside)
        {
            // By his head, somebody behind a low camera would be above the picture.
            target = SeeBody(height / 2f).AsVector2();
            var shares = Vector2.Abs(target) / Space.Screen.Max;
            place = target / MathF.Max(MathF.Max(shares.X, shares.Y), 0.01f);
            lean = place * (Inward - Vector2.One);
            area = area.Union(Rect.Around(target.Normalized() * Arrow.Outside.X * metre, new Vector2(ArrowSize * metre)));
        }

        SetHome(place, slides: _isOutside != wasOutside);
        Settle(area.Moved(place), new Vector2(Space.Screen.Height), lean);

        // Farther off, a sign that has stepped back is both smaller and behind the others.
        Show(place + Offset, target, depth / Scale, _isOutside ? Arrow.Outside : Arrow.Inside);
    }

    /// <summary>Where a part of the attacker is seen that is so many metres above his feet.</summary>
    private Vector3 SeeBody(float rise) => Space.Project(Object.Parent!.ToWorld(new Vector3(0f, rise, 0f)));

    private void Show(Vector2 spot, Vector2 target, float depth, Vector2 size)
    {
        Object.Position = Space.Unproject(spot, depth);
        var way = (target - spot).Normalized();
        var tip = spot + way * (size.X * Object.LocalScale.X * Space.UnitsPerMetre(depth));
        arrow.Object.SetPositionAndRotation(
            Space.Unproject(tip, depth),
            Runtime.Cameras.Output.Rotation * Maths.Euler(0f, 0f, -MathF.Atan2(way.X, way.Y) * Maths.RadiansToDegrees));
        arrow.Object.LocalScale = Object.LocalScale * size.Y;
        arrow.Tint = sprite.Tint;
        sprite.Opacity = arrow.Opacity = Opacity;
    }
}
