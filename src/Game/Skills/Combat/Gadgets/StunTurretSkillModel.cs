using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Summons;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Gadgets;

/// <summary>Settings of a <see cref="StunTurretSkill"/>.</summary>
public sealed class StunTurretSkillModel : ActiveSkillModel
{
    /// <summary>How far from the hero the turret stands where nothing is in the way.</summary>
    public float SpawnMaxHorizontalDistance { get; init; }

    /// <summary>An obstacle nearer than this rejects a direction.</summary>
    public float SpawnMinHorizontalDistance { get; init; }

    /// <summary>How far below the hero ground is sought.</summary>
    public float SpawnMaxVerticalDistance { get; init; }

    /// <summary>The radius of the free space that the turret needs.</summary>
    public float SpawnCheckRadius { get; init; }

    /// <summary>Degrees between the directions that are tried; with 0 only the first is.</summary>
    public float RotationAngleOnFailedSpawn { get; init; }

    /// <summary>The ground and the obstacles.</summary>
    public LayerMask SpawnLayerMask { get; init; }

    /// <summary>Detonates all turrets instead of placing one.</summary>
    public ButtonState DetonationButton { get; init; } = ButtonState.Hold;

    /// <summary>The turret before upgrades.</summary>
    public required StunTurretModel StunTurretModel { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new StunTurretSkill(
        unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<ICameraManager>(), container.Resolve<ISummonsManager>());
}
