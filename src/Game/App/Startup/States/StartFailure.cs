namespace Skyline.App.Startup.States;

/// <summary>Why the game did not start.</summary>
public sealed record StartFailure(Exception Error, SavedGameBlame Blame);
