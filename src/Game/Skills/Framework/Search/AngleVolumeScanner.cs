/*
 * Ranks candidate targets by distance and angle, then keeps those inside a distance band and a
 * horizontal and vertical angle. GetTargets takes a forward vector chosen by the search config,
 * lets SortByPriority fill one cached list with every existing target, and copies those that pass
 * IsInside into the second list in the same order. Both lists are cleared and refilled on each
 * call, so a result holds only until the next one.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>Picks the targets within an angle and a distance; the near ones ahead come first.</summary>
public sealed class AngleVolumeScanner(TargetsSearchConfig targetsSearchConfig, AngleScanVolumeConfig config) : IVolumeScanner
{
    private readonly List<(IUnit Unit, float Priority)> _cachedValidUnitsPriority = [];
    private readonly List<IUnit> _cachedValidUnits = [];

    public IReadOnlyList<IUnit> GetTargets(IUnit searcher, IReadOnlyList<IUnit> targets)
    {
        var forward = GetForward(searcher);
        SortByPriority(searcher, targets, forward);
        var origin = searcher.Body.Position + Maths.Up * (searcher.Body.Height * 0.5f);
        _cachedValidUnits.Clear();
        foreach (var (unit, _) in _cachedValidUnitsPriority)
        {
            // Looking behind flips only this test; the ranking above has already used the
            // unflipped forward vector.
            if (IsInside(unit.Body.ColliderCenter - origin, config.LookBehind ? -forward : forward))
            {
                _cachedValidUnits.Add(unit);
            }
        }

        return _cachedValidUnits;
    }

    private static Vector3 GetCameraForward() => Runtime.Current.Cameras.Output.Forward;

    private static float HorizontalAngle(Vector3 direction, Vector3 forward) => Maths.Angle(direction.Normalized().Flat(), forward.Flat());

    /// <summary>The degrees that remain once the direction is turned to the side of the forward vector.</summary>
    private static float VerticalAngle(Vector3 direction, Vector3 forward)
    {
        direction = direction.Normalized();
        // The horizontal part is swung onto the forward heading while the height stays, so only
        // pitch is left. With forward (0, 0, 1), a direction of (0.8, 0.6, 0) becomes (0, 0.6,
        // 0.8), about 37 degrees.
        var turned = forward.Flat().Normalized() * direction.Flat().Length() + Maths.Up * direction.Y;
        return Maths.Angle(forward, turned);
    }

    private Vector3 GetForward(IUnit searcher) => targetsSearchConfig.ForwardType switch
    {
        ForwardVectorType.Input => searcher.Input.Direction,
        ForwardVectorType.CameraForward => GetCameraForward(),
        ForwardVectorType.InputThenCameraForward =>
            searcher.Input.ReactiveDirection.Value is var input && !input.IsZero() ? input : GetCameraForward(),
        _ => searcher.Body.Forward,
    };

    /// <summary>The lowest number first; of equal ones the later target.</summary>
    private void SortByPriority(IUnit searcher, IReadOnlyList<IUnit> targets, Vector3 forward)
    {
        var order = _cachedValidUnitsPriority;
        order.Clear();
        for (var i = 0; i < targets.Count; i++)
        {
            if (targets[i] is not { IsExist: true } target)
            {
                continue;
            }

            var priority = GetPriority(searcher, target, forward);
            var index = order.Count;
            // Insertion from the end keeps the list ascending; the <= moves a newcomer ahead of
            // equal entries.
            while (index > 0 && priority <= order[index - 1].Priority)
            {
                index--;
            }

            order.Insert(index, (target, priority));
        }
    }

    private float GetPriority(IUnit searcher, IUnit target, Vector3 forward)
    {
        // Without an existing searcher all targets tie, which leaves them in reverse order.
        if (!searcher.IsExist)
        {
            return float.MaxValue;
        }

        var distance = UnitUtils.DistanceBetweenCenters(searcher, target);
        var angle = HorizontalAngle(target.Body.Position - searcher.Body.Position, forward);
        // Lower is better. At distance 5 of at most 10, with a distance factor of 0.5, a curve
        // value of 0 gives 1 and a curve value of 1 gives 2.
        return (distance / config.AvailableDistance.Y + targetsSearchConfig.DistanceFactor)
            * (targetsSearchConfig.AngleFactor.Evaluate(angle / 180f) + 1f);
    }

    private bool IsInside(Vector3 offset, Vector3 forward)
    {
        var distance = offset.Length();
        // All bounds are inclusive, and each angle counts to either side, so 45 covers 90 degrees
        // in total.
        return distance >= config.AvailableDistance.X
            && distance <= config.AvailableDistance.Y
            && HorizontalAngle(offset, forward) <= config.HorizontalViewAngle
            && VerticalAngle(offset, forward) <= config.VerticalViewAngle;
    }
}
