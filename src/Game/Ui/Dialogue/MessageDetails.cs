namespace Skyline.Ui.Dialogue;

/// <summary>A radio message and the seconds that it stays on screen.</summary>
public sealed record MessageDetails(string Author, string Message, float Duration);
