using Skyline.Configuration;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Economy;
using Skyline.Ui.Framework.Common.Anchors;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Flight;

/// <summary>Flies rewards that are already saved to their counters.</summary>
public sealed class ResourceFlights(
    IPopupProvider popupProvider, IViewAnchorProviderService anchors, IInventoryDecorator inventoryDecorator,
    IConfigProviderService configProvider)
{
    /// <summary>The counter climbs as the coins land and ends at the saved cash.</summary>
    public void FlyCash(int amount, Element? source) => Fly(new Cash(amount), source, inventoryDecorator.AddCash, inventoryDecorator.Reset);

    /// <summary>Flies to the resource's anchor.</summary>
    public void Fly(IResource resource, Element? source, Action<int>? onLanded = null, Action? onComplete = null) =>
        FlyTo(anchors.Get(resource), resource, source, onLanded, onComplete);

    /// <summary>Without a source or a target nothing flies, and both callbacks run at once.</summary>
    public void FlyTo(Element? target, IResource resource, Element? source, Action<int>? onLanded = null, Action? onComplete = null)
    {
        if (source is null || target is null)
        {
            onLanded?.Invoke(resource.Amount);
            onComplete?.Invoke();
            return;
        }

        var config = new MoveResourcesConfig
        {
            Amount = resource.Amount,
            ResourceIcon = configProvider.Get<ResourcesViewSettings>()!.GetIcon(new ResourceContent(resource)),
            SourcePoint = source,
            TargetPoint = target,
        };
        popupProvider.Get<MoveResourcePopupViewModel>(asSingle: true).MoveResources.Execute(config, onLanded, onComplete);
    }
}
