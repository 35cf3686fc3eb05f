using Skyline.Localization;

namespace Skyline.Ui.Dialogue;

/// <summary>A radio message and the seconds that it stays on screen.</summary>
public sealed record MessageDetails(LocalizedFrase? Author, LocalizedFrase Message, float Duration);
