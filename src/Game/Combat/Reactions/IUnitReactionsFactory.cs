using Skyline.Units;

namespace Skyline.Combat.Reactions;

/// <summary>Makes a unit's reactions.</summary>
public interface IUnitReactionsFactory
{
    IUnitReaction? Build(Type reactionType, IUnit unit);
}
