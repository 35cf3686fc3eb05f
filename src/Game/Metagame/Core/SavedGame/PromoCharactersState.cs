using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The promoted heroes that have been offered.</summary>
public sealed class PromoCharactersState
{
    /// <summary>The hero offered at the completion of each campaign level.</summary>
    public Dictionary<int, CharacterId> ShowLog { get; set; } = [];
}
