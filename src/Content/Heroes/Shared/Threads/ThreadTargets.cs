using Skyline.Content.Combat;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>Whom the thread moves can reach.</summary>
public static class ThreadTargets
{
    private static readonly UnitAttribute[] Immovable = [UnitAttributesUtility.StaticUnit, UnitAttributesUtility.Boss];

    public static IUnitCondition IsGrounded { get; } =
        AttributeConditions.LacksAll(
            [.. UnitAttributesUtility.DeadAttributes, UnitAttributesUtility.InAir, UnitAttributesUtility.WallRunning]);

    /// <summary>For moves that lead to their target, also from the air, into which a blow may have thrown the hero.</summary>
    public static IUnitCondition CanLeap { get; } = AttributeConditions.LacksAll(
    [
        .. UnitAttributesUtility.DeadAttributes,
        UnitAttributesUtility.WallRunning, UnitAttributesUtility.WallHanging, UnitAttributesUtility.Climbing,
    ]);

    public static IUnitCondition IsAirborne { get; } =
        All(AttributeConditions.IsAlive, AttributeConditions.Has(UnitAttributesUtility.InAir));

    /// <summary>
    /// Launched or juggled, and not yet on the way down. Whoever has just been launched isn't in the air yet, and whoever can't be
    /// knocked down is there by his own leap.
    /// </summary>
    public static IUnitCondition IsFloating { get; } = All(
        AttributeConditions.IsAlive,
        new UnitOrCondition { OrConditions = [IsAirborne, AttributeConditions.Has(UnitAttributesUtility.LaunchingUp)] },
        AttributeConditions.LacksAll(UnitAttributesUtility.FlyingDown, UnitAttributesUtility.Laying, UnitAttributesUtility.IgnoreKnockDown));

    public static IUnitCondition IsStanding { get; } =
        All(TargetSearches.IsOnFeet, AttributeConditions.LacksAll(UnitAttributesUtility.InAir));

    /// <summary>Can be yanked.</summary>
    public static IUnitCondition IsMovable { get; } = All(IsStanding, AttributeConditions.LacksAll(Immovable));

    /// <summary>Can be finished, also where he lies.</summary>
    public static IUnitCondition IsFinishable { get; } = AttributeConditions.LacksAll(
    [
        .. UnitAttributesUtility.DeadAttributes, .. Immovable,
        UnitAttributesUtility.InAir, UnitAttributesUtility.FlyingUp, UnitAttributesUtility.FlyingDown,
    ]);

    public static IUnitCondition IsImmovable { get; } =
        All(IsStanding, new UnitOrCondition { OrConditions = [.. Immovable.Select(AttributeConditions.Has)] });

    /// <summary>Can be lifted off the ground.</summary>
    public static IUnitCondition IsLiftable { get; } = All(IsMovable, AttributeConditions.LacksAll(UnitAttributesUtility.IgnoreKnockDown));

    /// <summary>Whoever has a weapon or a shield loses that, or is only yanked.</summary>
    public static IUnitCondition IsThrowable { get; } =
        All(IsLiftable, AttributeConditions.LacksAll(UnitAttributesUtility.EquippedWeapon, UnitAttributesUtility.CanAutoMeleeBlock));

    public static IUnitCondition CanBeDisarmed { get; } = All(
        IsMovable,
        AttributeConditions.Has(UnitAttributesUtility.EquippedWeapon),
        AttributeConditions.LacksAll(UnitAttributesUtility.IgnoreDropWeapon));

    private static UnitAndCondition All(params IUnitCondition[] conditions) => new() { AndConditions = [.. conditions] };
}
