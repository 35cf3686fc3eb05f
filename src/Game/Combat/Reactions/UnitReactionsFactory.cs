/*
 * Creates reactions through the container, passing the unit as an extra argument. Types missing
 * from UnitReactionsUtility are logged and give null, which UnitReactionManager turns into an
 * exception.
 */
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <inheritdoc cref="IUnitReactionsFactory"/>
public sealed class UnitReactionsFactory(Container container) : IUnitReactionsFactory
{
    public IUnitReaction? Build(Type reactionType, IUnit unit)
    {
        if (UnitReactionsUtility.ReactionTypes.Contains(reactionType))
        {
            return (IUnitReaction)container.Instantiate(reactionType, unit);
        }

        Log.Error($"The unit reaction of type {reactionType.Name} is not supported yet.");
        return null;
    }
}
