using Skyline.Engine.Core.Injection;
using Skyline.Engine.Rendering;
using Skyline.Presentation.Links;
using Skyline.Units;

namespace Skyline.Skills.Framework.Passive.Defence;

/// <summary>Settings of an <see cref="ApplyShieldPassiveSkill"/>.</summary>
public sealed class ApplyShieldModel : PassiveSkillModel
{
    /// <summary>Shows the aura's range; authored at radius 1.</summary>
    public required MeshLods SphereMesh { get; init; }

    public required Material SphereRangeMaterial { get; init; }

    /// <summary>In metres.</summary>
    public float Radius { get; init; }

    /// <summary>The shield that each ally gets.</summary>
    public required ShieldModel ShieldTemplate { get; init; }

    public required VisualLinkConfig VisualLinkConfig { get; init; }

    /// <summary>Seconds that an ally has to stay in range before it is shielded.</summary>
    public float AddShieldDelay { get; init; }

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) =>
        new ApplyShieldPassiveSkill(this, unit, container.Resolve<IVisualLinkService>());
}
