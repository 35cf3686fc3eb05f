using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Rendering;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Search;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Teleporting;

/// <summary>Settings of a <see cref="TeleportationSkill"/>.</summary>
public sealed class TeleportationSkillModel : ActiveSkillModel
{
    /// <summary>Leaves the unit hidden, for something else to show.</summary>
    public bool HideMeshOnComplete { get; init; }

    /// <summary>Applied for the length of the skill.</summary>
    public List<UnitAttribute> Attributes { get; init; } = [];

    public required AnimatorTriggerInfo TpBeginAnimation { get; init; }

    public required AnimatorTriggerInfo TpCompleteAnimation { get; init; }

    /// <summary>Seconds between the vanishing and the jump.</summary>
    public float ReleaseUnitDelay { get; init; }

    /// <summary>The animation event that hides the unit.</summary>
    public string HideMeshEvent { get; init; } = "";

    /// <summary>The animation event that shows it again.</summary>
    public string ShowMeshEvent { get; init; } = "";

    /// <summary>Where the unit arrives.</summary>
    public required AbstractSkillPositionsProviderModel TpPointModel { get; init; }

    /// <summary>Replaces the skin's material for good; null keeps it.</summary>
    public Material? SkinMaterial { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new TeleportationSkill(unit, this, container.Resolve<IConfigProviderService>(), TpPointModel.Build(unit));
}
