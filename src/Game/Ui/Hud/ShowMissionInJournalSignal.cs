namespace Skyline.Ui.Hud;

/// <summary>Shows the name of the mission that begins.</summary>
public readonly record struct ShowMissionInJournalSignal(string Name, float ShowDuration);
