/*
 * Holds the ordered list of reaction types and derives the data type of each from its generic base
 * class, so a new reaction only has to be added to the list. UnitReactionManager builds its
 * instances from the list and looks up the reaction for each queued data object here.
 */
namespace Skyline.Combat.Reactions;

/// <summary>Maps reaction data types to reaction types.</summary>
public static class UnitReactionsUtility
{
    /// <summary>Concurrent reactions are interrupted in this order.</summary>
    private static readonly Type[] Reactions =
    [
        typeof(HitReaction), typeof(TweenedLandReaction), typeof(TweenFallDownReaction), typeof(ChangeAttributeReaction),
        typeof(PassiveSkillReaction), typeof(LaunchUpReaction), typeof(KnockdownReaction), typeof(HitAndStandUpReaction),
        typeof(GravityLandReaction), typeof(FallDownReaction), typeof(DropWeaponReaction), typeof(CheckDeathReaction),
        typeof(ActiveSkillReaction), typeof(WebDisableReaction), typeof(WaitForSecondsReaction), typeof(StunnReaction),
        typeof(StandUpReaction), typeof(SetGravityReaction), typeof(PoisonHitReaction), typeof(GroundHitReaction),
    ];

    /// <summary>
    /// Has to stay below Reactions, since static fields are initialised in textual order. Two
    /// reactions with the same data type would make ToDictionary throw. Lookups use the exact type,
    /// so TweenFallDownReactionData finds its own reaction and not that of its base class.
    /// </summary>
    private static readonly Dictionary<Type, Type> ReactionsByData = Reactions.ToDictionary(DataTypeOf);

    public static IReadOnlyList<Type> ReactionTypes => Reactions;

    /// <summary>In the order of their reactions.</summary>
    public static IReadOnlyList<Type> ReactionDataTypes { get; } = Array.ConvertAll(Reactions, DataTypeOf);

    /// <summary>Throws for an unknown data type.</summary>
    public static Type GetReactionType(UnitReactionData data) =>
        ReactionsByData.GetValueOrDefault(data.GetType())
        ?? throw new InvalidOperationException($"No reaction plays {data.GetType().Name}.");

    /// <summary>
    /// Climbs the base classes up to UnitReaction&lt;T&gt; and returns T; PassiveSkillReaction
    /// gives PassiveSkillReactionData after one step.
    /// </summary>
    private static Type DataTypeOf(Type reactionType)
    {
        var type = reactionType;
        // GetGenericTypeDefinition throws for a type that isn't generic, so that check comes
        // first.
        while (!type.IsGenericType || type.GetGenericTypeDefinition() != typeof(UnitReaction<>))
        {
            type = type.BaseType ?? throw new InvalidOperationException($"{reactionType.Name} is no {typeof(UnitReaction<>).Name}.");
        }

        return type.GetGenericArguments()[0];
    }
}
