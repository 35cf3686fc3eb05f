using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Features.Economy;

/// <summary>Tells what the player can pay now.</summary>
public interface IPriceService
{
    bool CanPay(IPrice price);
}
