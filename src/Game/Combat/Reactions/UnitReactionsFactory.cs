using Skyline.Engine.Composition;
using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <inheritdoc cref="IUnitReactionsFactory"/>
public sealed class UnitReactionsFactory(Container container) : IUnitReactionsFactory
{
    public IUnitReaction? Build(Type reactionType, IUnit unit) => container.Instantiate(reactionType, unit) as IUnitReaction;
}
