using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <summary>Creates a unit's reactions.</summary>
public interface IUnitReactionsFactory
{
    IUnitReaction? Build(Type reactionType, IUnit unit);
}
