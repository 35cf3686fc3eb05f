using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Framework.Passive;

/// <summary>Lets a unit hold attributes.</summary>
public sealed class AddAttributesModel : PassiveSkillModel
{
    public List<UnitAttribute> Attributes { get; init; } = [];

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new AddAttributesPassiveSkill(this, unit);
}
