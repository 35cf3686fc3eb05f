using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Presets;

namespace Skyline.Skills.Combat;

/// <summary>Settings of a <see cref="KillAllEnemiesSkill"/>.</summary>
public sealed class KillAllEnemiesSkillModel : ActiveSkillModel
{
    public float KillAreaRadius { get; init; }

    /// <summary>Its amount is replaced.</summary>
    public required DamageObject Damage { get; init; }

    public List<UnitPreset> ExcludedUnits { get; init; } = [];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new KillAllEnemiesSkill(unit, this, container.Resolve<IConfigProviderService>());
}
