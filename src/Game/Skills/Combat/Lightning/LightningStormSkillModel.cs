using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Lightning;

/// <summary>Settings of a <see cref="LightningStormSkill"/>.</summary>
public sealed class LightningStormSkillModel : ActiveSkillModel
{
    public required DamageObject Damage { get; init; }

    /// <summary>The storm's radius before upgrades.</summary>
    public float Range { get; init; }

    /// <summary>The animation event that plays <see cref="StormEffect"/>.</summary>
    public string BeginMainEffectTrigger { get; init; } = "";

    /// <summary>The animation event that plays <see cref="RadiusEffect"/>.</summary>
    public string ShowRadiusEffectTrigger { get; init; } = "";

    /// <summary>Played on the caster.</summary>
    public EffectPreset? StormEffect { get; init; }

    /// <summary>Played on each victim.</summary>
    public EffectPreset? LightHitEffect { get; init; }

    /// <summary>A ring that is sized to the range.</summary>
    public EffectPreset? RadiusEffect { get; init; }

    /// <summary>The ring's child whose particles, one metre wide, are resized.</summary>
    public string RadiusParticleSystemPath { get; init; } = "Radius";

    public required AnimatorTriggerInfo Animation { get; init; }

    /// <summary>Raised as an animation event at either end of the skill.</summary>
    public string HideHammerTrigger { get; init; } = "";

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new LightningStormSkill(unit, this, container.Resolve<IConfigProviderService>());
}
