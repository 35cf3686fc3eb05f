namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The player's name and tags.</summary>
public sealed class PlayerState
{
    public string? Nickname { get; set; }

    public Dictionary<string, bool> Tags { get; set; } = [];
}
