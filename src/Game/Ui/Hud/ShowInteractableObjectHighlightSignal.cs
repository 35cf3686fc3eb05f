using Skyline.Engine.Scenes;

namespace Skyline.Ui.Hud;

/// <summary>Shows where a thing is that the player can use.</summary>
public readonly record struct ShowInteractableObjectHighlightSignal(SceneObject Transform, string IndicatorId, IndicatorType IndicatorType);
