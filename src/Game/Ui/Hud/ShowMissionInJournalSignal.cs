using Skyline.Localization;

namespace Skyline.Ui.Hud;

/// <summary>Shows the name of the mission that begins.</summary>
public readonly record struct ShowMissionInJournalSignal(LocalizedFrase Name, float ShowDuration);
