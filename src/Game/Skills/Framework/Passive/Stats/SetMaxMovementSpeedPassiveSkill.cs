using Skyline.Units;

namespace Skyline.Skills.Framework.Passive.Stats;

/// <inheritdoc cref="SetMaxMovementSpeedPassiveSkillModel"/>
public sealed class SetMaxMovementSpeedPassiveSkill(SetMaxMovementSpeedPassiveSkillModel model, IUnit unit)
    : AbstractPassiveSkill<SetMaxMovementSpeedPassiveSkillModel>(model, unit)
{
    /// <summary>Without the speed scale: the player may change that setting meanwhile.</summary>
    private float _cachedRunSpeed;

    protected override void EnableOnUnit()
    {
        var movement = Unit.Movement;
        _cachedRunSpeed = movement.RunSpeed / movement.SpeedScale;
        movement.RunSpeed = movement.CachedGroundedSpeed = Model.MaxSpeed * movement.SpeedScale;
    }

    protected override void DisableOnUnit() => Unit.Movement.RunSpeed = _cachedRunSpeed * Unit.Movement.SpeedScale;
}
