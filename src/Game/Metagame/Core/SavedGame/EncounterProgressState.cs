namespace Skyline.Metagame.Core.SavedGame;

/// <summary>How many encounters were started and completed.</summary>
public sealed class EncounterProgressState
{
    public int ActivationAmount { get; set; }

    public int CompleteAmount { get; set; }
}
