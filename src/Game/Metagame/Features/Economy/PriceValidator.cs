using Skyline.Metagame.Core.Prices;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Economy;

/// <inheritdoc cref="IPriceValidator"/>
public sealed class PriceValidator(Inventory inventory, IResourceModel resourceModel) : IPriceValidator
{
    private readonly Inventory _inventory = AssertUtils.Required(inventory);
    private readonly IResourceModel _resourceModel = AssertUtils.Required(resourceModel);

    public bool CanPayPrice(IPrice price)
    {
        AssertUtils.NotNull(price, nameof(price));
        return price is ResourcePrice resourcePrice
            ? Array.TrueForAll(resourcePrice.Resources, resource => _resourceModel.CanTakeResource(_inventory, resource))
            : throw new NotImplementedException($"The price type {price.GetType().Name} is not supported");
    }
}
