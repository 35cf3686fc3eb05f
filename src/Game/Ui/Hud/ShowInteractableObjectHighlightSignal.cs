using Skyline.Engine.Scenes;

namespace Skyline.Ui.Hud;

/// <summary>Shows an indicator on an interactable object.</summary>
public readonly record struct ShowInteractableObjectHighlightSignal(SceneObject Transform, string IndicatorId, IndicatorType IndicatorType);
