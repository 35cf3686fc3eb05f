/*
 * Creates strands from a template and keeps a list of them. Construct must run before Spawn, which
 * passes the spawner itself to Init, so that a strand can ask for IsWebVisible and call Destroy
 * when it ends. Destroy takes the strand off the list and destroys its object.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Effects;

namespace Skyline.Presentation.Webs;

/// <inheritdoc cref="IWebSpawner"/>
public sealed class MathWebSpawner : Component, IWebSpawner
{
    private readonly List<MathWeb> _webs = [];
    private Container _container = null!;
    private IGameFeaturesConfiguration _gameFeaturesConfiguration = null!;
    private EffectsPoolsManger _effectsPoolsManger = null!;

    public required ITemplate<MathWeb> WebPrefab { get; init; }

    /// <summary>The default appear and disappear settings.</summary>
    public required MathWebConfig Presets { get; init; }

    /// <summary>All strands there are, in the order in which they came.</summary>
    public IReadOnlyList<IWebRenderer> Webs => _webs;

    /// <summary>
    /// Read from the configuration on each call, so strands notice a change on their next late
    /// frame.
    /// </summary>
    public bool IsWebVisible => _gameFeaturesConfiguration.IsWebVisible;

    [Inject]
    public void Construct(Container container, IGameFeaturesConfiguration gameFeaturesConfiguration, EffectsPoolsManger effectsPoolsManger)
    {
        _container = container;
        _gameFeaturesConfiguration = gameFeaturesConfiguration;
        _effectsPoolsManger = effectsPoolsManger;
    }

    public IWebRenderer Spawn() => Spawn(Presets.Spawn, Presets.Destroy);

    public IWebRenderer Spawn(IMathWebData spawnWebData, IMathWebData destroyWebData)
    {
        var web = _container.InstantiateTemplate(WebPrefab);
        _webs.Add(web);
        web.Init(spawnWebData, destroyWebData, this, _effectsPoolsManger);
        return web;
    }

    public void Destroy(IWebRenderer web)
    {
        if (web is not MathWeb strand)
        {
            throw new ArgumentException($"Math web spawner can't destroy {web.GetType().Name}");
        }

        // Off the list first: destroying the object can lead back here through the strand's own
        // Remove, and removing a strand that is no longer listed does nothing.
        _webs.Remove(strand);
        strand.Object.Destroy();
    }

    public void ClearAll()
    {
        // A loop over the list itself would break, as Destroy shortens it; this takes the newest
        // until none is left.
        while (_webs.Count > 0)
        {
            Destroy(_webs[^1]);
        }
    }
}
