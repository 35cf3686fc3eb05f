using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>Settings of a <see cref="JumpAndHitSkill"/>.</summary>
public sealed class JumpAndHitSkillModel : ActiveSkillModel
{
    public JumpData Jump { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new JumpAndHitSkill(unit, this, container.Resolve<IConfigProviderService>());
}
