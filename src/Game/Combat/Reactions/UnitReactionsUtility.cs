namespace Skyline.Combat.Reactions;

/// <summary>Knows all reactions, and which data each of them plays.</summary>
public static class UnitReactionsUtility
{
    private static readonly Dictionary<Type, Type> ReactionsByData = typeof(UnitReactionsUtility).Assembly.GetTypes()
        .Where(static type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(IUnitReaction)))
        .ToDictionary(DataTypeOf);

    public static IReadOnlyCollection<Type> ReactionTypes => ReactionsByData.Values;

    /// <summary>Fails for data that no reaction plays.</summary>
    public static Type GetReactionType(UnitReactionData data) =>
        ReactionsByData.GetValueOrDefault(data.GetType())
        ?? throw new InvalidOperationException($"No reaction plays {data.GetType().Name}.");

    private static Type DataTypeOf(Type reactionType)
    {
        var type = reactionType;
        while (!type.IsGenericType || type.GetGenericTypeDefinition() != typeof(UnitReaction<>))
        {
            type = type.BaseType ?? throw new InvalidOperationException($"{reactionType.Name} is no {typeof(UnitReaction<>).Name}.");
        }

        return type.GetGenericArguments()[0];
    }
}
