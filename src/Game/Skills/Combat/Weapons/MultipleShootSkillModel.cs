using Skyline.Combat.Weapons;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Combat.Gadgets;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>Settings of a <see cref="MultipleShootSkill"/>.</summary>
public sealed class MultipleShootSkillModel : ActiveSkillModel
{
    /// <summary>The share of each shot's animation that is waited for.</summary>
    public float SkillDurationScale { get; init; } = 0.8f;

    /// <summary>The share of the animation after which the next press counts.</summary>
    public float AllowContinueAfter { get; init; }

    /// <summary>The most shots in one use.</summary>
    public int ChargesCount { get; init; } = 3;

    /// <summary>One for each shot; later shots repeat the last.</summary>
    public required AnimatorTriggerInfo[] ShootAnimations { get; init; }

    /// <summary>Held for the length of the skill; null shoots bare-handed.</summary>
    public WeaponPreset? WeaponForEquip { get; init; }

    /// <summary>The projectiles, each fired by an animation event.</summary>
    public List<SingleWebShootData> Shoots { get; init; } = [];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new MultipleShootSkill(unit, this, container.Resolve<IConfigProviderService>());
}
