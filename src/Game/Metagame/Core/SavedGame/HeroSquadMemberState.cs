using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>A hero of the squad.</summary>
public sealed class HeroSquadMemberState
{
    public required CharacterId CharacterId { get; set; }
}
