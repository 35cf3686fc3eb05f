namespace Skyline.App.Startup;

/// <summary>Something that may help a game that can't start.</summary>
public readonly record struct StartFailureChoice(string PhraseKey, Action Choose);
