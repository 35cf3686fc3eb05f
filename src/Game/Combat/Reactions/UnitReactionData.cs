using Skyline.Units.Attributes;

namespace Skyline.Combat.Reactions;

/// <summary>What a reaction needs to know for one run.</summary>
public abstract class UnitReactionData
{
    /// <summary>The unit holds these while the reaction runs.</summary>
    public List<UnitAttribute> TemporaryAttributes { get; init; } = [];

    public string Name => GetType().Name.Replace("ReactionData", "");

    /// <summary>The copy shares whatever this one refers to.</summary>
    public UnitReactionData Clone() => (UnitReactionData)MemberwiseClone();
}
