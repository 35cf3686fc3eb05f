using Skyline.Engine.Scenes;

namespace Skyline.World.Interaction.Indicators;

/// <summary>How interactable objects are marked in the world.</summary>
public interface IInteractableObjectsConfiguration
{
    ITemplate<WorldSpaceIndicator> WorldSpaceIndicatorPrefab { get; }

    float IndicatorOffset { get; }
}
