using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>When a hero's preview offers its advertisement again.</summary>
public sealed class CharacterUnlockTimerState
{
    public required CharacterId CharacterId { get; set; }

    public DateTime AdRefreshTime { get; set; }
}
