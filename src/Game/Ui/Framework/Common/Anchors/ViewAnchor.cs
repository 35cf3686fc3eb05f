using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Ui.Framework.Common.Anchors;

/// <summary>Registers an element as the target that a resource flies to while it is visible.</summary>
public sealed class ViewAnchor : Component
{
    private IViewAnchorProviderService _anchorProviderService = null!;

    /// <summary>Defaults to the component's own element.</summary>
    public Element? Anchor { get; set; }

    public required IResource Resource { get; init; }

    [Inject]
    public void Construct(IViewAnchorProviderService anchorProviderService) => _anchorProviderService = anchorProviderService;

    protected override void OnCreated() => Anchor ??= Object.Require<Element>();

    protected override void OnEnabled() => _anchorProviderService.Add(Resource, Anchor!);

    protected override void OnDisabled() => _anchorProviderService.Remove(Resource, Anchor!);
}
