namespace Skyline.App.Startup;

/// <summary>A recovery option for a failed startup.</summary>
public readonly record struct StartFailureChoice(string PhraseKey, Action Choose);
