namespace Skyline.Metagame.Features.Offers;

/// <summary>Lists what the shop sells.</summary>
public interface IShopService
{
    IReadOnlyList<ShopProduct> GetProducts();
}
