using Skyline.Engine.Scenes;

namespace Skyline.World.Interaction.Indicators;

/// <summary>The marker that floats above interactable objects.</summary>
/// <param name="WorldSpaceIndicatorPrefab">The marker's template.</param>
/// <param name="IndicatorOffset">Metres between an object's indicator anchor and its marker.</param>
public sealed record InteractableObjectSettings(ITemplate<WorldSpaceIndicator> WorldSpaceIndicatorPrefab, float IndicatorOffset)
    : IInteractableObjectsConfiguration;
