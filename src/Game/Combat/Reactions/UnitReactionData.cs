using Skyline.Units.Attributes;

namespace Skyline.Combat.Reactions;

/// <summary>What a reaction needs to know for one run.</summary>
public abstract class UnitReactionData
{
    /// <summary>Added to the unit while the reaction runs.</summary>
    public List<UnitAttribute> TemporaryAttributes { get; init; } = [];

    public string Name => GetType().Name.Replace("ReactionData", "");

    /// <summary>The class of the reaction that plays this.</summary>
    public Type ReactionType => UnitReactionsUtility.GetReactionType(this);

    /// <summary>Whether the reaction handles the unit's death itself.</summary>
    public virtual bool HasDeathValidator => false;

    /// <summary>A shallow copy.</summary>
    public UnitReactionData Clone() => (UnitReactionData)MemberwiseClone();
}
