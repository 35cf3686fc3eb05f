using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;

namespace Skyline.Ui.Dialogue;

/// <summary>A mission's name with the icon of its kind, and the seconds that it stays on screen.</summary>
public sealed record MissionJournalRecordDetails(Sprite? MissionIcon, Color IconColor, string Name, float VisibilityDuration);
