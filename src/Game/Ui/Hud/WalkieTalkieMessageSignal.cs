namespace Skyline.Ui.Hud;

/// <summary>Shows what somebody says over the radio.</summary>
public readonly record struct WalkieTalkieMessageSignal(string Author, string Message, float Duration);
