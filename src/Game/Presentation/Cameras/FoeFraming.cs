using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Presentation.Cameras;

/// <summary>
/// Brings a boss, or the only enemy left, back into the picture, and out of the hero's way. The player's hand comes first, also on the
/// stick: the way that he walks would turn with the camera.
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

    private float _unseen;
    private float _turnSpeed;

    public void Turn(FreeLookCamera rig, IUnit hero, float seconds)
    {
        if (rig.HorizontalInput != 0f || UnitUtils.HasAttribute(hero, UnitAttributesUtility.ControlledByJoystick)
            || FindFoe() is not { } foe)
        {
            (_unseen, _turnSpeed) = (0f, 0f);
            return;
        }

        var isTurning = _unseen >= SecondsOutOfPicture;
        if (!isTurning)
        {
            _unseen = IsInView(foe.Body.ColliderCenter) && !Hides(foe, hero) ? 0f : _unseen + seconds;
            return;
        }

        var beside = Maths.DeltaAngle(rig.Horizontal, Maths.Heading(foe.Body.Position - hero.Body.Position));
        var distance = beside - MathF.CopySign(Aside, beside);
        rig.Horizontal += Maths.SmoothDamp(0f, distance, ref _turnSpeed, SecondsToTurn, seconds);
        if (MathF.Abs(distance) < 2f)
        {
            (_unseen, _turnSpeed) = (0f, 0f);
        }
    }

    private static bool IsInView(Vector3 point) =>
        Runtime.Current.Cameras.Output.WorldToViewport(point) is { X: >= SquadListWidth and <= 1f, Y: >= 0f and <= 1f, Z: > 0f };

    /// <summary>Whether the enemy stands between the camera and the hero.</summary>
    private static bool Hides(IUnit foe, IUnit hero)
    {
        var position = hero.Body.Position;
        var (toFoe, toCamera) = ((foe.Body.Position - position).Flat(), (Runtime.Current.Cameras.Output.Position - position).Flat());
        return toFoe.Length() < toCamera.Length() && Maths.Angle(toFoe, toCamera) < HidingAngle;
    }

    private IUnit? FindFoe()
    {
        var alive = enemies.AliveEnemies;
        for (var i = 0; i < alive.Count; i++)
        {
            if (UnitUtils.HasAttribute(alive[i], UnitAttributesUtility.Boss))
            {
                return alive[i];
            }
        }

        return alive.Count == 1 ? alive[0] : null;
    }
}
