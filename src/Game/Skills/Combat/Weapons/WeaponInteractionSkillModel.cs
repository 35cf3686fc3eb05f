using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>Settings of a <see cref="WeaponInteractionSkill"/>, for heroes and enemies alike.</summary>
public sealed class WeaponInteractionSkillModel : ActiveSkillModel
{
    /// <summary>Its "throw" event drops the weapon; empty drops it at once.</summary>
    public AnimatorTriggerInfo DropAnimation { get; init; } = new();

    /// <summary>Scales the impulse on the dropped weapon.</summary>
    public float DropForce { get; init; }

    /// <summary>The upward part of the impulse, relative to its forward part.</summary>
    public float DropVerticalForce { get; init; }

    /// <summary>Its "pickUp" event takes the weapon; empty takes it at once.</summary>
    public AnimatorTriggerInfo PickUpAnimation { get; init; } = new();

    /// <summary>Allows picking up weapons that others dropped.</summary>
    public bool PickUpStrangeWeapon { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container)
    {
        var configProvider = container.Resolve<IConfigProviderService>();
        return unit.Team == UnitType.Player
            ? new WeaponInteractionSkill(unit, this, configProvider)
            : new BotWeaponInteractionSkill(unit, this, configProvider);
    }
}
