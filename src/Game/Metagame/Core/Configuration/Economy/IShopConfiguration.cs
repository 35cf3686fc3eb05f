using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads what the cash shop sells.</summary>
public interface IShopConfiguration
{
    IReadOnlyList<OfferId> GetAllProducts();
}
