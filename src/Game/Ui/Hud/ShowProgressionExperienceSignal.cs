namespace Skyline.Ui.Hud;

/// <summary>Shows the experience that a district has gained.</summary>
public readonly record struct ShowProgressionExperienceSignal;
