/*
 * Registers its object's Element with the injected HudObstacles while the component is enabled,
 * and takes it out when disabled.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>Keeps markers off the part of the HUD on its object.</summary>
public sealed class HudObstacle : Component
{
    private HudObstacles _obstacles = null!;
    private Element _element = null!;

    [Inject]
    public void Construct(HudObstacles obstacles) => _obstacles = obstacles;

    /// <summary>
    /// The object must have an Element; it is fetched once and used for both adding and removing.
    /// </summary>
    protected override void OnCreated() => _element = Object.Require<Element>();

    protected override void OnEnabled() => _obstacles.Add(_element);

    protected override void OnDisabled() => _obstacles.Remove(_element);
}
