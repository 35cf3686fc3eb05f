using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Skills.Framework.Passive.Stats;

/// <summary>Gives a unit another run speed.</summary>
public sealed class SetMaxMovementSpeedPassiveSkillModel : PassiveSkillModel
{
    /// <summary>Metres a second, before the scale of all speeds.</summary>
    public float MaxSpeed { get; init; }

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new SetMaxMovementSpeedPassiveSkill(this, unit);
}
