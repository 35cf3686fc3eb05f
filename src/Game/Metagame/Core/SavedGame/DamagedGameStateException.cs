namespace Skyline.Metagame.Core.SavedGame;

/// <summary>Thrown when the saved game can't be read; its text was preserved and nothing was overwritten.</summary>
public sealed class DamagedGameStateException(Exception cause)
    : Exception($"The saved game can't be read: {cause.Message}", cause);
