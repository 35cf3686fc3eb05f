using Skyline.Metagame.Core.Prices;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Economy;

/// <inheritdoc cref="IPriceModel"/>
public sealed class PriceModel(IResourceModel resourceModel) : IPriceModel
{
    private readonly IResourceModel _resourceModel = AssertUtils.Required(resourceModel);

    public void PayPrice(Inventory inventory, IPrice price)
    {
        if (!CanPayPrice(inventory, price))
        {
            throw new InvalidOperationException("Can't pay provided price now");
        }

        foreach (var resource in ((ResourcePrice)price).Resources)
        {
            _resourceModel.TakeResource(inventory, resource);
        }
    }

    public bool CanPayPrice(Inventory inventory, IPrice price) => new PriceValidator(inventory, _resourceModel).CanPayPrice(price);
}
