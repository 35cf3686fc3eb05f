namespace Skyline.Ui.Hud;

/// <summary>Hides an interactable object's indicator, identified by its text.</summary>
public readonly record struct HideInteractableObjectHighlightSignal(string IndicatorId);
