/*
 * Holds what chests and enemies share when sensed: their dependencies, an active flag and the
 * highlight state. HighlightOn and HighlightOff both end in SetHighlighted, which records the
 * state and hands the subclass its Effect to adjust. Subclasses supply the id, type and effect,
 * and add their own signals around the base calls.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Identifiers;
using Skyline.World.Districts;

namespace Skyline.World.HeroSense;

/// <summary>The base of what hero sense finds. It needs a trigger on the layer of detectable objects.</summary>
public abstract class BaseHeroSenseObject : Component, IHeroSenseObject
{
    private IDistrictIdProvider _districtIdProvider = null!;
    private bool _showsEffect;

    public abstract string Id { get; }

    public abstract HeroSenseObjectType ObjectType { get; }

    /// <summary>
    /// Enabling and disabling the component overwrite this. The detector's storage drops items for
    /// which it is false.
    /// </summary>
    public bool IsActive { get; set; } = true;

    public bool IsHighlighted { get; private set; }

    protected SignalBus Signals { get; private set; } = null!;

    protected HeroSenseObjectConfig HighlightConfig { get; private set; } = null!;

    /// <summary>
    /// Worked out anew on each read from the present position, so it follows a moving object. In a
    /// locked district it gives the first district.
    /// </summary>
    protected DistrictId DistrictId => _districtIdProvider.GetDistrictId(Object.Position);

    /// <summary>
    /// Null if the object has nothing to highlight; the state is still recorded.
    /// </summary>
    protected abstract Highlight? Effect { get; }

    [Inject]
    public void Construct(
        SignalBus signalBus, IDistrictIdProvider districtIdProvider, IGameFeaturesConfiguration features, IConfigProviderService configs)
    {
        Signals = signalBus;
        _districtIdProvider = districtIdProvider;
        // Despite the name of the setting, this governs the effect of each subclass, enemies
        // included.
        _showsEffect = !features.DisableLootBoxesHighlight;
        // ObjectType is read during injection, so an override must not depend on Init.
        HighlightConfig = configs.Get<HeroSenseObjectsSetConfig>()!.GetHighlightConfig(ObjectType);
    }

    public abstract void Init(string id);

    public virtual void HighlightOn() => SetHighlighted(true);

    public virtual void HighlightOff() => SetHighlighted(false);

    protected abstract void SetHighlightSettings(Highlight effect, bool isOn);

    protected override void OnEnabled() => IsActive = true;

    protected override void OnDisabled() => IsActive = false;

    private void SetHighlighted(bool isOn)
    {
        // Recorded even when no effect is shown, because HeroSenseLootBox relies on it to know
        // whether its marker must be hidden.
        IsHighlighted = isOn;
        if (_showsEffect && Effect is { } effect)
        {
            SetHighlightSettings(effect, isOn);
        }
    }
}
