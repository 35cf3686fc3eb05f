using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Presentation.Cameras;

/// <summary>
/// Brings a boss, or the only enemy left, back into the picture, and out of the hero's way; from a gang, the nearest if the picture shows
/// none of them. The player's hand comes first, also on the stick: the way that he walks would turn with the camera.
/// </summary>
internal sealed class FoeFraming(IActiveEnemyProvider enemies)
{
    private const float SecondsOutOfPicture = 0.5f;
    private const float SecondsToTurn = 0.45f;

    /// <summary>Degrees by which the camera looks past the enemy, whom the hero would hide otherwise.</summary>
    private const float Aside = 12f;

    /// <summary>The fraction of the picture in which the list of heroes would hide an enemy and his warnings.</summary>
    private const float SquadListWidth = 0.2f;

    private const float HidingAngle = 30f;

    private IUnit? _foe;
    private float _unseen;
    private float _turnSpeed;

    public void Turn(FreeLookCamera rig, IUnit hero, float seconds)
    {
        if (rig.HorizontalInput != 0f || UnitUtils.HasAttribute(hero, UnitAttributesUtility.ControlledByJoystick))
        {
            Rest();
            return;
        }

        if (_foe is not { IsExist: true } foe)
        {
            var missing = FindMissing(hero);
            _unseen = missing is null ? 0f : _unseen + seconds;
            _foe = _unseen >= SecondsOutOfPicture ? missing : null;
            return;
        }

        var beside = Maths.DeltaAngle(rig.Horizontal, Maths.Heading(foe.Body.Position - hero.Body.Position));
        var distance = beside - MathF.CopySign(Aside, beside);
        rig.Horizontal += Maths.SmoothDamp(0f, distance, ref _turnSpeed, SecondsToTurn, seconds);
        if (MathF.Abs(distance) < 2f)
        {
            Rest();
        }
    }

    private void Rest() => (_foe, _unseen, _turnSpeed) = (null, 0f, 0f);

    private static bool IsInView(Vector3 point) =>
        Runtime.Current.Cameras.Output.WorldToViewport(point) is { X: >= SquadListWidth and <= 1f, Y: >= 0f and <= 1f, Z: > 0f };

    /// <summary>Whether the enemy stands between the camera and the hero.</summary>
    private static bool Hides(IUnit foe, IUnit hero)
    {
        var position = hero.Body.Position;
        var (toFoe, toCamera) = ((foe.Body.Position - position).Flat(), (Runtime.Current.Cameras.Output.Position - position).Flat());
        return toFoe.Length() < toCamera.Length() && Maths.Angle(toFoe, toCamera) < HidingAngle;
    }

    /// <summary>Whom the picture should show, but doesn't.</summary>
    private IUnit? FindMissing(IUnit hero)
    {
        var alive = enemies.AliveEnemies;
        IUnit? nearest = null;
        var isAnyInView = false;
        for (var i = 0; i < alive.Count; i++)
        {
            var foe = alive[i];
            var isInView = IsInView(foe.Body.ColliderCenter);
            if (alive.Count == 1 || UnitUtils.HasAttribute(foe, UnitAttributesUtility.Boss))
            {
                return isInView && !Hides(foe, hero) ? null : foe;
            }

            isAnyInView |= isInView;
            nearest = foe.State.HasAgro && (nearest is null || GetDistance(foe) < GetDistance(nearest)) ? foe : nearest;
        }

        return isAnyInView ? null : nearest;

        float GetDistance(IUnit foe) => Vector3.DistanceSquared(foe.Body.Position, hero.Body.Position);
    }
}
