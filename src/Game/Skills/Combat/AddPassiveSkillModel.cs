using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;

namespace Skyline.Skills.Combat;

/// <summary>Settings of an <see cref="AddPassiveSkill"/>.</summary>
public sealed class AddPassiveSkillModel : ActiveSkillModel
{
    public required PassiveSkillModel PassiveSkill { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new AddPassiveSkill(unit, this, container.Resolve<IConfigProviderService>());
}
