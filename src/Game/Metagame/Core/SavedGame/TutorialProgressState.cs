using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>What the player has been taught.</summary>
public sealed class TutorialProgressState
{
    public List<TutorialEventId> CompletedEvents { get; set; } = [];

    public List<string> CompletedSequences { get; set; } = [];
}
