using Skyline.Units.Attributes;

namespace Skyline.Combat.Reactions;

/// <summary>What a reaction needs to know for one run.</summary>
public abstract class UnitReactionData
{
    /// <summary>The unit holds these while the reaction runs.</summary>
    public List<UnitAttribute> TemporaryAttributes { get; init; } = [];

    public string Name => GetType().Name.Replace("ReactionData", "");

    /// <summary>The class of the reaction that plays this.</summary>
    public Type ReactionType => UnitReactionsUtility.GetReactionType(this);

    /// <summary>Whether the reaction decides by itself if the unit dies.</summary>
    public virtual bool HasDeathValidator => false;

    /// <summary>The copy shares whatever this one refers to.</summary>
    public UnitReactionData Clone() => (UnitReactionData)MemberwiseClone();
}
