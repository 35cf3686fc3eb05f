using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;

namespace Skyline.Skills.Combat.Webs;

/// <summary>Settings of a <see cref="WebStrikeSkill"/>.</summary>
public sealed class WebStrikeSkillModel : WebSkillModel
{
    /// <summary>The crouch, the leap and the strike.</summary>
    public JumpData Jump { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new WebStrikeSkill(unit, this, container.Resolve<IConfigProviderService>());
}
