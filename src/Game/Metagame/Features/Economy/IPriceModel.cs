using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Features.Economy;

/// <summary>The one place where prices are tested and paid.</summary>
public interface IPriceModel
{
    void PayPrice(Inventory inventory, IPrice price);

    bool CanPayPrice(Inventory inventory, IPrice price);
}
