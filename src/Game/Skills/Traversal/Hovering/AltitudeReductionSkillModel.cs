using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Hovering;

/// <summary>Names the button that lowers a hovering hero.</summary>
public sealed class AltitudeReductionSkillModel : ActiveSkillModel
{
    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new AltitudeReductionSkill(unit, this, container.Resolve<IConfigProviderService>());
}
