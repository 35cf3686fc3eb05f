using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Configuration;
using Skyline.Ui.Hud;
using Skyline.Units.Creation;
using Skyline.Utilities.Randomness;

namespace Skyline.World.Interaction.Indicators;

/// <inheritdoc cref="IInteractableObjectIndicatorsService"/>
public sealed class InteractableObjectIndicatorsService(
    SignalBus signalBus, IInteractableObjectsConfiguration configuration, IConfigProviderService configProvider,
    IGameObjectFactory gameObjectFactory) : IInteractableObjectIndicatorsService
{
    private readonly IndicatorsConfig _indicatorsConfig = configProvider.Get<IndicatorsConfig>()!;
    private readonly Dictionary<IInteractableObject, WorldSpaceIndicator> _worldSpaceIndicators = [];
    private readonly Stack<WorldSpaceIndicator> _indicatorsPool = [];
    private IInteractableObject? _highlightedObject;
    private string _highlightedObjectId = "";

    public void SpawnWorldSpaceIndicator(IInteractableObject interactableObject, IndicatorType indicatorType)
    {
        var settings = _indicatorsConfig.Get(indicatorType)
            ?? throw new ConfigurationException($"The indicator type {indicatorType} has no settings.");
        if (!_worldSpaceIndicators.TryGetValue(interactableObject, out var indicator))
        {
            _worldSpaceIndicators[interactableObject] = indicator = TakeIndicator();
        }

        indicator.Icon.Sprite = settings.Icon;
        indicator.Icon.Color = settings.IconColor;
        indicator.Object.SetParent(interactableObject.IndicatorAnchor);
        indicator.Object.LocalPosition = Maths.Up * configuration.IndicatorOffset;
        indicator.Object.IsActive = true;
    }

    public void DestroyWorldSpaceIndicator(IInteractableObject interactableObject)
    {
        if (_worldSpaceIndicators.Remove(interactableObject, out var indicator) && indicator.IsAlive)
        {
            indicator.Object.IsActive = false;
            indicator.Object.SetParent(null);
            _indicatorsPool.Push(indicator);
        }
    }

    public void ShowViewportIndicator(IInteractableObject interactableObject, IndicatorType indicatorType)
    {
        HideViewportIndicator();
        _highlightedObject = interactableObject;
        _highlightedObjectId = $"{interactableObject.Name}_{RandomServiceProvider.GetDefault().Range(1, 10)}";
        signalBus.Fire(new ShowInteractableObjectHighlightSignal(interactableObject.IndicatorAnchor, _highlightedObjectId, indicatorType));
    }

    public void HideViewportIndicator()
    {
        if (_highlightedObject is { } highlighted)
        {
            _highlightedObject = null;
            SetActiveWorldSpaceIndicator(highlighted, highlighted.IsInteractable);
            signalBus.Fire(new HideInteractableObjectHighlightSignal(_highlightedObjectId));
        }
    }

    public void SetActiveWorldSpaceIndicator(IInteractableObject interactableObject, bool isInteractable) =>
        _worldSpaceIndicators.GetValueOrDefault(interactableObject)?.Object.IsActive = isInteractable;

    public void HideAll()
    {
        foreach (var indicator in _worldSpaceIndicators.Values)
        {
            indicator.Object.IsActive = false;
        }
    }

    public void DestroyAll() => _worldSpaceIndicators.Keys.ToList().ForEach(DestroyWorldSpaceIndicator);

    private WorldSpaceIndicator TakeIndicator()
    {
        // Pooled markers go with their scene.
        while (_indicatorsPool.TryPop(out var spare))
        {
            if (spare.IsAlive)
            {
                return spare;
            }
        }

        return gameObjectFactory.Instantiate(configuration.WorldSpaceIndicatorPrefab, injectDependencies: true)
            .Require<WorldSpaceIndicator>();
    }
}
