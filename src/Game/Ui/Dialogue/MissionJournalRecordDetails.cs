using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Localization;

namespace Skyline.Ui.Dialogue;

/// <summary>A mission's name with the icon of its kind, and the seconds that it stays on screen.</summary>
public sealed record MissionJournalRecordDetails(Sprite? MissionIcon, Color IconColor, LocalizedFrase Name, float VisibilityDuration);
