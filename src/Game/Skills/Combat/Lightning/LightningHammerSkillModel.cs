using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Lightning;

/// <summary>Settings of a <see cref="LightningHammerSkill"/>.</summary>
public sealed class LightningHammerSkillModel : ActiveSkillModel
{
    /// <summary>Raised as an animation event at either end of the skill.</summary>
    public string DisableHammerEvent { get; init; } = "";

    /// <summary>The name of the tool on the unit's model; without it there is no beam.</summary>
    public required string HammerRootPath { get; init; }

    /// <summary>The beam's length as a multiple of the distance to the target.</summary>
    public float EffectLengthScale { get; init; } = 1.5f;

    /// <summary>The beam's children, one metre long, that are stretched along their forward axis.</summary>
    public List<string> EffectsForScale { get; init; } = [];

    /// <summary>The beam.</summary>
    public required EffectPreset LightEffect { get; init; }

    public float NoTargetEffectDistance { get; init; } = 30f;

    public required DamageObject Damage { get; init; }

    /// <summary>Played on the target.</summary>
    public EffectPreset? ExtraImpactEffect { get; init; }

    /// <summary>The animation event that fires the beam and deals the damage.</summary>
    public required string PlayEffectTrigger { get; init; }

    /// <summary>The animation event that ends the beam.</summary>
    public required string StopEffectTrigger { get; init; }

    public required AnimatorTriggerInfo Animation { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new LightningHammerSkill(unit, this, container.Resolve<IConfigProviderService>());
}
