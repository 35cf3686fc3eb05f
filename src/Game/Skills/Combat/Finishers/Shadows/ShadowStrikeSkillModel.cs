using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Creation;
using Skyline.Units.Services;

namespace Skyline.Skills.Combat.Finishers.Shadows;

/// <summary>Settings of a <see cref="ShadowStrikeSkill"/>. Slow motion stretches none of its times.</summary>
public sealed class ShadowStrikeSkillModel : ActiveSkillModel
{
    /// <summary>Raised as an animation event on the hero when the spirits strike.</summary>
    public string DisableCameraEvent { get; init; } = "";

    /// <summary>The most enemies in the chain.</summary>
    public int Targets { get; init; }

    /// <summary>The damage to each enemy in turn; later ones take the last.</summary>
    public required List<int> StrikeDamageValues { get; init; }

    /// <summary>Its amount is replaced.</summary>
    public required DamageObject StrikeDamage { get; init; }

    public required AnimatorTriggerInfo PrepareAnimation { get; init; }

    public required AnimatorTriggerInfo ReleaseAnimation { get; init; }

    /// <summary>The figure that flies from enemy to enemy.</summary>
    public required ITemplate<UnitAnimator> TrailPrefab { get; init; }

    /// <summary>The figure that is left behind each enemy.</summary>
    public required ITemplate<UnitAnimator> SpiritPrefab { get; init; }

    public required AnimatorTriggerInfo TrailPose { get; init; }

    /// <summary>How long a spirit grows.</summary>
    public float SpiritSpawnDuration { get; init; }

    /// <summary>How long it shrinks after its hit.</summary>
    public float SpiritDestroyDuration { get; init; }

    /// <summary>The share of the final pose after which a spirit hits.</summary>
    public float SpiritSendDamageTimeScale { get; init; } = 0.5f;

    public EffectPreset? SpawnSpiritEffect { get; init; }

    public EffectPreset? DissolveSpiritEffect { get; init; }

    /// <summary>The share of the preparation after which the trail appears.</summary>
    public float SpawnShadowAfter { get; init; }

    /// <summary>Played on the hero when the trail appears.</summary>
    public EffectPreset? ShawnShadowEffect { get; init; }

    /// <summary>The share of the release after which the spirits strike.</summary>
    public float DissolveShadowAfter { get; init; }

    /// <summary>Played on the hero when the trail goes.</summary>
    public EffectPreset? DissolveShadowEffect { get; init; }

    /// <summary>How long the trail takes for <see cref="ReleaseSpiritsPreferredDistance"/>.</summary>
    public required float ReleaseSpiritsPreferredDuration { get; init; }

    public required float ReleaseSpiritsPreferredDistance { get; init; }

    /// <summary>The share of the way over each leg.</summary>
    public required Curve ReleaseSpiritAcceleration { get; init; }

    /// <summary>The trail's rest after each leg.</summary>
    public float SpiritJumpDelay { get; init; }

    /// <summary>The spirits' poses on arrival, in turn and then at random.</summary>
    public required List<AnimatorTriggerInfo> SpiritPoses { get; init; }

    /// <summary>Their strikes, likewise.</summary>
    public required List<AnimatorTriggerInfo> SpiritFinalPoses { get; init; }

    /// <summary>The time scale over the preparation; its last value holds during the flight.</summary>
    public required Curve TimeScaleStart { get; init; }

    public float TimeScaleStartDuration { get; init; }

    /// <summary>The time scale over the release.</summary>
    public required Curve TimeScaleRelease { get; init; }

    public float TimeScaleReleaseDuration { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new ShadowStrikeSkill(
        unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IGameObjectFactory>(),
        container.Resolve<ICameraManager>(), container.Resolve<ITimeScaleService>());
}
