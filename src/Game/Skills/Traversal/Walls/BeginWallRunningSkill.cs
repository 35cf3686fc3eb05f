using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>Turns a hero to the wall and the speed along it; from there on the hero's movement runs.</summary>
public sealed class BeginWallRunningSkill(IUnit unit, BeginWallRunningSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<BeginWallRunningSkillModel>(unit, data, configProviderService)
{
    private static readonly UnitAttribute[] AttributesToRemoveOnFinal =
        [UnitAttributesUtility.BeginWallRunning, UnitAttributesUtility.WallRunningJump];

    private Vector3 _cachedSpeed;

    protected override void OnBeforeUse(ButtonState buttonState) => _cachedSpeed = UnitBody.Velocity;

    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        if (Unit.Detector.IsAvailableWallRunning() is (true, var wall))
        {
            var direction = GetVelocityDirection(wall.Normal, _cachedSpeed.Normalized());
            UnitBody.Forward = -wall.Normal.Flat().Normalized();
            UnitBody.Velocity = (direction.IsZero() ? Maths.Up : direction) * _cachedSpeed.Length();
            yield return null;
            Unit.State.Attributes.TryApply(UnitAttributesUtility.WallRunning);
        }
        else
        {
            yield return null;
        }

        SkillComplete();
    }

    protected override void FinalizeSkill() => Unit.State.Attributes.TryRemove(AttributesToRemoveOnFinal);

    /// <summary>Straight up for whoever runs into the wall, else along it, never down.</summary>
    private Vector3 GetVelocityDirection(Vector3 normal, Vector3 arrival)
    {
        if (Data.UpMovementFactor <= -Vector3.Dot(normal, arrival))
        {
            return Maths.Up;
        }

        var along = Maths.ProjectOnPlane(arrival, normal);
        return (along.Y <= MathF.Max(Data.HorizontalDirectionFactor, 0f) ? along.Flat() : along).Normalized();
    }
}
