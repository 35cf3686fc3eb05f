using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Units;
using Skyline.Units.Bodies;

namespace Skyline.Skills.Framework;

/// <summary>Where an enemy who goes for a target comes down, so that he finds his way back from there.</summary>
/// <param name="unit">The enemy, who stands where he starts.</param>
/// <param name="reach">How far up or down he follows.</param>
internal sealed class LandingPoint(IUnit unit, float reach = LandingPoint.DefaultReach)
{
    /// <summary>From any higher he wouldn't find the way down.</summary>
    public const float DefaultReach = NavigationSystem.SnapDistance;

    private const float GroundSearchDistance = 1.5f;
    private const float Tolerance = 0.02f;

    /// <summary>Metres below the start that he may drop off what his target stands on.</summary>
    private const float DeepestStep = 1f;

    private readonly float _start = unit.Body.Position.Y;

    /// <summary>The last one found; at first where he stands.</summary>
    public Vector3 Position { get; private set; } = unit.Body.Position;

    /// <summary>Whether an attacker's blow gets as high: he strikes whoever stands on a van, but nobody who flies over his head.</summary>
    public static bool IsInReach(IUnit attacker, IUnit target) =>
        !target.IsExist || MathF.Abs(target.Body.Position.Y - attacker.Body.Position.Y)
            <= (target.Body.IsGrounded ? DefaultReach : attacker.Body.Height);

    /// <summary>
    /// He lands on whatever his target stands on, but lower than he started only where he can walk: nobody gets out of the canal. Below a
    /// target that is in the air or out of reach, such as on a roof, he lands on the ground, or he would be left up there.
    /// </summary>
    /// <returns>Whether there is such a place.</returns>
    public bool TryFollow(IUnitBody target, Vector3 point)
    {
        var isInReach = target.IsGrounded && MathF.Abs(point.Y - _start) <= reach;
        var isFound = (isInReach && point.Y > _start - Tolerance && HasGroundBelow(point)) || Runtime.Current.Navigation.TryFindNearest(
            isInReach ? point : point.WithY(Position.Y), GroundSearchDistance, NavAreas.All & ~NavAreas.SpawnZone, out point);
        Position = isFound ? point : Position;
        return isFound;
    }

    private bool HasGroundBelow(Vector3 point) => unit.Detector.HasSurface(
        out _, point + Maths.Up * DeepestStep - unit.Body.Position, -Maths.Up, point.Y - _start + 2f * DeepestStep);
}
