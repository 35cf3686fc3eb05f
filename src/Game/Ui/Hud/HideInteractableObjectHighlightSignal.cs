namespace Skyline.Ui.Hud;

/// <summary>Hides where a thing is, which is known by its text.</summary>
public readonly record struct HideInteractableObjectHighlightSignal(string IndicatorId);
