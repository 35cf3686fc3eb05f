namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The heroes of the squad, in its order.</summary>
public sealed class HeroSquadState
{
    public List<HeroSquadMemberState> Members { get; set; } = [];
}
