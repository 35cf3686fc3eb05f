using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.World.Cars;

namespace Skyline.Skills.Framework.Passive;

/// <summary>Settings of a <see cref="RammingGromdarPassiveSkill"/>.</summary>
public sealed class RammingGromdarPassiveSkillModel : PassiveSkillModel
{
    /// <summary>Otherwise only the car that flees in a chase is damaged.</summary>
    public bool CanHitAllCars { get; init; }

    public int DamageToCar { get; init; }

    /// <summary>The hero must be faster than this.</summary>
    public float MinimalUnitVelocityToHit { get; init; }

    /// <summary>The least speed of hero and car relative to each other.</summary>
    public float MinimalVelocityToHit { get; init; }

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) =>
        new RammingGromdarPassiveSkill(this, unit, container.Resolve<IMissionCarsRepository>());
}
