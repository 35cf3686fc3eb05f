using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph;
using Skyline.Units;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>Settings of a <see cref="ContiniousAttacksSkill"/>.</summary>
public sealed class ContiniousAttacksSkillModel : ActiveSkillModel
{
    /// <summary>The attacks; each "check4Hit" event sends the next one.</summary>
    public ComboModel Combo { get; init; } = new();

    /// <summary>The hero dashes across a wider gap than this, and slides across any other.</summary>
    public float DashMinimalDistance { get; init; }

    /// <summary>Without one the hero always slides.</summary>
    public DashConfig? Dash { get; init; }

    /// <summary>How far from the enemy's capsule the slide ends.</summary>
    public float SlideOffset { get; init; }

    /// <summary>Seconds.</summary>
    public float SlideDuration { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new ContiniousAttacksSkill(unit, this, container.Resolve<IConfigProviderService>());
}
