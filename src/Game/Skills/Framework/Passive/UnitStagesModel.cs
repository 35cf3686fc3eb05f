using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Skills.Framework.Passive;

/// <summary>Changes a unit as it loses health.</summary>
public sealed class UnitStagesModel : PassiveSkillModel
{
    /// <summary>Where bands overlap, the first one holds.</summary>
    public List<UnitStage> Stages { get; init; } = [];

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new UnitStagesSkill(this, unit);
}
