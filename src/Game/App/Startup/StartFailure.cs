namespace Skyline.App.Startup;

/// <summary>Why the game did not start.</summary>
public sealed record StartFailure(Exception Error, bool IsSavedGameAtFault);
